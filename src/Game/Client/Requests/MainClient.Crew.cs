using Msg;

namespace Korvane;

/// <summary>Captains and crews.</summary>
public sealed partial class MainClient
{
    const int PositionsPerColour = 10;

    /// <summary>All captains, those not hired too. Their records stay the same, as those of ships do.</summary>
    public async Routine<AllCaptainsA> GetAllCaptains()
    {
        var a = await DoRequest<AllCaptainsA>(new AllCaptainsR());
        foreach (var captain in a.Captains)
        {
            if (!GameData.AllCaptains.TryGetValue(captain.CfgId, out var mine)) GameData.AllCaptains[captain.CfgId] = mine = new MyCaptain();
            mine.MergeMsg(captain);
            mine.IsLoked = GameData.LoadLooked(2, captain.CfgId);
        }
        return a;
    }

    public async Routine GetCrewInfo()
    {
        var a = await DoRequest<GetCrewInfoA>(new GetCrewInfoR());
        GameData.CrewList.Clear();
        foreach (var crew in a.Crews) GameData.CrewList[crew.Id] = crew;
    }

    public async Routine ChangeMyCaptain(int captainId)
    {
        var a = await DoRequest<ChangeCaptainA>(new ChangeCaptainR { CaptainId = captainId });
        if (a.Ok) Me.NowCaptain = captainId;
    }

    public async Routine<bool> ChangeCaptain4Ship(int shipId, int captainId)
    {
        var a = await DoRequest<ChangeCaptain4ShipA>(new ChangeCaptain4ShipR { ShipId = shipId, CaptainCfgId = captainId });
        if (!a.Ok) return false;
        GameData.AllShips[shipId].CaptainId = captainId;
        if (Me.NowShip == shipId) Me.NowCaptain = captainId;
        return true;
    }

    public async Routine<HireCaptainA.Types.Rlt> HireCaptain(int captainId)
    {
        var a = await DoRequest<HireCaptainA>(new HireCaptainR { CaptainCfgId = captainId });
        TakeCaptain(a.Captain, a.Gold);
        return a.Rlt;
    }

    public async Routine<UpgradeCaptainA.Types.Rlt> UpgradeCaptain(int captainId)
    {
        var a = await DoRequest<UpgradeCaptainA>(new UpgradeCaptainR { CaptainCfgId = captainId });
        TakeCaptain(a.Captain, a.Gold);
        return a.Rlt;
    }

    /// <summary>Sells all pieces of a captain. The result is the tokens gained; 0 is a refusal.</summary>
    public async Routine<int> SellCaptainParts(int id)
    {
        var a = await DoRequest<SellCaptainPartsA>(new SellCaptainPartsR { CaptainCfgId = id });
        if (a.CaptainPartsToken > 0) GameData.AllCaptains[id].Pices = 0;
        Me.CaptainPartsToken += a.CaptainPartsToken;
        return a.CaptainPartsToken;
    }

    /// <summary>Pieces for tokens.</summary>
    public async Routine<ExchangeCaptainPartsA.Types.Rlt> ExchangeCaptainParts(int id, int num)
    {
        var a = await DoRequest<ExchangeCaptainPartsA>(new ExchangeCaptainPartsR { CaptainCfgId = id, Num = num });
        if (a.Rlt == ExchangeCaptainPartsA.Types.Rlt.Success)
        {
            GameData.AllCaptains[id].Pices += num;
            Me.CaptainPartsToken = a.CurCaptainPartsToken;
        }
        return a.Rlt;
    }

    /// <param name="type">For gold: 1 one card, 2 five, 6 a free one. For gems: 3 one card, 4 five, 5 a free one.</param>
    public async Routine<RecruitCrewA> RecruitCrew(int type)
    {
        var a = await DoRequest<RecruitCrewA>(new RecruitCrewR { RecruitType = type });
        if (IsSilent(a))
        {
            // It doesn't tell who has come.
            await GetCrewInfo();
            return a;
        }
        if (a.Rlt == RecruitCrewA.Types.Rlt.Success)
        {
            Me.CrewGoldRecruitTimes += type switch { 1 or 6 => 1, 2 => 5, _ => 0 };
            Me.CrewGemRecruitTimes += type switch { 3 or 5 => 1, 4 => 5, _ => 0 };
        }
        foreach (var crew in a.Crews)
            if (!GameData.CrewList.TryAdd(crew.Id, crew)) GameData.CrewList[crew.Id].OwnNum++;
        Me.CrewFreeTime4Gem = GameData.TimeIn(a.CrewGemFreeRemainingTime);
        Me.CrewFreeTime4Gold = GameData.TimeIn(a.CrewGoldFreeRemainingTime);
        (Me.Gem, Me.Gold) = (a.Gem, a.Gold);
        return a;
    }

