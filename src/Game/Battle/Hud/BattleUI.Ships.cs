using System.Runtime.InteropServices;

namespace Korvane;

/// <summary>What hangs over the ships and goes with them: names, speech, faces and damage.</summary>
public sealed partial class BattleUI
{
    /// <summary>Beyond it, one reads what somebody says but does not see him say it.</summary>
    const float Earshot = 600;

    /// <summary>Where speech hangs, over the captain.</summary>
    static readonly Vector3 _mouth = new(0, 4.5f, 0);

    /// <summary>Places of one hit after the other, so that none covers the last.</summary>
    static readonly Vector2[] _hitTipsUIPositions = [new(0, 50), new(56, 27), new(-5, 70), new(45, 60), new(-37, 51)];

    readonly Dictionary<long, ShipUIControl> _shipUIs = [];
    readonly Dictionary<long, BubbleUI> _bubbleUIs = [];
    readonly Dictionary<long, EmojiUI> _emojis = [];
    readonly Dictionary<long, HitTipsUI> _hitTipsUIs = [];
    HitTipsUI? _hitBossTipsUi;
    readonly List<(float Distance, Node Widget)> _nearFirst = [];
    readonly List<ShipUIControl> _labels = [];

    /// <summary>What the lines of news on the right cover of the sea, and the sums of the own damage.</summary>
    readonly List<(Vector2 Middle, Vector2 Half)> _news = [];

    /// <summary>What hangs from the top of the screen, over the fight.</summary>
    Node[] _plates = [];

    /// <summary>New enemies have taken the places of these.</summary>
    public void RefreshUI(IEnumerable<long> keys)
    {
        foreach (long key in keys) _shipUIs.Remove(key);
        foreach (var ship in PVPMgr.Ins.Ships.Values)
            if (ship != MyShip && !_shipUIs.ContainsKey(ship.Info.Id)) AddAiUI(ship);
    }

    public void AddAiUI(ShipControl ship)
    {
        var label = ShipUIControl.Build(ship);
        if (PVPMgr.Ins.Cargo is { } cargo) label.StarPos.Add(CargoUI.Build(cargo, ship.Info.Id));
        ship.ShipTopPoint.Add(label.Node);
        _shipUIs[ship.Info.Id] = label;
    }

    /// <summary>Shows what a hit of the player's took.</summary>
    public void SHowShipHitedTips(long id, int damage, bool isCrit)
    {
        if (!PVPMgr.Ins.Ships.TryGetValue(id, out var ship)) return;
        _hitTipsUIs[id] = ShowHit(_hitTipsUIs.GetValueOrDefault(id), ship.ShipTopPoint, damage, isCrit);
    }

    public void ShowBossHitedTips(int damage, bool isCrit)
    {
        if (ShipBoss.Ins is { } boss) _hitBossTipsUi = ShowHit(_hitBossTipsUi, boss.ShipTopPoint, damage, isCrit);
    }

    /// <summary>Somebody says one of the phrases.</summary>
    public void ShowCapBubble(long id, int index, float dur)
    {
        if (!BattleInfo.Ins.PlayerMap.TryGetValue(id, out var player) || !_bubbleUIs.TryGetValue(id, out var bubble)) return;
        ControlUI.ChatContentUI.AddChatText(player, LanguagesTool.GetString($"battle_message{index}"));
        if (!IsHeard(id)) return;
        if (_emojis.TryGetValue(id, out var emoji)) emoji.Hide();
        bubble.SetStr($"[[battle_message{index}]]");
        bubble.Show(dur);
    }

    /// <summary>Somebody makes a face, counted from 1.</summary>
    public void ShowEmoji(long id, int eIndex, float dur)
    {
        if (!BattleInfo.Ins.PlayerMap.TryGetValue(id, out var player) || !_emojis.TryGetValue(id, out var emoji)) return;
        if (eIndex is < 1 or > EmojiUI.Count) return;
        ControlUI.ChatContentUI.AddChatFace(player, EmojiUI.Sprite(eIndex));
        if (!IsHeard(id)) return;
        emoji.Show(eIndex, dur);
        if (_bubbleUIs.TryGetValue(id, out var bubble)) bubble.Hide();
    }

    void MakeShipWidgets()
    {
        if (GameData.BattleMode == BattleMode.Pve) return;
        int team = BattleInfo.Ins.MyInfo.TeamID;
        foreach (var (id, ship) in PVPMgr.Ins.Ships)
        {
            if (ship != MyShip) AddAiUI(ship);
            if (ship.Info.TeamID == team) ControlUI.Node.Add((_bubbleUIs[id] = SpeechBubble.Build(isOwn: ship == MyShip)).Node);
            ControlUI.Node.Add((_emojis[id] = EmojiUI.Build()).Node);
        }
    }

    bool IsHeard(long id) =>
        PVPMgr.Ins.Ships.TryGetValue(id, out var ship) && !ship.Die && MyShip is { } mine
        && Vector3.Distance(ship.Node.Position, mine.Node.Position) <= Earshot;

