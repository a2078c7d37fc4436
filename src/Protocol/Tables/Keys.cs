// How the rows of each table are found, in the order in which the tables are loaded.
// A table that is missing here has no look-up.
#pragma warning disable CS8981 // the tables are spelt as the schema spells them
namespace Config;

partial class achievement : TableById<achievement.Types.Record>;
partial class active_match : TableById<active_match.Types.Record>;
partial class active_match_quest : TableById<active_match_quest.Types.Record>;

partial class kill_mode_rank : Table<int, kill_mode_rank.Types.Record>
{
    public Types.Record? GetRecordByRank(int rank) => GetRecord(rank);
}

partial class island : TableById<island.Types.Record>;
partial class adventure : TableById<adventure.Types.Record>;
partial class adventure_type : TableById<adventure_type.Types.Record>;
partial class aicfg : TableById<aicfg.Types.Record>;
partial class ai_other : TableById<ai_other.Types.Record>;
partial class husong_aicfg : TableById<husong_aicfg.Types.Record>;
partial class husong_ai_other : TableById<husong_ai_other.Types.Record>;
partial class star_aicfg : TableById<star_aicfg.Types.Record>;
partial class kill_aicfg : TableById<kill_aicfg.Types.Record>;
partial class arena : TableByLv<arena.Types.Record>;
partial class battle_pass_reward : TableById<battle_pass_reward.Types.Record>;
partial class battle_pass_config : TableById<battle_pass_config.Types.Record>;
partial class boss_config : TableById<boss_config.Types.Record>;
partial class boss_lv : TableByLv<boss_lv.Types.Record>;
partial class captains : TableById<captains.Types.Record>;
partial class captain_cost : TableByQuality<captain_cost.Types.Record>;
partial class checkin : TableById<checkin.Types.Record>;
partial class chest : TableById<chest.Types.Record>;
partial class donate : TableById<donate.Types.Record>;
partial class clan : TableById<clan.Types.Record>;
partial class contribution : TableById<contribution.Types.Record>;
partial class clan_shop : TableById<clan_shop.Types.Record>;
partial class clan_gift : TableById<clan_gift.Types.Record>;
partial class clan_lvup : TableByLv<clan_lvup.Types.Record>;

partial class country : Table<string, country.Types.Record>
{
    public Types.Record? GetRecordByAbbr(string abbr) => GetRecord(abbr);
}

partial class death_match_config : TableById<death_match_config.Types.Record>;

partial class death_match_item : Table<int, death_match_item.Types.Record>
{
    public Types.Record? GetRecordByTp(int tp) => GetRecord(tp);
}

partial class guide : TableById<guide.Types.Record>;
partial class languages_Arabic : LanguageTable<languages_Arabic.Types.Record>;
partial class languages_ChineseTraditional : LanguageTable<languages_ChineseTraditional.Types.Record>;
partial class languages_English : LanguageTable<languages_English.Types.Record>;
partial class languages_French : LanguageTable<languages_French.Types.Record>;
partial class languages_German : LanguageTable<languages_German.Types.Record>;
partial class languages_Italian : LanguageTable<languages_Italian.Types.Record>;
partial class languages_Japanese : LanguageTable<languages_Japanese.Types.Record>;
partial class languages_Korean : LanguageTable<languages_Korean.Types.Record>;
partial class languages_Portuguese : LanguageTable<languages_Portuguese.Types.Record>;
partial class languages_Russian : LanguageTable<languages_Russian.Types.Record>;
partial class languages_Spanish : LanguageTable<languages_Spanish.Types.Record>;
partial class languages_Thai : LanguageTable<languages_Thai.Types.Record>;
partial class languages_Turkish : LanguageTable<languages_Turkish.Types.Record>;
partial class league_level : TableById<league_level.Types.Record>;
partial class loot_box : TableById<loot_box.Types.Record>;
partial class matching : TableById<matching.Types.Record>;
partial class expect_score : TableById<expect_score.Types.Record>;
partial class matching_time : TableById<matching_time.Types.Record>;
partial class on_hook : TableById<on_hook.Types.Record>;
partial class on_hook_config : TableById<on_hook_config.Types.Record>;
partial class octopus : TableById<octopus.Types.Record>;
partial class onsale : TableById<onsale.Types.Record>;
partial class onsale_shop : TableById<onsale_shop.Types.Record>;
partial class other : TableById<other.Types.Record>;
partial class game_config : TableById<game_config.Types.Record>;
partial class unlock_sys : TableById<unlock_sys.Types.Record>;
partial class mode3_config : TableById<mode3_config.Types.Record>;
partial class mode5_config : TableById<mode5_config.Types.Record>;
partial class player_action : TableById<player_action.Types.Record>;
partial class team_battle_config : TableById<team_battle_config.Types.Record>;
partial class battle_item : TableById<battle_item.Types.Record>;
partial class player_init : TableById<player_init.Types.Record>;
partial class player_lv : TableByLv<player_lv.Types.Record>;
partial class rename_cost : TableById<rename_cost.Types.Record>;
partial class pve : TableById<pve.Types.Record>;
partial class pve_reward : TableById<pve_reward.Types.Record>;
partial class pve_f_mode_rank : TableById<pve_f_mode_rank.Types.Record>;
partial class pve_config : TableById<pve_config.Types.Record>;
partial class pve_buff : TableById<pve_buff.Types.Record>;
partial class pve_fm_map_info : TableById<pve_fm_map_info.Types.Record>;
partial class quest : TableById<quest.Types.Record>;
partial class new_quest : TableById<new_quest.Types.Record>;
partial class quest_award : TableById<quest_award.Types.Record>;
partial class sailor : TableById<sailor.Types.Record>;
partial class sailor_config : TableById<sailor_config.Types.Record>;

