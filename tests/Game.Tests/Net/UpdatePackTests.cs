/*
 * Checks that signed packs are opened and installed whole or not at all. PackWriter signs and
 * packs, UpdatePack.Open gives null for a pack it refuses, and Install writes into Folder or
 * throws an IOException. Folder lies two levels deep in a temporary box, so that whatever lands
 * beside it or above it shows up. Files lists names and sizes before and after.
 */
using System.Security.Cryptography;
using System.Text;

namespace Korvane.Tests;

public sealed class UpdatePackTests : IDisposable
{
    readonly ECDsa _publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    readonly DirectoryInfo _box = Directory.CreateTempSubdirectory();

    string Folder => Path.Combine(_box.FullName, "data", "update");
    string PublicKey => Convert.ToBase64String(_publisher.ExportSubjectPublicKeyInfo());

    public UpdatePackTests()
    {
        Directory.CreateDirectory(Folder);
        // An older ver is there from the start, so a test can tell whether it was replaced or left
        // alone.
        File.WriteAllText(Path.Combine(Folder, "ver"), "1.3.6:1");
    }

    public void Dispose() => _box.Delete(recursive: true);

    [Fact]
    public void A_packed_folder_arrives_as_it_was()
    {
        string source = Path.Combine(_box.FullName, "lua");
        Directory.CreateDirectory(Path.Combine(source, "s"));
        File.WriteAllText(Path.Combine(source, "login.lua"), "return 1");
        File.WriteAllBytes(Path.Combine(source, "s", "empty"), []);
        File.WriteAllBytes(Path.Combine(source, "s", "large"), new byte[300_000]);

        // Names in the pack begin with the name of the packed folder, hence lua/ in the list
        // below. The second argument of Install becomes the content of ver, in place of 1.3.6:1.
        UpdatePack.Open(PackWriter.Pack(_publisher, source), PublicKey)!.Install(Folder, "1.3.6:2");

        Assert.Equal(["lua/login.lua 8", "lua/s/empty 0", "lua/s/large 300000", "ver 7"], Files());
        Assert.Equal("1.3.6:2", File.ReadAllText(Path.Combine(Folder, "ver")));
    }

    [Fact]
    public void Only_the_publisher_is_believed()
    {
        using var stranger = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var pack = Pack(("ver", "1.3.6:2"));
        Assert.NotNull(UpdatePack.Open(pack, PublicKey));
        Assert.Null(UpdatePack.Open(pack, ""));
        Assert.Null(UpdatePack.Open(pack, "no key"));
        Assert.Null(UpdatePack.Open(pack, Convert.ToBase64String(stranger.ExportSubjectPublicKeyInfo())));
        // One flipped bit in the last byte is enough to break the signature. It comes last because
        // the checks above need the pack intact.
        pack[^1] ^= 1;
        Assert.Null(UpdatePack.Open(pack, PublicKey));
    }

    /// <summary>
    /// Some names climb out or start at the root; others have an empty part, a drive or a
    /// backslash. On Windows com1.txt is a device, and "ver." loses its dot and would hit ver. The
    /// harmless entry "good" doesn't save the pack.
    /// </summary>
    [Theory]
    [InlineData("../ver")]
    [InlineData("/ver")]
    [InlineData("lua/../../ver")]
    [InlineData("lua//x")]
    [InlineData("C:x")]
    [InlineData("lua\\x")]
    [InlineData("lua/com1.txt")]
    [InlineData("ver.")]
    public void A_name_that_leads_elsewhere_spoils_the_whole_pack(string name) =>
        Assert.Null(UpdatePack.Open(Pack(("good", "1"), (name, "2")), PublicKey));

    [Fact]
    public void What_stands_in_the_way_stops_the_pack_before_it_changes_anything()
    {
        Directory.CreateDirectory(Path.Combine(Folder, "folder"));
        Directory.CreateSymbolicLink(Path.Combine(Folder, "link"), _box.FullName);
        // A folder stands where a file should go, the file ver stands where a folder should be,
        // and link leads out to the box. Entry "a" comes first and could be written, so its
        // absence shows that the obstacles are found before the first write.
        foreach (string name in new[] { "folder", "ver/x", "link/x" })
            Assert.ThrowsAny<IOException>(() => UpdatePack.Open(Pack(("a", "1"), (name, "2")), PublicKey)!.Install(Folder));
        Assert.Equal(["ver 7"], Files());
        // A file written through the link would turn up here, beside data.
        Assert.Equal(["data"], _box.GetFileSystemInfos().Select(file => file.Name));
    }

    /// <summary>Damage that the signature would have caught, had it come from outside: the reader alone is as strict.</summary>
    [Fact]
    public void Damaged_packs_change_nothing_or_install_whole()
    {
        // The fixed seed makes a failing trial repeatable.
        var random = new Random(1);
        // The first 64 bytes are the P-256 signature, two numbers of 32 bytes. They are cut off so
        // that the damaged content can be signed anew.
        byte[] whole = Pack(("a", "first"), ("s/b", new string('b', 200)), ("ver", "1.3.6:2"))[64..];
        for (int i = 0; i < Trials.Slow; i++)
        {
            byte[] pack = [.. whole];
            switch (random.Next(3))
            {
                case 0: pack = pack[..random.Next(pack.Length)]; break;
                // The mask is at least 1, so the byte really changes.
                case 1: pack[random.Next(pack.Length)] ^= (byte)random.Next(1, 256); break;
                case 2: random.NextBytes(pack.AsSpan(random.Next(pack.Length))); break;
            }
            // Taken anew in each round, because an earlier round may have installed its pack.
            string before = string.Join("|", Files());
            try
            {
                // A valid signature over the damaged bytes brings them past the signature check to
                // the reader. Null means refused; an exception other than IOException fails the
                // test.
                UpdatePack.Open([.. _publisher.SignData(pack, HashAlgorithmName.SHA256), .. pack], PublicKey)?.Install(Folder);
            }
            catch (IOException)
            {
                Assert.Equal(before, string.Join("|", Files()));
            }
            Assert.Equal(["data"], _box.GetFileSystemInfos().Select(file => file.Name));
            // No working folder may stay behind next to update, whether the pack was installed or
            // not.
            Assert.Equal(["update"], _box.GetDirectories()[0].GetFileSystemInfos().Select(file => file.Name));
        }
    }

    byte[] Pack(params (string Name, string Content)[] files) =>
        PackWriter.Pack(_publisher, files.Select(file => (file.Name, Encoding.UTF8.GetBytes(file.Content))));

    /// <summary>
    /// Gives lines such as "ver 7", path and length, in ordinal order so that lists compare alike
    /// on each system. Paths with "link" are left out, or the link to the box could bring in the
    /// same files again.
    /// </summary>
    IEnumerable<string> Files() => new DirectoryInfo(Folder).GetFiles("*", SearchOption.AllDirectories)
        .Where(file => !file.FullName.Contains("link"))
        .Select(file => $"{Path.GetRelativePath(Folder, file.FullName).Replace('\\', '/')} {file.Length}").Order(StringComparer.Ordinal);
}
