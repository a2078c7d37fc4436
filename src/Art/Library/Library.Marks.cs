namespace Art;

/// <summary>What lies on the water to tell where something will go.</summary>
partial class Library
{
    static IEnumerable<KeyValuePair<string, Recipe>> Marks()
    {
        yield return Entry("Marks/Course", () => Course(radius: null));
        yield return Entry("Marks/CourseStarboard", () => Course(30));
        yield return Entry("Marks/CoursePort", () => Course(-30));
        yield return Entry("Marks/Torpedo", () => Torpedo(Palette.Own));
        yield return Entry("Marks/TorpedoShut", () => Torpedo(Palette.Warn));
    }

    static Model Course(float? radius) =>
        new CourseDarts(radius is { } turn ? CourseDarts.Turn(turn, 26, 3) : [new(0, 32), new(0, 45), new(0, 58)], 9, 3, Palette.Foam).Make();

    static Model Torpedo(Color colour) => new CourseDarts([new(0, 92), new(0, 93)], 116, 3.2f, colour).Make();
}
