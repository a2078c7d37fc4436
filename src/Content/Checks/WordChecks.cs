using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Content;

/// <summary>What players read of a row: the keys that it names, and those that carry its number.</summary>
sealed class WordChecks(Book book) : Check(book)
{
    const int BattleTask = 4, Gem = 5, FirstPromotedChest = 12;

    public override void Run()
    {
        foreach (var row in Book.Tables.Where(file => !file.Name.StartsWith("languages_")).SelectMany(file => file.Records.Cast<IMessage>()))
            foreach (var field in row.Descriptor.Fields.InDeclarationOrder())
                if (field is { FieldType: FieldType.String, IsRepeated: false }) HasText(row, field.Name, (string)field.Accessor.GetValue(row));

        foreach (var mail in Get<system_mail>().Records)
        {
            HasText(mail, "title_key", $"[[{mail.TitleKey}]]");
            HasText(mail, "content_key", $"[[{mail.ContentKey}]]");
        }
        foreach (var task in Get<new_quest>().Records)
        {
            HasText(task, "id", $"[[daily_quest_name{task.Id}]]");
            if (task.Type != BattleTask) HasText(task, "id", $"[[daily_quest_content{task.Id}]]");
        }
        foreach (var coating in Get<coating>().Records) HasText(coating, "id", $"[[coating_name{coating.Id}]]");
        foreach (var item in Get<battle_item>().Records.Where(item => item.Id != Gem)) HasText(item, "id", $"[[battle_item{item.Id}_des]]");
        foreach (var gems in Get<iaps_shop>().Records.Where(product => product.IapType == Goods.Gems)) HasText(gems, "id", $"[[shop_diamond{gems.Id}]]");
        foreach (var gold in Get<exchange_shop>().Records) HasText(gold, "id", $"[[shop_gold{gold.Id}]]");
        foreach (var offer in Get<chest_promotion>().Records) HasText(offer, "chest_id", $"[[promotion_chest{offer.ChestId - FirstPromotedChest}]]");
        foreach (var task in Get<active_match_quest>().Records) HasText(task, "id", $"[[active_match_quest{task.Id}]]");
        var rules = Get<game_config>().GetRecord(1)!;
        for (int reason = 1; reason <= rules.ChatReportNum; reason++) HasText(rules, "chat_report_num", $"[[chat_report_content{reason}]]");
    }
}
