namespace Art;

public sealed class IconsFirst() : IconSheet(0);
