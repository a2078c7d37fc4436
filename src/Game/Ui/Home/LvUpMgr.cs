namespace Korvane;

/// <summary>The player sails in a new league: its badge takes the place of the old one, and the ships and captains that it opens appear.</summary>
public sealed class LvUpMgr : Celebration
{
    const float TurnTime = 30, Spacing = 250, CardGap = 24;

    public required Image Icon { get; init; }
    public required Node Light { get; init; }
    public required Node Flash { get; init; }
    public required Node Ribbon { get; init; }
    public required LanguageLabel LeagueName { get; init; }

    /// <summary>Said over the cards.</summary>
    public required Node ItemText { get; init; }
    public required Node ItemPanel { get; init; }

    /// <summary>A new kind of battle opens here.</summary>
    public required Node UnlockMode3Tips { get; init; }

    static int Arena => GameData.MyArenaLv();

    /// <summary>The new badge appears.</summary>
    public void PlaySound2() => SoundMgr.Play("LvUp2");

    public void ChangeIcon() => Icon.Sprite = Badge(Arena);

    protected override void OnStarted()
    {
        Icon.Sprite = Badge(Math.Max(Arena - 1, 1));
        LeagueName.Value = $"[[league_lv{Arena}]]";
        UnlockMode3Tips.Active = Arena == Config.unlock_sys.Row.Battle3;
        Turn(Light, TurnTime);
        PlaceCards();
        SoundMgr.Play("LvUp");
        Run(Present());
    }

    static string Badge(int arena) => $"Icon/league-{arena}";

    void PlaceCards()
    {
        Node[] cards =
        [
            .. GameData.AllShips.Keys.Select(id => Config.ships.Of(id)).Where(ship => ship.UnlockArena == Arena)
                .Select(ship => LvUpPanels.Card(ship.Quality, ShipResources.GetShopShipSprById(ship.Id), ship.Name)),
            .. GameData.AllCaptains.Keys.Select(id => Config.captains.Of(id)).Where(captain => captain.UnlockArena == Arena)
                .Select(captain => LvUpPanels.Card(captain.Quality, ShipResources.GetCaptainCardSprById(captain.Id), $"[[captain{captain.Id}]]")),
        ];
        for (int i = 0; i < cards.Length; i++)
        {
            ItemPanel.Add(cards[i]);
            (cards[i].X, cards[i].Scale) = ((i - cards.Length / 2f + 0.5f) * Spacing, 0.01f);
        }
        // Many make room for the button.
        ItemPanel.X = Math.Min(0, Node.ToLocal(Onward.Middle).X - Onward.Width / 2 - (cards.Length * Spacing + CardGap) / 2);
        ItemText.Active = cards.Length > 0;
    }

    async Routine Present()
    {
        foreach (var late in (Node[])[Ribbon, ItemText, UnlockMode3Tips, Onward]) late.Scale = 0.01f;
        await Land(Icon.Node, 1.6f);
        await Wait.Seconds(0.35f);
        await Icon.Node.ScaleTo(0.7f, 0.18f);
        PlaySound2();
        ChangeIcon();
        _ = Flare();
        await Land(Icon.Node, 2.2f);
        await Reveal(Ribbon);
        if (UnlockMode3Tips.Active) await Reveal(UnlockMode3Tips);
        if (ItemText.Active) await Reveal(ItemText);
        foreach (var card in ItemPanel.Children)
        {
            SoundMgr.Play("NumChanged");
            await Reveal(card);
        }
        await Reveal(Onward);
    }

    /// <summary>Light bursts out behind the new badge.</summary>
    Tween Flare()
    {
        (Flash.Scale, Flash.Get<Image>().Alpha) = (0.4f, 1);
        _ = Flash.ScaleTo(2.4f, 0.5f);
        return Flash.Get<Image>().FadeTo(0, 0.5f);
    }
}
