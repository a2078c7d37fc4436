namespace Korvane;

/// <summary>Mines and blessings are the server's word.</summary>
public partial class PVPMgr
{
    const float GlowTime = 1.5f;

    /// <summary>By the server's names for them.</summary>
    public Dictionary<int, SkillMine> Mines { get; } = [];

    void HearSkills(MsgHandlers server)
    {
        While<Msg.PutMine>(server, OnPutMine);
        While<Msg.MineBomb>(server, news =>
        {
            if (Mines.Remove(news.MineId, out var mine)) mine.Bomb();
        });
        While<Msg.SyncSkillBlessing>(server, OnSyncSkillBlessing);
        While<Msg.SyncNovaTreatment>(server, news => Ships.GetValueOrDefault(news.Target)?.JustShowTreatmentFx(GlowTime));
    }

    void OnPutMine(Msg.PutMine news)
    {
        if (!Ships.TryGetValue(news.PlayerId, out var owner) || Mines.ContainsKey(news.MineId)) return;
        var mine = SkillModels.Mine(owner, news.MineId, Delay(news.SendTime), news.Dur);
        Mines.Add(news.MineId, mine.Get<SkillMine>());
        SkillModels.Place(mine, new(news.X, 0, news.Z));
    }

    /// <summary>Who points at an enemy blesses himself.</summary>
    void OnSyncSkillBlessing(Msg.SyncSkillBlessing news)
    {
        var sender = Ships[news.Sender];
        var blessed = Ships.TryGetValue(news.Target, out var target) && target.Info.TeamID == sender.Info.TeamID ? target : sender;
        blessed.BeBlessing(sender.CapRd!.Sp1[sender.Info.CaptainLv]);
    }
}
