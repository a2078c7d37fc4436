namespace Art;

/// <summary>Signs for the quick phrases of battle chat.</summary>
static class MessageIcons
{
    public static readonly Dictionary<string, Action<Pen>> All = new Dictionary<string, Action<Pen>>
    {
        ["message-attack"] = SignalIcons.All["lock-on"],
        ["message-defend"] = SignalIcons.Armour,
        ["message-follow"] = SignIcons.Flag,
        ["message-help"] = SignalIcons.All["respawn"],
        ["message-retreat"] = pen => pen.Solid(SignIcons.Return, Tints.Orange),
        ["message-thanks"] = pen => pen.Solid(IconParts.Heart, Tints.Red),
        ["message-well-done"] = SignIcons.All["star"],
        ["message-danger"] = IconParts.Skull,
    }.ToDictionary(m => m.Key, m => (Action<Pen>)(pen => pen.Place(IconParts.Bubble).Place(m.Value, 0, -7, 0.54f)));
}