partial class sailor_unlock : Table<int, sailor_unlock.Types.Record>
{
    public Types.Record? GetRecordByUnlockNum(int unlockNum) => GetRecord(unlockNum);
}

partial class ships : TableById<ships.Types.Record>;
partial class ship_cost : TableByQuality<ship_cost.Types.Record>;
partial class ship_skill : TableById<ship_skill.Types.Record>;
partial class ship_exp_package : TableById<ship_exp_package.Types.Record>;
partial class attr_config : TableById<attr_config.Types.Record>;
partial class ships_exp : TableByLv<ships_exp.Types.Record>;
partial class yoke_skill : TableById<yoke_skill.Types.Record>;
partial class ships_level_range : TableById<ships_level_range.Types.Record>;
partial class chest_shop : TableById<chest_shop.Types.Record>;
partial class moudle_shop : TableById<moudle_shop.Types.Record>;
partial class exchange_shop : TableById<exchange_shop.Types.Record>;

partial class chest_promotion : Table<int, chest_promotion.Types.Record>
{
    public Types.Record? GetRecordByChestId(int chestId) => GetRecord(chestId);
}

partial class parts_promotion : TableByQuality<parts_promotion.Types.Record>;
partial class rmb_promotion : TableById<rmb_promotion.Types.Record>;
partial class iaps_shop : TableById<iaps_shop.Types.Record>;
partial class free_awards : TableById<free_awards.Types.Record>;
partial class subscribe : TableById<subscribe.Types.Record>;
partial class popup_window : TableById<popup_window.Types.Record>;
partial class promotion_rate : TableById<promotion_rate.Types.Record>;
partial class daily_parts : TableById<daily_parts.Types.Record>;
partial class season_shop : TableById<season_shop.Types.Record>;

partial class sign : Table<int, sign.Types.Record>
{
    public Types.Record? GetRecordByTypeId(int typeId) => GetRecord(typeId);
}

partial class new_sign : TableById<new_sign.Types.Record>;
partial class time_limit_sign : TableById<time_limit_sign.Types.Record>;
partial class top_up : TableById<top_up.Types.Record>;
partial class sp_active : TableById<sp_active.Types.Record>;
partial class new_player_score : TableById<new_player_score.Types.Record>;
partial class give_skin_token_active : TableById<give_skin_token_active.Types.Record>;
partial class customize_pack : TableById<customize_pack.Types.Record>;
partial class ship_skin : TableById<ship_skin.Types.Record>;
partial class coating : TableById<coating.Types.Record>;

partial class staff : Table<string, staff.Types.Record>
{
    public Types.Record? GetRecordByKey(string key) => GetRecord(key);
}

partial class system_mail : TableById<system_mail.Types.Record>;
partial class winrate : TableById<winrate.Types.Record>;
