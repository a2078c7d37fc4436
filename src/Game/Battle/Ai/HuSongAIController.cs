namespace Korvane;

/// <summary>
/// A bot of the escort. Who brings the ship home stays with her; of the others some do and some roam, until the battle is
/// nearly decided.
/// </summary>
public sealed class HuSongAIController : AIControllerBase
{
    const int OnlyNow = 100;
    const float Beside = 80;

    readonly Comparison<Sighting> _nearShipFirst;
    bool _isWithShip = true;
    Vector3 _shipAt, _offset;

    public HuSongAIController() => _nearShipFirst = (a, b) =>
        IsNearShip(a) == IsNearShip(b) ? a.Distance.CompareTo(b.Distance) : IsNearShip(a) ? -1 : 1;

    static Config.husong_ai_other.Types.Record Late => Config.husong_ai_other.Row;

    protected override Skill? GetDateByRd(int id) => Config.husong_aicfg.Find(id) is { } row
        ? new(row.Shd, row.Actd, row.Skilld, row.Focus / 100f, row.Zoomk / 100f)
        : null;

    /// <summary>To the ship first, whatever side it is on.</summary>
    protected override Vector3 GetTPos1()
    {
        if (Ship.Info.TeamID == 2 && Config.husong_aicfg.Find(Ship.Info.Score / 100 * 100) is { } row) Skill = Skill.Times(row.Team2Zoom / 100f);
        (_isWithShip, _shipAt) = (true, BattleInfo.Ins.HuSongShipPos);
        _offset = GameData.IsGuide ? default : AroundShip();
        return _shipAt + _offset;
    }

    /// <summary>Keeps its place beside her while she sails. Towards the end, in good company, everybody wants to be near.</summary>
    protected override Vector3 GetTPos2()
    {
        var info = BattleInfo.Ins;
        if (_isWithShip) _shipAt = info.HuSongShipPos;
        if (info.MyInfo.Score >= Late.SeizeProcessScore && info.HuSongProcess >= Late.SeizeProcess)
        {
            Skill = Skill with { Heads = OnlyNow };
            return _shipAt + AroundShip();
        }
        return _isWithShip ? _shipAt + _offset : TPos;
    }

    protected override Vector3 GetTPos()
    {
        _isWithShip = Ship.Info.TeamID == 1 || Draws(Skill.Heads);
        return NearestItem() ?? (_isWithShip ? _shipAt + AroundShip() : RandomPoint());
    }

    /// <summary>Whoever is in the ring counts, so he is fired at before all others.</summary>
    protected override void GetEscs(List<Sighting> enemies) => enemies.Sort(_nearShipFirst);

    bool IsNearShip(Sighting enemy) => Vector3.Distance(enemy.Ship.Node.Position, _shipAt) < BattleInfo.Ins.HuSongShipR;

    static Vector3 AroundShip()
    {
        var at = GameRandom.InCircle(Beside);
        return new(at.X, 0, at.Y);
    }
}
