using System.Runtime.InteropServices;
using System.Text;

namespace Config;

/// <summary>
/// The form in which a table is packaged, cached and sent: its bytes and their number, enciphered with XXTEA.
/// </summary>
public sealed class TableCipher
{
    const uint Delta = 0x9E3779B9;

    readonly uint[] _key = new uint[4];

    public TableCipher(string key)
    {
        var bytes = Encoding.UTF8.GetBytes(key);
        bytes.AsSpan(0, Math.Min(bytes.Length, 16)).CopyTo(MemoryMarshal.AsBytes(_key.AsSpan()));
    }

    public byte[] Encipher(ReadOnlySpan<byte> plain)
    {
        var blob = new byte[SizeOf(plain.Length)];
        plain.CopyTo(blob);
        var words = MemoryMarshal.Cast<byte, uint>(blob.AsSpan());
        words[^1] = (uint)plain.Length;

        uint last = words[^1], sum = 0;
        for (int round = Rounds(words.Length); round > 0; round--)
        {
            sum += Delta;
            for (int i = 0; i < words.Length; i++)
                last = words[i] += Mix(last, words[i + 1 < words.Length ? i + 1 : 0], sum, i);
        }
        return blob;
    }

    /// <summary>Deciphers in place and gives the part that holds the table; false when this is no table's blob.</summary>
    public bool TryDecipher(byte[] blob, out ReadOnlySpan<byte> plain)
    {
        plain = default;
        if (blob.Length % 4 != 0 || blob.Length < SizeOf(0)) return false;

        var words = MemoryMarshal.Cast<byte, uint>(blob.AsSpan());
        uint next = words[0], sum = (uint)Rounds(words.Length) * Delta;
        for (; sum != 0; sum -= Delta)
        {
            for (int i = words.Length - 1; i >= 0; i--)
                next = words[i] -= Mix(words[i > 0 ? i - 1 : words.Length - 1], next, sum, i);
        }

        uint length = words[^1];
        if (length > blob.Length || SizeOf((int)length) != blob.Length) return false;
        plain = blob.AsSpan(0, (int)length);
        return true;
    }

    /// <summary>Whole words, two at least, the last of them the length.</summary>
    static int SizeOf(int length) => Math.Max((length + 3) / 4 * 4, 4) + 4;

    static int Rounds(int words) => 6 + 52 / words;

    uint Mix(uint before, uint after, uint sum, int at) =>
        ((before >> 5 ^ after << 2) + (after >> 3 ^ before << 4)) ^ ((sum ^ after) + (_key[at & 3 ^ (int)(sum >> 2 & 3)] ^ before));
}