    void FollowShips()
    {
        if (CameraCenter.Ins is not { } view) return;
        _nearFirst.Clear();
        _labels.Clear();
        var marked = MyShip is { Die: false } ? TargetUI.MarkedShip : null;
        float unit = Node.FindAbove<Canvas>()!.Factor, reach = TargetUI.Reach * unit, ceiling = World.Screen.Size.Y;
        foreach (var plate in _plates)
            if (plate.IsShown) ceiling = Math.Min(ceiling, plate.Position.Y - plate.Place.Pivot.Y * plate.Size.Y * unit);
        FindNews(unit);
        foreach (var (id, ship) in PVPMgr.Ins.Ships)
        {
            if (!ship.Exists()) continue;
            float distance = Vector3.Distance(view.Cam.Node.Position, ship.Node.Position);
            var top = view.Cam.ToScreen(ship.ShipTopPoint.Position);
            float near = Math.Clamp(100 / distance, 0.6f, 1);

            if (_shipUIs.TryGetValue(id, out var label))
            {
                bool isSeen = !ship.Die && top.Z > 0 && ship.InvisibleDur == 0;
                label.Follow(view.Cam, distance, top, isSeen, ship.Node == marked ? TargetUI.Spot(marked, view.Cam) with { Z = reach } : null, ceiling, _news);
                if (isSeen) _labels.Add(label);
            }
            if (_bubbleUIs.TryGetValue(id, out var bubble) && bubble.Node.Scale > 0)
            {
                if (ship.Die) bubble.Hide();
                else Follow(bubble.Node, bubble.Node.Get("Bg"), view.Cam.ToScreen(ship.CaptainPos.Position + _mouth), near, distance);
            }
            if (_emojis.TryGetValue(id, out var emoji) && emoji.IsShow)
            {
                if (ship.Die) emoji.Hide();
                else Follow(emoji.Node, emoji.Node, label is { Node.Active: true } ? new(label.Top, top.Z) : top, near, distance);
            }
            if (!ship.Die) Follow(_hitTipsUIs.GetValueOrDefault(id), top);
        }
        if (ShipBoss.Ins is { Die: false } boss) Follow(_hitBossTipsUi, view.Cam.ToScreen(boss.ShipTopPoint.Position));
        Stack();
        // The marked ship's label first, then the near ones: each leaves the rest what room it doesn't need.
        _labels.Sort(static (a, b) => a.Rank.CompareTo(b.Rank));
        for (int i = 0; i < _labels.Count; i++) _labels[i].Settle(CollectionsMarshal.AsSpan(_labels)[..i]);
    }

    void FindNews(float unit)
    {
        _news.Clear();
        foreach (var line in ControlUI.Kills.Node.Children) Add(line);
        if (GuildTips is { Active: true } advice && advice.Get<Group>().Alpha > 0) Add(advice.Get("Tips"));
        foreach (var sum in ControlUI.Damages.Node.Children) Add(sum);

        void Add(Node line) => _news.Add((new(line.Middle.X, line.Middle.Y), line.Size / 2 * unit));
    }

    void Follow(HitTipsUI? tips, Vector3 top)
    {
        if (tips is not { Node.Active: true }) return;
        if (top.Z <= 0) tips.Hide();
        else tips.Node.Position = Place(top, tips.GetNum - 1);
    }

    HitTipsUI ShowHit(HitTipsUI? tips, Node over, int damage, bool isCrit)
    {
        if (tips == null) ControlUIPanel.Add((tips = HitTipsUI.Build()).Node);
        var at = CameraCenter.Ins!.Cam.ToScreen(over.Position);
        if (at.Z <= 0) return tips;
        tips.Node.ToFront();
        tips.Show(damage, Place(at, tips.GetNum), isCrit);
        return tips;
    }

    /// <summary>The campaign's result comes over the sea: no names over what has sunk.</summary>
    void HideDeadLabels()
    {
        foreach (var label in _shipUIs.Values)
            if (label.Exists() && label.SC.Die) label.Node.Active = false;
    }

    void Follow(Node widget, Node scaled, Vector3 at, float scale, float distance)
    {
        // Behind the camera it waits, and comes back with its ship.
        scaled.Scale = at.Z > 0 ? scale : 0;
        if (at.Z <= 0) return;
        widget.Position = new Vector3(at.X, at.Y, 0);
        _nearFirst.Add((distance, widget));
    }

    /// <summary>Nearer ones lie over those behind them, and all under the controls.</summary>
    void Stack()
    {
        _nearFirst.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        for (int i = 0; i < _nearFirst.Count; i++)
        {
            if (_nearFirst[i].Widget.Index == _nearFirst.Count - 1 - i) continue;
            foreach (var (_, widget) in _nearFirst) widget.ToBack();
            return;
        }
    }

    Vector3 Place(Vector3 top, int hit)
    {
        var aside = _hitTipsUIPositions[Math.Max(0, hit) % _hitTipsUIPositions.Length] * Node.FindAbove<Canvas>()!.Factor;
        return new Vector3(top.X + aside.X, top.Y + aside.Y, 0);
    }
}
