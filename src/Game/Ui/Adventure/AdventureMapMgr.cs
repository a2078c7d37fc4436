namespace Korvane;

/// <summary>
/// The adventure's chart. One looks at the island of the current quest first, and from there at all the others; the finger moves the
/// chart, a tap leads to an island.
/// </summary>
public sealed partial class AdventureMapMgr : Component, IDraws, IGoesOn, IPress, IDrag, ISeeThrough, ISingle<AdventureMapMgr>
{
    /// <summary>Share of its speed that a fling keeps after a second, and metres a second.</summary>
    const float DecelerationRate = 0.035f, FastestFling = 500, SlowestFling = 1;

    const float ZoomTime = 0.3f;

    /// <summary>From this part of the picture's height upwards stand its title and the purses.</summary>
    const float Head = 0.86f;

    /// <summary>From an island to the middle of a picture that shows its neighbours too.</summary>
    static readonly Vector2 _around = new(30, 206);

    Vector2 _fling, _before;
    long _lastDragged;
    bool _isHeld, _isUnlocking, _needShowNewIsland;

    public static AdventureMapMgr? Ins => ISingle<AdventureMapMgr>.Ins;

    /// <summary>The stage behind the screen.</summary>
    public IslandChart Chart { get; } = IslandChart.Build();

    public required AdventureUIMgr UIMgr { get; init; }
    public required IReadOnlyList<IslandBaseMgr> Islands { get; init; }

    /// <summary>The island that is looked at, from 1; 0 for the whole chart.</summary>
    public int CurSelectedId { get; private set; }

    /// <summary>Of the current quest; past the last one when all is done.</summary>
    public int CurTaskIslandId { get; private set; }

    /// <summary>The view moves by itself.</summary>
    public bool IsAnimationing { get; private set; }

    public void Back() => MenuMgr.Ins!.Close(this);

    public void Draw()
    {
        // While an island opens, the chart shows its steps; otherwise what holds.
        if (!_isUnlocking && !_needShowNewIsland && !UIMgr.IsReceiving) CurTaskIslandId = QuestChain.Island;
        if (!_isUnlocking) DrawIslands();
        UIMgr.Draw();
    }

    public void OnclickIsLand(int id)
    {
        if (CurSelectedId >= 1 || IsAnimationing) return;
        SoundMgr.Play("ButtonOn");
        ShowUIById(id);
    }

    /// <summary>Goes near to an island and shows its quests.</summary>
    public void ShowUIById(int id)
    {
        CurSelectedId = Math.Min(id, Islands.Count);
        _before = Chart.At;
        UIMgr.Show(CurSelectedId);
        Play(GoNear());
    }

    /// <summary>Back to the whole chart.</summary>
    /// <param name="newIsland">The island is finished, and the next one opens.</param>
    /// <param name="needWait">Only when the chest that lies over the chart is closed.</param>
    public void BackSmall(bool newIsland, bool needWait)
    {
        Chart.Live(0);
        IsAnimationing = true;
        if (!newIsland) Play(GoBack());
        else if (needWait) _needShowNewIsland = true;
        else Play(IUnlockNew());
    }

    protected override void OnShown() => GoOn();

    public void GoOn()
    {
        if (!_needShowNewIsland || !Node.IsShown) return;
        _needShowNewIsland = false;
        Play(IUnlockNew());
    }

    protected override void OnStarted()
    {
        CurTaskIslandId = QuestChain.Island;
        int first = Math.Min(CurTaskIslandId, Islands.Count);
        Chart.CallAt(first);
        Chart.Look(Within(IslandChart.Flat(Chart.Islands[first - 1]) + _around), 0);
        ShowUIById(first);
    }

    protected override void OnLateFrame()
    {
        if (!IsAnimationing && CurSelectedId == 0 && !_isHeld && _fling != default)
        {
            _fling *= MathF.Pow(DecelerationRate, Time.RealDelta);
            if (_fling.Length() < SlowestFling) _fling = default;
            Chart.Look(Within(Chart.At + _fling * Time.RealDelta), 0);
        }
        foreach (var mark in Islands)
        {
            // Near by, the island's mark stays clear of who speaks below it.
            float shore = mark.Id == CurSelectedId ? mark.Shore * (1 - 0.5f * Chart.Nearness) : mark.Shore;
            var seen = Chart.Camera.ToScreen(Chart.Islands[mark.Id - 1].Position - new Vector3(0, 0, shore));
            mark.Node.Position = new(seen.X, seen.Y, 0);
            mark.Node.Scale = Chart.IsFromAbove && seen.Y < Head * World.Screen.Size.Y ? 1 : 0;
        }
    }

    void IPress.OnPress(Pointer pointer) => (_fling, _isHeld) = (default, true);

    void IPress.OnRelease(Pointer pointer)
    {
        _isHeld = false;
        // A finger that came to rest before it let go throws nothing.
        if (Time.Frame > _lastDragged + 1) _fling = default;
    }

    void IDrag.OnDrag(Pointer pointer)
    {
        if (IsAnimationing || CurSelectedId >= 1) return;
        _lastDragged = Time.Frame;
        var moved = Chart.OnWater(-pointer.Delta);
        Chart.Look(Within(Chart.At + moved), 0);
        _fling = moved / Math.Max(Time.RealDelta, 0.001f);
        if (_fling.Length() > FastestFling) _fling *= FastestFling / _fling.Length();
    }

    async Routine GoNear()
    {
        IsAnimationing = true;
        _fling = default;
        DrawIslands();
        await Glide(Chart.Approach(CurSelectedId), 1, ZoomTime);
        IsAnimationing = false;
        Chart.Live(CurSelectedId);
    }

    async Routine GoBack()
    {
        await Glide(_before, 0, ZoomTime);
        (CurSelectedId, IsAnimationing) = (0, false);
        DrawIslands();
    }

    /// <summary>The chart slides on to the next island, its lock springs open, and one goes near.</summary>
    async Routine IUnlockNew()
    {
        (IsAnimationing, _isUnlocking) = (true, true);
        int next = CurSelectedId + 1;
        CurTaskIslandId = next;
        Islands[CurSelectedId - 1].ChangeState(next, isLookedAt: false);
        await Glide(IslandChart.Flat(Chart.Islands[next - 1]), 0, 0.5f);
        Chart.CallAt(next);
        await Islands[next - 1].PlayerUnlockAnim();
        _isUnlocking = false;
        ShowUIById(next);
    }

    Tween Glide(Vector2 to, float nearness, float seconds) => Node.Animate(seconds, () =>
    {
        var (from, before) = (Chart.At, Chart.Nearness);
        return t => Chart.Look(Vector2.Lerp(from, to, t), float.Lerp(before, nearness, t));
    });

    void DrawIslands()
    {
        foreach (var island in Islands) island.ChangeState(CurTaskIslandId, island.Id == CurSelectedId);
    }

    /// <summary>There is nothing to see beyond the islands.</summary>
    Vector2 Within(Vector2 at)
    {
        var places = Chart.Islands.Select(IslandChart.Flat).ToArray();
        return Vector2.Clamp(at, places.Aggregate(Vector2.Min), places.Aggregate(Vector2.Max));
    }
}
