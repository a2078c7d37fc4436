using Msg;

namespace Korvane;

/// <summary>What can be done next with a ship.</summary>
public enum ShipState { Locked = 1, NotBuilt, Modules, GradeUp, Complete }

/// <summary>A ship of the player's as her yard sees her: what she is worth, what she lacks and what comes next.</summary>
public sealed class ShipPlan(MyShip ship)
{
    public static readonly IReadOnlyList<ModuleType> Modules = [ModuleType.MtArmor, ModuleType.MtCannon, ModuleType.MtTorpedo, ModuleType.MtHorns];

    public MyShip Ship { get; } = ship;
    public Config.ships.Types.Record Row { get; } = Config.ships.Of(ship.CfgId);

    public Config.ship_cost.Types.Record Cost => Config.ship_cost.Of(Row.Quality);

    /// <summary>The best that the player has been in: it opens things, and they stay open.</summary>
    static int League => GameData.GetArenaLvByScore(GameData.MyPlayerInfo!.BestScore);

    static float ModuleShare => Config.game_config.Row.ModuleUpRate;

    /// <summary>The player's league is too low for her, even if he has her.</summary>
    public bool IsLocked => League < Row.UnlockArena;

    /// <summary>To build her; so many pieces of each module.</summary>
    public Price BuildPrice => Prices.Build(Ship.CfgId, Ship.Grade);

    /// <summary>To raise a module; null at the top grade.</summary>
    public Price? ModulePrice => Prices.Module(Ship.CfgId, Ship.Grade);

    /// <summary>To raise her once all modules are; null at the top grade.</summary>
    public Price? GradePrice => Prices.Grade(Ship.CfgId, Ship.Grade);

    public bool IsTopGrade => ModulePrice == null;

    public ShipState State =>
        IsLocked ? ShipState.Locked
        : !Ship.Builded ? ShipState.NotBuilt
        : IsTopGrade ? ShipState.Complete
        : Ship.Modules.All(module => module.IsActived) ? ShipState.GradeUp
        : ShipState.Modules;

    /// <summary>The day's pieces are sold for ships that can use them, once the player's league knows them.</summary>
    public bool SellsDailyParts => State == ShipState.Modules && League >= Config.unlock_sys.Row.DailyParts;

    public bool CanBuild => Ship.Modules.All(module => module.Pices >= BuildPrice.Pieces);

    /// <summary>A module or the whole ship could be raised, if the gold is there.</summary>
    public bool CanRise => ModulePrice is { Pieces: var need } && (Ship.Modules.All(module => module.IsActived) || Ship.Modules.Any(module => !module.IsActived && module.Pices >= need));

    /// <summary>She can be built, or become better.</summary>
    public bool IsReady => !IsLocked && (Ship.Builded ? CanRise : CanBuild);

    /// <summary>Tells in a list what comes next for her; none for a ship that sails and lacks pieces.</summary>
    public string? StateIcon => IsLocked ? "Icon/lock" : Ship.Builded ? IsReady ? "Icon/upgrade" : null : IsReady ? "Icon/check" : "Icon/lock-open";

    public int Pieces => Ship.Modules.Sum(module => module.Pices);

    /// <summary>How far a module is from the next grade, and from the last.</summary>
    public PieceNeed Need(ModuleType module) => new(Cost.LvPices, Ship.Grade, Ship.Modules[Index(module)].Pices, Ship.Modules[Index(module)].IsActived);

    /// <summary>Hull, guns, special weapon or ram as they are now, with the share of the next grade that an activated module gives.</summary>
    public int Value(ModuleType module) => Worth(module)(Row, Ship.Grade, Ship.Lv, Ship.Modules[Index(module)].IsActived, ModuleShare);

    /// <summary>The same at the highest level and grade.</summary>
    public int Full(ModuleType module) => Worth(module)(Row, Row.HpsStartUp.Count - 1, Row.Hps.Count - 1, false, ModuleShare);

    /// <summary>What the next level adds.</summary>
    public int LevelGain(ModuleType module) => Ship.Lv >= Row.Hps.Count - 1 ? 0 : Worth(module)(Row, Ship.Grade, Ship.Lv + 1, false, ModuleShare) - Worth(module)(Row, Ship.Grade, Ship.Lv, false, ModuleShare);

    /// <summary>What raising the module adds.</summary>
    public int ModuleGain(ModuleType module) => IsTopGrade ? 0 : Worth(module)(Row, Ship.Grade, Ship.Lv, true, ModuleShare) - Worth(module)(Row, Ship.Grade, Ship.Lv, false, ModuleShare);

    /// <summary>What the next grade adds beyond what raised modules give already.</summary>
    public int GradeGain(ModuleType module) => IsTopGrade ? 0 : Worth(module)(Row, Ship.Grade + 1, Ship.Lv, false, ModuleShare) - Worth(module)(Row, Ship.Grade, Ship.Lv, true, ModuleShare);

    public string Name(ModuleType module) => module switch
    {
        ModuleType.MtArmor => "[[armor]]",
        ModuleType.MtCannon => "[[cannon]]",
        ModuleType.MtHorns => "[[ram]]",
        _ => GameData.GetSubStrByType(Row.SubWeapon),
    };

    public string Icon(ModuleType module) => ShipResources.GetShipAttrSpr((int)module, Row.SubWeapon);

    /// <summary>Readable on ink.</summary>
    public Color NameColor => GameConfig.ShipNameColors[Row.Quality - 1].Lighter(0.6f);

    /// <summary>The highest level that a grade allows, 0 for a grade that opens none.</summary>
    public static int MaxLv(int grade) => Config.ships_exp.All.TakeWhile(level => level.NeedQLv <= grade).LastOrDefault(level => level.NeedQLv == grade)?.Lv ?? 0;

    static int Index(ModuleType module) => (int)module - 1;

    static Func<Config.ships.Types.Record, int, int, bool, float, int> Worth(ModuleType module) => module switch
    {
        ModuleType.MtArmor => ShipFormulas.Hp,
        ModuleType.MtCannon => ShipFormulas.MainDamage,
        ModuleType.MtHorns => ShipFormulas.HornsDamage,
        _ => ShipFormulas.SubDamage,
    };
}
