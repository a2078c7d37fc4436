namespace Korvane;

/// <summary>One player of a free for all.</summary>
public sealed class BattleRecordUI2 : RecordRow
{
    /// <summary>For the first three places.</summary>
    static readonly Color[] _medals = [Palette.Gold, Palette.Quality[0].Lighter(0.55f), Palette.WoodLight.Lighter(0.1f)];

    public required Text RankText { get; init; }
    public required Text KillNum { get; init; }
    public required Text DamageNum { get; init; }

    public void ShowRecord(Msg.BattleRecord record)
    {
        int place = (int)record.Score;
        RankText.Content = $"{place}";
        if (place is >= 1 and <= 3) RankText.Color = _medals[place - 1];
        KillNum.Content = $"{record.Kills}";
        DamageNum.Content = BattleFigures.Thousands(record.Dps);
        if (IsOwn) BG.Sprite = "Skin/ResultOwnBest";
    }
}