    public async Routine<RecruitCrewByTokenA.Types.Rlt> RecruitCrewByToken(int crewId)
    {
        var a = await DoRequest<RecruitCrewByTokenA>(new RecruitCrewByTokenR { CrewId = crewId });
        if (a.Rlt == RecruitCrewByTokenA.Types.Rlt.Success && !GameData.CrewList.TryAdd(crewId, new Crew { Id = crewId, OwnNum = 1 }))
            GameData.CrewList[crewId].OwnNum++;
        if (!IsSilent(a)) Me.CrewToken = a.CrewToken;
        return a.Rlt;
    }

    /// <param name="crewFormIndex">From 1; so it is everywhere here.</param>
    public async Routine<ChangeCrewFormNameA.Types.Rlt> ChangeCrewFormName(int crewFormIndex, string name)
    {
        var a = await DoRequest<ChangeCrewFormNameA>(new ChangeCrewFormNameR { CrewFormIndex = crewFormIndex, Name = name });
        if (a.Rlt == ChangeCrewFormNameA.Types.Rlt.Success) GameData.CrewFormList[crewFormIndex - 1].Name = name;
        return a.Rlt;
    }

    /// <param name="crewIndex">The place, from 1; 0 empties the whole formation.</param>
    /// <param name="oldCrewId">0 if the place is empty.</param>
    /// <param name="newCrewId">0 to leave it empty.</param>
    public async Routine<bool> ChangeCrewForm(int crewFormIndex, int crewIndex, int oldCrewId, int newCrewId)
    {
        var a = await DoRequest<ChangeCrewFormA>(new ChangeCrewFormR { CrewFormIndex = crewFormIndex, CrewIndex = crewIndex, OldCrewId = oldCrewId, NewCrewId = newCrewId });
        if (!a.Ok) return false;
        int[] places = GameData.GetCrewForm(crewFormIndex - 1);
        if (crewIndex == 0) Array.Clear(places);
        else places[crewIndex - 1] = newCrewId;
        GameData.CrewFormList[crewFormIndex - 1].FormStr = string.Join(',', places);
        return true;
    }

    public async Routine<bool> ChangeCrewForm4Ship(int shipId, int crewFormIndex)
    {
        var a = await DoRequest<ChangeCrewForm4ShipA>(new ChangeCrewForm4ShipR { ShipId = shipId, CrewFormIndex = crewFormIndex });
        if (a.Ok) GameData.AllShips[shipId].CrewFromIndex = crewFormIndex;
        return a.Ok;
    }

    public async Routine<DismissOneCrewA> DismissOneCrew(int crewId, int crewFormIndex, int crewIndex)
    {
        var a = await DoRequest<DismissOneCrewA>(new DismissOneCrewR { CrewId = crewId, CrewFormIndex = crewFormIndex, CrewIndex = crewIndex });
        if (a.Rlt == DismissOneCrewA.Types.Rlt.Success)
        {
            Dismiss(crewId, 1);
            Me.CrewToken += a.CrewToken;
        }
        foreach (var form in a.ChangedForms) GameData.CrewFormList[form.Index - 1].FormStr = form.FormStr;
        return a;
    }

    /// <param name="crewsList">Each with the number of its copies that shall go.</param>
    public async Routine<DismissAllCrewA> DismissAllCrew(List<Crew> crewsList)
    {
        var a = await DoRequest<DismissAllCrewA>(new DismissAllCrewR { Crews = { crewsList } });
        if (a.Rlt == DismissAllCrewA.Types.Rlt.Success)
        {
            foreach (var crew in crewsList) Dismiss(crew.Id, crew.OwnNum);
            Me.CrewToken += a.CrewToken;
        }
        return a;
    }

    /// <param name="index">The place, from 1.</param>
    public async Routine<OpenCrewPosByGemA.Types.Rlt> OpenCrewPosByGem(int index)
    {
        var a = await DoRequest<OpenCrewPosByGemA>(new OpenCrewPosByGemR { Index = index });
        if (a.Rlt is OpenCrewPosByGemA.Types.Rlt.Success or OpenCrewPosByGemA.Types.Rlt.ErrHasOpen)
            Me.CrewOpenState[(index - 1) / PositionsPerColour]++;
        if (!IsSilent(a)) Me.Gem = a.Gem;
        return a.Rlt;
    }

    static void TakeCaptain(Msg.Captain? captain, long gold)
    {
        if (captain == null) return;
        if (GameData.AllCaptains.TryGetValue(captain.CfgId, out var mine)) mine.MergeMsg(captain);
        Me.Gold = gold;
    }

    static void Dismiss(int crewId, int num)
    {
        if (GameData.CrewList.TryGetValue(crewId, out var crew) && (crew.OwnNum -= num) < 1) GameData.CrewList.Remove(crewId);
    }
}
