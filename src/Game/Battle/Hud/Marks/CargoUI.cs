using static Engine.Place;

namespace Korvane;

/// <summary>Beside a ship's name: how many stars or flags are on board, if any.</summary>
public sealed class CargoUI : Component
{
    Number _count;

    public required long PlayerId { get; init; }
    public required Node Sign { get; init; }
    public required Text Count { get; init; }

    public static Node Build(string icon, long playerId)
    {
        var count = new Text(Lettering.Heading.At(30));
        var sign = new Node("Sign", Fill) { new Image(icon), new Node("Text", Fill) { count } };
        return new Node("Cargo", Fill) { new CargoUI { PlayerId = playerId, Sign = sign, Count = count }, sign };
    }

    protected override void OnFrame()
    {
        int count = BattleInfo.Ins.Carried.GetValueOrDefault(PlayerId);
        if (Sign.Active != count > 0) Sign.Active = count > 0;
        if (count > 0) _count.Write(Count, count);
    }
}
