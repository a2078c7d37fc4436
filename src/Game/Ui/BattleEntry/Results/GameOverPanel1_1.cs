namespace Korvane;

/// <summary>First page after a battle of everyone against everyone: no teams, only places.</summary>
public sealed class GameOverPanel1_1 : RecordsPage
{
    const float Step = 165;

    public override void GameOver(Msg.GameOver mgo)
    {
        var ranking = mgo.Records.Where(record => BattleInfo.Ins.PlayerMap.ContainsKey(record.PlayerID)).OrderBy(record => (int)record.Score).ToList();
        int half = (ranking.Count + 1) / 2;
        foreach (var (i, record) in ranking.Index())
        {
            int side = i < half ? -1 : 1;
            var row = Add<BattleRecordUI2>(RecordRows.OfPlace(side), side, i % half, Step);
            row.ShowPlayer(BattleInfo.Ins.PlayerMap[record.PlayerID], mgo.RoomId, mayMakeFriends: true);
            row.ShowRecord(record);
        }
        Run(Open());
    }
}
