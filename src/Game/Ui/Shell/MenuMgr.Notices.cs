using Msg;

namespace Korvane;

/// <summary>News that slides in at the top, one after another.</summary>
public sealed partial class MenuMgr
{
    /// <summary>Colours of a ship's name on the banner, by quality less one.</summary>
    static readonly string[] _qualityTags = ["<color=#2D4257FF>", "<color=#036499FF>", "<color=#6C148EFF>", "<color=#984700FF>"];

    /// <summary>Waiting to be shown.</summary>
    public List<MyNotice> Notices { get; } = [];

    public void Announce(MyNotice notice)
    {
        Notices.Add(notice);
        ShowNewNotice();
    }

    /// <summary>Shows the next one, unless a banner is still there. It calls this again at its end.</summary>
    public void ShowNewNotice()
    {
        if (Notices.Count == 0 || NoticeMgr.Ins != null) return;
        var notice = Notices[0];
        Notices.RemoveAt(0);
        if (TextOf(notice) is var (key, values)) Show<NoticeMgr>().Init(key, values);
        else ShowNewNotice();
    }

    /// <summary>The notices of the server, if there are any.</summary>
    public void CheckShowNotifyDialog()
    {
        if (GameData.NoticeList.Count > 0) NotifyDialogMgr.Create(DialogPanel, null);
    }

    static (string Key, string[] Values)? TextOf(MyNotice notice) => notice.MsgType switch
    {
        NoticeType.NtEmail => ("[[new_mail_notice]]", []),
        NoticeType.NtChangeJob => ("[[job_change_notice]]", [LanguagesTool.GetString("guild_job" + notice.Msg)]),
        NoticeType.NtClanExpel => ("[[fired_notice]]", []),
        NoticeType.NtBeDonated => ("[[donated_notice]]", DonationValues(notice.Msg.Split(','))),
        NoticeType.NtNewBattleRoom => ("[[guild_battle_notice]]", [notice.Msg.Plain()]),
        NoticeType.NtWage => ("[[send_clan_wage_notice]]", [notice.Msg]),
        NoticeType.NtClanLvUp => ("[[clan_lvup_notice]]", [notice.Msg]),
        NoticeType.NtClanPack => ("[[clan_pack_notice]]", [notice.Msg.Plain()]),
        _ => null,
    };

    /// <param name="parts">Ship, module, who gave it.</param>
    static string[] DonationValues(string[] parts)
    {
        var ship = Config.ships.Of(int.Parse(parts[0]));
        string module = parts[1] switch
        {
            "1" => "[[armor]]",
            "2" => "[[cannon]]",
            "3" => GameData.GetSubStrByType(ship.SubWeapon),
            "4" => "[[ram]]",
            _ => "",
        };
        return [parts[2].Plain(), _qualityTags[ship.Quality - 1], LanguagesTool.Resolve(ship.Name), LanguagesTool.Resolve(module)];
    }
}
