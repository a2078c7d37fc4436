namespace Art;

public sealed class IconsSecond() : IconSheet(1,
    "gold-pile-5", "main-gun", "captain-skill-13", "captain-skill-12", "bond-skill-13", "bond-skill-8", "league-6", "captains", "face-1", "trophy");
