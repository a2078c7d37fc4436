using Google.Protobuf;

namespace Content;

/// <summary>Which rows must be there, and how they are numbered.</summary>
sealed class RowChecks(Book book) : Check(book)
{
    static readonly string[] _oneRow =
    [
        "game_config", "unlock_sys", "attr_config", "rename_cost", "on_hook", "on_hook_config", "other", "popup_window", "subscribe", "donate", "clan",
        "team_battle_config", "ai_other", "husong_ai_other", "mode5_config", "sailor_config", "pve_config", "boss_config", "battle_pass_config",
    ];

    /// <summary>Tables that are read by position and by number at once; 0 for any number of rows.</summary>
    static readonly Dictionary<string, int> _numbered = new()
    {
        ["ships"] = 15, ["captains"] = 16, ["ship_skill"] = 14, ["yoke_skill"] = 15, ["island"] = 10, ["pve_reward"] = 10, ["pve_buff"] = 19,
        ["mode3_config"] = 3, ["quest_award"] = 7, ["achievement"] = 7, ["new_sign"] = 8, ["time_limit_sign"] = 7, ["customize_pack"] = 3,
        ["sailor_unlock"] = 30, ["ship_cost"] = 4, ["captain_cost"] = 4, ["daily_parts"] = 4, ["parts_promotion"] = 4, ["ship_exp_package"] = 3,
        ["ships_exp"] = 0, ["arena"] = 0, ["player_lv"] = 0, ["boss_lv"] = 0, ["clan_lvup"] = 0, ["contribution"] = 0, ["battle_item"] = 0,
        ["coating"] = 0, ["adventure"] = 0, ["season_shop"] = 0, ["top_up"] = 0, ["sp_active"] = 0, ["new_player_score"] = 0, ["clan_gift"] = 0,
        ["pve_f_mode_rank"] = 0, ["exchange_shop"] = 0, ["on_hook"] = 0, ["clan_shop"] = 0,
    };

    public override void Run()
    {
        foreach (var file in Book.Tables)
        {
            var keys = file.Records.Cast<IMessage>().Select(row => row.Descriptor.FindFieldByNumber(1).Accessor.GetValue(row)).ToList();
            Expect(!_oneRow.Contains(file.Name) || keys.Contains(1), file.Table, "", "row 1 is missing");
            if (!_numbered.TryGetValue(file.Name, out int count)) continue;
            Expect(keys.Cast<int>().SequenceEqual(Enumerable.Range(1, keys.Count)), file.Table, "", "rows must be numbered 1, 2, 3 … in order");
            Expect(count == 0 ? keys.Count > 0 : keys.Count == count, file.Table, "", $"needs {(count == 0 ? "some" : count)} rows, has {keys.Count}");
        }
    }
}
