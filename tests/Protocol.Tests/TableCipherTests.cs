using Config;

namespace Korvane.Tests;

public class TableCipherTests
{
    [Fact]
    public void Eight_zeros_under_the_key_zero_encipher_as_everywhere() =>
        Assert.Equal("AB043705808C5D57", Convert.ToHexString(new TableCipher("").Encipher([])));

    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(4099)]
    public void Any_length_comes_back(int length)
    {
        var plain = Enumerable.Range(0, length).Select(number => (byte)(number * 7)).ToArray();
        var blob = new TableCipher("one").Encipher(plain);
        Assert.False(new TableCipher("other").TryDecipher([.. blob], out _));
        Assert.True(new TableCipher("one").TryDecipher(blob, out var back));
        Assert.Equal(plain, back.ToArray());
    }
}
