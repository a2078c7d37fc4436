namespace Korvane.Tests;

public class FrameTests
{
    [Theory]
    [InlineData(0, "000000000000")]
    [InlineData(5, "050500000040")]
    [InlineData(258, "030201000090")]
    [InlineData(300, "2D2C01000010")]
    [InlineData(70000, "827011010014")]
    public void The_header_holds_the_length_between_its_checks(int length, string header)
    {
        var frame = Frame.Pack(new byte[length]);
        Assert.Equal(header, Convert.ToHexString(frame[..Frame.HeaderSize]));
        Assert.Equal(Frame.HeaderSize + length, frame.Length);
    }

    /// <summary>Whatever arrives, a frame is given whole and unchanged or not at all.</summary>
    [Fact]
    public void Random_and_damaged_streams_end_the_reading()
    {
        var random = new Random(1);
        for (int i = 0; i < Trials.Count; i++)
        {
            var body = new byte[random.Next(40)];
            random.NextBytes(body);
            byte[] stream = [.. Frame.Pack(body), .. Frame.Pack(body)];
            bool isCut = random.Next(2) == 0;
            if (isCut) stream = stream[..random.Next(stream.Length)];
            else stream[Frame.HeaderSize + body.Length + random.Next(5)] ^= (byte)random.Next(1, 4);

            using var reading = new MemoryStream(stream);
            int whole = 0;
            while (Frame.Read(reading) is { } read)
            {
                Assert.Equal(body, read);
                whole++;
            }
            Assert.Equal(isCut ? stream.Length / (Frame.HeaderSize + body.Length) : 1, whole);
        }
    }
}
