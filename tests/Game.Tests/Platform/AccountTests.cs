/*
 * Signs players in through GooglePlugin and FaceBookPlugin while the test itself acts as the
 * outside service. _answer decides what a sign-in does, and _asked and _left count the calls that
 * reach the service. Both plugins keep their service in static fields, so Dispose clears them.
 */
namespace Korvane.Tests;

/// <summary>Whatever the services outside do, the player hears an answer.</summary>
public sealed class AccountTests : MenuFixture, IPlayerAccounts, IDisposable
{
    const float Patience = 301;

    Func<Routine<(string Id, string Name)?>> _answer = null!;
    int _asked, _left;

    public AccountTests() => GooglePlugin.Service = this;

    void IDisposable.Dispose()
    {
        // Logging out comes while the service is still set, so that the sign-out reaches it and
        // the next test starts with nobody signed in.
        GooglePlugin.LogOut();
        GooglePlugin.Service = null;
        FaceBookPlugin.Service = null;
        Dispose();
    }

    Routine<(string Id, string Name)?> IPlayerAccounts.SignIn()
    {
        _asked++;
        return _answer();
    }

    void IPlayerAccounts.SignOut() => _left++;

    [Fact]
    public void Two_who_ask_hear_one_answer_and_later_ones_hear_it_at_once()
    {
        _answer = async () =>
        {
            await Engine.Wait.RealSeconds(1);
            return ("7", "Juniper");
        };
        var asking = new[] { GooglePlugin.LoginIn(), GooglePlugin.LoginIn() };
        foreach (var one in asking) Menu.Play(one);
        Wait(1.5f);
        Menu.Play(GooglePlugin.LoginIn());
        // Three logins make one call to the service: the second joins the one under way, the third
        // finds the player already signed in.
        Assert.Equal((true, true, 1, "7"), (asking[0].Result, asking[1].Result, _asked, GooglePlugin.GetUid()));
        GooglePlugin.LogOut();
        Assert.Equal((1, ""), (_left, GooglePlugin.GetUid()));
    }

    /// <summary>And he can try again.</summary>
    [Theory]
    [InlineData("silence")]
    [InlineData("fault")]
    [InlineData("refusal")]
    [InlineData("no name")]
    public void A_service_that_fails_signs_nobody_in(string failure)
    {
        _answer = async () =>
        {
            if (failure == "fault") throw new InvalidOperationException("secret");
            // This wait has no end, so the plugin itself must give up. The loop below grants it
            // 301 seconds of world time.
            if (failure == "silence") await Engine.Wait.Until(() => false);
            return failure == "no name" ? ("7", "") : null;
        };
        string log = "";
        void Listen(string text, string trace, LogKind kind) => log += text + trace;
        // The log is static, so the listener is taken off again before the checks.
        Log.Received += Listen;
        FaceBookPlugin.Service = new SocialNetwork(async () => (await _answer())?.Name ?? "");
        var (google, faceBook) = (GooglePlugin.LoginIn(), FaceBookPlugin.Login());
        Menu.Play(google);
        Menu.Play(faceBook);
        for (int i = 0; i < Patience; i++) World.Run(1);
        Log.Received -= Listen;
        Assert.Equal((false, false, false, ""), (google.IsRunning, google.Result, faceBook.IsRunning, faceBook.Result));
        // The text of the service's exception must stay out of the log, trace included.
        Assert.DoesNotContain("secret", log);
        // The failed attempt must be forgotten: if the plugin kept it as pending or as its answer,
        // this login would fail as well.
        _answer = async () => ("7", "Juniper");
        var again = GooglePlugin.LoginIn();
        Menu.Play(again);
        Wait(0.1f);
        Assert.True(again.Result);
    }
}
