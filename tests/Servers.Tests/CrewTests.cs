using Msg;

namespace Korvane.Tests;

using Rules = Config.sailor_config.Types.Record;

/// <summary>How sailors are drawn, placed and dismissed.</summary>
public class CrewTests
{
    const int Carpenter = 1, Gunner = 43, Diver = 67;

    readonly Harbour _harbour = new();
    readonly Client _client;
    readonly Account _me;

    public CrewTests()
    {
        _client = _harbour.SignIn();
        _me = _harbour.Servers.Accounts.All.Single();
        (_me.Info.Gold, _me.Info.Gem, _me.Info.CrewOpenState) = (10_000_000, 10_000_000, "2,1,1");
    }

    static Rules Table => Config.sailor_config.Row;

    static int LevelOf(int id) => Config.sailor.Of(id).Level;

    /// <summary>Each level comes as often as the tables promise; of single sailors every fifth has the chances of five at once.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void The_odds_are_those_of_the_tables(int kind)
    {
        const int draws = 10_000;
        int atOnce = kind is 2 or 4 ? 5 : 1;
        var (one, five) = kind < 3 ? (Table.GoldProbability, Table.GoldQuinticProbability) : (Table.GemProbability, Table.GemQuinticProbability);
        _client.Ask<RecruitCrewA>(new RecruitCrewR { RecruitType = kind });      // the very first is the guide's
        int[] came = new int[one.Count];
        for (int i = 0; i < draws / atOnce; i++)
            foreach (var card in _client.Ask<RecruitCrewA>(new RecruitCrewR { RecruitType = kind }).Crews) came[LevelOf(card.Id)]++;
        for (int level = 1; level < came.Length; level++)
        {
            double chance = atOnce == 5 ? five[level] : 0.8 * one[level] + 0.2 * five[level];
            Assert.InRange(came[level] - chance * draws, -4 * Math.Sqrt(chance * draws), 4 * Math.Sqrt(chance * draws));
        }
    }

    /// <summary>The guide then points at a place at the guns, and at one for the special weapon.</summary>
    [Fact]
    public void The_first_two_can_serve_where_the_guide_wants_them()
    {
        foreach (var (kind, colour) in ((int, int)[])[(6, 2), (5, 3)])
        {
            var card = Config.sailor.Of(_client.Ask<RecruitCrewA>(new RecruitCrewR { RecruitType = kind }).Crews.Single().Id);
            Assert.Equal((colour, true), (card.Color, card.Level <= 4));
        }
        Assert.Equal((10_000_000L, 10_000_000), (_me.Info.Gold, _me.Info.Gem));
    }

    [Theory]
    [InlineData(1, Carpenter, true)]
    [InlineData(3, Carpenter, false)]       // not open yet
    [InlineData(11, Carpenter, false)]      // no place for a carpenter
    [InlineData(11, Gunner, true)]
    [InlineData(21, Diver, false)]          // not his
    [InlineData(31, Carpenter, false)]
    [InlineData(-1, Carpenter, false)]
    [InlineData(1, 9999, false)]
    public void Everybody_serves_where_he_can(int place, int card, bool ok)
    {
        CrewOffice.Own(_me, Carpenter, 1);
        CrewOffice.Own(_me, Gunner, 1);
        Assert.Equal(ok, Place(1, place, card));
    }

    [Fact]
    public void A_sailor_serves_once_in_each_formation_and_no_oftener_than_there_are_of_him()
    {
        CrewOffice.Own(_me, Carpenter, 1);
        Assert.True(Place(1, 1, Carpenter));
        Assert.False(Place(1, 2, Carpenter));
        Assert.True(Place(2, 2, Carpenter));
    }

    [Fact]
    public void Who_is_on_duty_does_not_leave_with_the_many_but_when_he_is_sent_himself()
    {
        CrewOffice.Own(_me, Carpenter, 3);
        Place(1, 1, Carpenter);
        Place(1, 2, Carpenter);
        Assert.Equal(DismissAllCrewA.Types.Rlt.ErrNotEnough, Dismiss(2).Rlt);
        Assert.Equal((DismissAllCrewA.Types.Rlt.Success, Table.SailorDismiss[1]), (Dismiss(1).Rlt, _me.Info.CrewToken));

        var gone = _client.Ask<DismissOneCrewA>(new DismissOneCrewR { CrewId = Carpenter, CrewFormIndex = 1, CrewIndex = 1 });
        Assert.Equal(1, gone.ChangedForms.Single().FormStr.Split(',').Count(card => card == $"{Carpenter}"));

        DismissAllCrewA Dismiss(int count) => _client.Ask<DismissAllCrewA>(new DismissAllCrewR { Crews = { new Crew { Id = Carpenter, OwnNum = count } } });
    }

    [Theory]
    [InlineData(3, OpenCrewPosByGemA.Types.Rlt.Success)]
    [InlineData(2, OpenCrewPosByGemA.Types.Rlt.ErrHasOpen)]
    [InlineData(4, OpenCrewPosByGemA.Types.Rlt.Other)]      // one after the other
    [InlineData(31, OpenCrewPosByGemA.Types.Rlt.Other)]
    public void Gems_open_the_next_place_of_a_row(int place, OpenCrewPosByGemA.Types.Rlt rlt)
    {
        var answer = _client.Ask<OpenCrewPosByGemA>(new OpenCrewPosByGemR { Index = place });
        bool isOpened = rlt == OpenCrewPosByGemA.Types.Rlt.Success;
        int price = isOpened ? Config.sailor_unlock.Of(place).GemUnlock : 0;
        Assert.Equal((rlt, 10_000_000 - price, isOpened ? "3,1,1" : "2,1,1"), (answer.Rlt, answer.Gem, _me.Info.CrewOpenState));
    }

    bool Place(int form, int place, int card) => _client.Ask<ChangeCrewFormA>(new ChangeCrewFormR { CrewFormIndex = form, CrewIndex = place, NewCrewId = card }).Ok;
}
