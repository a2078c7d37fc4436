using Msg;

namespace Korvane.Tests;

/// <summary>A player who can found a clan, on servers with rivals who play along.</summary>
public abstract class ClanFixture
{
    protected ClanFixture()
    {
        Client = Harbour.SignIn();
        Me = Harbour.Servers.Accounts.All.Single();
        (Me.Info.Gem, Me.Info.Gold) = (5000, 50000);
    }

    private protected Harbour Harbour { get; } = new();
    private protected Client Client { get; }
    private protected Account Me { get; }

    protected Player Look() => Client.Ask<PlayerInfoA>(new PlayerInfoR()).Player;

    protected void Found(int condition = ClanCharter.Open)
    {
        var answer = Client.Ask<CreateClanA>(new CreateClanR { Name = "Testers", Region = "DE", Condition = condition, RequireScoreIdx = 1, Icon = 3 });
        Assert.Equal((CreateClanA.Types.Rlt.Success, ClanJob.Leader, "Testers"), (answer.Rlt, answer.Player.ClanJob, answer.Player.ClanName));
    }

    /// <summary>Founds a clan that another player joins.</summary>
    private protected (Client Client, Account Account) FoundWithMate()
    {
        var mate = Harbour.SignIn("other");
        Found();
        Assert.Equal(ApplyJoinClanA.Types.Rlt.Success, mate.Ask<ApplyJoinClanA>(new ApplyJoinClanR { ClanTag = Look().ClanTag }).Rlt);
        return (mate, Harbour.Servers.Accounts.All.Single(account => account != Me));
    }
}
