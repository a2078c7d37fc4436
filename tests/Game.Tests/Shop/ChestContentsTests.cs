namespace Korvane.Tests;

public class ChestContentsTests
{
    [Fact]
    public void A_chest_promises_only_whole_pieces()
    {
        CfgMgr.SaveTable("chest", new Config.TableCipher(CfgMgr.Key).Encipher(Google.Protobuf.MessageExtensions.ToByteArray(new Config.chest
        {
            Version = 99,
            Records =
            {
                new Config.chest.Types.Record
                {
                    Id = 3, Type = 2, Quality = { 0, 4 }, Gold = { 0, 149.9f }, PicesCount = { 0, 9 }, RarePices = { 0, 2.7f }, EpicPices = { 0, 1 },
                    LegendPices = { 0, 0.999f }, RarePicesDr = { "", "N" }, EpicPicesDr = { "", "n" }, LegendPicesDr = { "", "N" },
                },
            },
        })));
        Assert.Equal(new ChestContents(4, IsCaptains: true, 149, 9, 2, 1, 0, "N", "n", null), ChestContents.Of(3, league: 1));
        CfgMgr.Close();
    }
}
