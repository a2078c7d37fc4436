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

    public async Routine ChangeMyCaptain(int captainId) => await DoRequest<ChangeCaptainA>(new ChangeCaptainR { CaptainId = captainId }, a =>
    {
        if (a.Ok) Me.NowCaptain = captainId;
    });

    public async Routine<bool> ChangeCaptain4Ship(int shipId, int captainId) =>
        (await DoRequest<ChangeCaptain4ShipA>(new ChangeCaptain4ShipR { ShipId = shipId, CaptainCfgId = captainId }, a =>
        {
            if (!a.Ok) return;
            GameData.AllShips[shipId].CaptainId = captainId;
            if (Me.NowShip == shipId) Me.NowCaptain = captainId;
        })).Ok;

    public async Routine<HireCaptainA.Types.Rlt> HireCaptain(int captainId) =>
        (await DoRequest<HireCaptainA>(new HireCaptainR { CaptainCfgId = captainId }, a => TakeCaptain(a.Captain, a.Gold))).Rlt;

    public async Routine<UpgradeCaptainA.Types.Rlt> UpgradeCaptain(int captainId) =>
        (await DoRequest<UpgradeCaptainA>(new UpgradeCaptainR { CaptainCfgId = captainId }, a => TakeCaptain(a.Captain, a.Gold))).Rlt;

    /// <summary>Sells all pieces of a captain. The result is the tokens gained; 0 is a refusal.</summary>
    public async Routine<int> SellCaptainParts(int id) => (await DoRequest<SellCaptainPartsA>(new SellCaptainPartsR { CaptainCfgId = id }, a =>
    {
        if (a.CaptainPartsToken > 0) GameData.AllCaptains[id].Pices = 0;
        Me.CaptainPartsToken += a.CaptainPartsToken;
    })).CaptainPartsToken;

    /// <summary>Pieces for tokens.</summary>
    public async Routine<ExchangeCaptainPartsA.Types.Rlt> ExchangeCaptainParts(int id, int num) =>
        (await DoRequest<ExchangeCaptainPartsA>(new ExchangeCaptainPartsR { CaptainCfgId = id, Num = num }, a =>
        {
            if (a.Rlt != ExchangeCaptainPartsA.Types.Rlt.Success) return;
            GameData.AllCaptains[id].Pices += num;
            Me.CaptainPartsToken = a.CurCaptainPartsToken;
        })).Rlt;

    public async Routine<RecruitCrewA> RecruitCrew(RecruitKind kind) =>
        await DoRequest<RecruitCrewA>(new RecruitCrewR { RecruitType = (int)kind }, a => TakeRecruits(kind, a));

    public async Routine<RecruitCrewByTokenA.Types.Rlt> RecruitCrewByToken(int crewId) =>
        (await DoRequest<RecruitCrewByTokenA>(new RecruitCrewByTokenR { CrewId = crewId }, a =>
        {
            if (a.Rlt == RecruitCrewByTokenA.Types.Rlt.Success) Enlist(new Crew { Id = crewId, OwnNum = 1 });
            if (!IsSilent(a)) Me.CrewToken = a.CrewToken;
        })).Rlt;

    /// <param name="crewFormIndex">From 1; so it is everywhere here.</param>
    public async Routine<ChangeCrewFormNameA.Types.Rlt> ChangeCrewFormName(int crewFormIndex, string name) =>
        (await DoRequest<ChangeCrewFormNameA>(new ChangeCrewFormNameR { CrewFormIndex = crewFormIndex, Name = name }, a =>
        {
            if (a.Rlt == ChangeCrewFormNameA.Types.Rlt.Success) GameData.CrewFormList[crewFormIndex - 1].Name = name;
        })).Rlt;

    /// <param name="crewIndex">The place, from 1; 0 empties the whole formation.</param>
    /// <param name="oldCrewId">0 if the place is empty.</param>
    /// <param name="newCrewId">0 to leave it empty.</param>
    public async Routine<bool> ChangeCrewForm(int crewFormIndex, int crewIndex, int oldCrewId, int newCrewId) =>
        (await DoRequest<ChangeCrewFormA>(new ChangeCrewFormR { CrewFormIndex = crewFormIndex, CrewIndex = crewIndex, OldCrewId = oldCrewId, NewCrewId = newCrewId }, a =>
        {
            if (!a.Ok) return;
            int[] places = GameData.GetCrewForm(crewFormIndex - 1);
            if (crewIndex == 0) Array.Clear(places);
            else places[crewIndex - 1] = newCrewId;
            GameData.CrewFormList[crewFormIndex - 1].FormStr = string.Join(',', places);
        })).Ok;

    public async Routine<bool> ChangeCrewForm4Ship(int shipId, int crewFormIndex) =>
        (await DoRequest<ChangeCrewForm4ShipA>(new ChangeCrewForm4ShipR { ShipId = shipId, CrewFormIndex = crewFormIndex }, a =>
        {
            if (a.Ok) GameData.AllShips[shipId].CrewFromIndex = crewFormIndex;
        })).Ok;

    public async Routine<DismissOneCrewA> DismissOneCrew(int crewId, int crewFormIndex, int crewIndex) =>
        await DoRequest<DismissOneCrewA>(new DismissOneCrewR { CrewId = crewId, CrewFormIndex = crewFormIndex, CrewIndex = crewIndex }, a =>
        {
            if (a.Rlt == DismissOneCrewA.Types.Rlt.Success)
            {
                Dismiss(crewId, 1);
                Me.CrewToken += a.CrewToken;
            }
            foreach (var form in a.ChangedForms) GameData.CrewFormList[form.Index - 1].FormStr = form.FormStr;
        });

    /// <param name="crewsList">Each with the number of its copies that shall go.</param>
    public async Routine<DismissAllCrewA> DismissAllCrew(List<Crew> crewsList) => await DoRequest<DismissAllCrewA>(new DismissAllCrewR { Crews = { crewsList } }, a =>
    {
        if (a.Rlt != DismissAllCrewA.Types.Rlt.Success) return;
        foreach (var crew in crewsList) Dismiss(crew.Id, crew.OwnNum);
        Me.CrewToken += a.CrewToken;
    });

    /// <param name="index">The place, from 1.</param>
    public async Routine<OpenCrewPosByGemA.Types.Rlt> OpenCrewPosByGem(int index) => (await DoRequest<OpenCrewPosByGemA>(new OpenCrewPosByGemR { Index = index }, a =>
    {
        if (a.Rlt == OpenCrewPosByGemA.Types.Rlt.Success) Me.CrewOpenState[(index - 1) / PositionsPerColour]++;
        if (!IsSilent(a)) Me.Gem = a.Gem;
    })).Rlt;

    static void TakeRecruits(RecruitKind kind, RecruitCrewA a)
    {
        if (IsSilent(a)) return;
        if (a.Rlt == RecruitCrewA.Types.Rlt.Success)
        {
            if (kind.IsForGold) Me.CrewGoldRecruitTimes += kind.Count;
            else Me.CrewGemRecruitTimes += kind.Count;
        }
        foreach (var crew in a.Crews) Enlist(crew);
        Me.CrewFreeTime4Gem = GameData.TimeIn(a.CrewGemFreeRemainingTime);
        Me.CrewFreeTime4Gold = GameData.TimeIn(a.CrewGoldFreeRemainingTime);
        (Me.Gem, Me.Gold) = (a.Gem, a.Gold);
    }

    static void TakeCaptain(Msg.Captain? captain, long gold)
    {
        if (captain == null) return;
        if (GameData.AllCaptains.TryGetValue(captain.CfgId, out var mine)) mine.MergeMsg(captain);
        Me.Gold = gold;
    }

    static void Enlist(Crew crew)
    {
        if (!GameData.CrewList.TryAdd(crew.Id, crew)) GameData.CrewList[crew.Id].OwnNum++;
        GameData.UpdateTaskProgress(DailyTasks.Recruit);
    }

    static void Dismiss(int crewId, int num)
    {
        if (GameData.CrewList.TryGetValue(crewId, out var crew) && (crew.OwnNum -= num) < 1) GameData.CrewList.Remove(crewId);
    }
}
