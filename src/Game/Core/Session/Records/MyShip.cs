namespace Korvane;

/// <summary>One ship of the fleet.</summary>
public sealed class MyShip
{
    public int CfgId { get; set; }
    public bool Builded { get; set; }
    public int Lv { get; set; }
    public int Grade { get; set; }
    public int Exp { get; set; }
    public int UseTimes { get; set; }
    public int CaptainId { get; set; }

    /// <summary>The crew's formation, from 1.</summary>
    public int CrewFromIndex { get; set; }

    /// <summary>The same among all formations, from 0. Until the player chooses one, the first serves.</summary>
    public int CrewForm => Math.Max(0, CrewFromIndex - 1);

    public int ArmorPices { get; set; }
    public int CannonPices { get; set; }
    public int TorpedoPices { get; set; }
    public int RamPices { get; set; }

    public bool ArmorActived { get; set; }
    public bool CannonActived { get; set; }
    public bool TorpedoActived { get; set; }
    public bool RamActived { get; set; }

    /// <summary>Hull, guns, special weapon and ram.</summary>
    public IReadOnlyList<(bool IsActived, int Pices)> Modules =>
        [(ArmorActived, ArmorPices), (CannonActived, CannonPices), (TorpedoActived, TorpedoPices), (RamActived, RamPices)];

    /// <summary>Skins of armour, cannon, sail and ram; 0 is the ship's own look. A clone shares them, so set a new array instead of an entry.</summary>
    public int[] Skins { get; set; } = new int[4];

    public int CoatingId { get; set; }
    public DateTimeOffset CoatingOverTime { get; set; }

    /// <summary>The player has looked at it.</summary>
    public bool IsLoked { get; set; }

    /// <summary>A list has shown it since the program started.</summary>
    public bool IsLoked2 { get; set; }

    public static MyShip ParseMsg(Msg.Ship ship)
    {
        var made = new MyShip();
        made.MergeMsg(ship);
        return made;
    }

    /// <summary>As somebody brings her into a room.</summary>
    public static MyShip ParseFrom(Msg.Player4ClanMatch player) => new()
    {
        CfgId = player.NowShip, Lv = player.ShipLv, Grade = player.ShipGrade, Builded = true,
        ArmorActived = player.ArmorActive, CannonActived = player.CannonActive, TorpedoActived = player.TorpedoActive, RamActived = player.HornsActive,
    };

    /// <summary>Takes over everything that the message can tell, zeros too.</summary>
    public void MergeMsg(Msg.Ship ship)
    {
        CfgId = ship.CfgId;
        Builded = ship.Builded;
        Lv = ship.Lv;
        Grade = ship.Grade;
        Exp = ship.Exp;
        UseTimes = ship.UseTimes;
        CaptainId = ship.NowCaptain;
        CrewFromIndex = ship.CrewFormIndex;
        (ArmorPices, CannonPices, TorpedoPices, RamPices) = (ship.ArmorPices, ship.CannonPices, ship.TorpedoPices, ship.HornsPices);
        (ArmorActived, CannonActived, TorpedoActived, RamActived) = (ship.ArmorActive, ship.CannonActive, ship.TorpedoActive, ship.HornsActive);
        Skins = [ship.ArmorSkin, ship.CannonSkin, ship.SailSkin, ship.HornsSkin];
        CoatingId = ship.CoatingId;
        CoatingOverTime = GameData.TimeIn(ship.CoatingOverTime);
    }

    /// <summary>Pieces gained, or given away. There are none of no module.</summary>
    public void AddPices(Msg.ModuleType module, int num)
    {
        switch (module)
        {
            case Msg.ModuleType.MtArmor: ArmorPices += num; break;
            case Msg.ModuleType.MtCannon: CannonPices += num; break;
            case Msg.ModuleType.MtTorpedo: TorpedoPices += num; break;
            case Msg.ModuleType.MtHorns: RamPices += num; break;
        }
    }

    public int PicesOf(Msg.ModuleType module) => module switch
    {
        Msg.ModuleType.MtArmor => ArmorPices,
        Msg.ModuleType.MtCannon => CannonPices,
        Msg.ModuleType.MtTorpedo => TorpedoPices,
        Msg.ModuleType.MtHorns => RamPices,
        _ => 0,
    };

    public MyShip Clone() => (MyShip)MemberwiseClone();
}
