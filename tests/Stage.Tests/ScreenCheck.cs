namespace Korvane.Tests;

/// <summary>Finds what a player would stumble over on the screen as it stands: texts that find no room, titles that run into a button, buttons that lie on each other, and some that no list brings into view.</summary>
static class ScreenCheck
{
    /// <summary>So many of the nine points of a button that are tried may belong to another one.</summary>
    const int Tolerated = 1;

    public static IEnumerable<string> FindFaults(World world) =>
        [.. world.Root.All<Text>().Where(IsCut).Select(text => $"\"{text.Content}\" has no room at {text.Node}"), .. FindCovered(world), .. FindLost(world), .. FindLongTitles(world)];

    static bool IsCut(Text text) => text is { Enabled: true, Node.IsShown: true, Alpha: > 0, Content.Length: > 0 } && !text.Layout.Fits;

    static IEnumerable<string> FindCovered(World world)
    {
        foreach (var button in world.Root.All<Button>())
        {
            if (button is not { Enabled: true, Node.IsShown: true } || IsClosed(button.Node)) continue;
            var hits = Points(button.Node).Where(point => !IsCutOff(button.Node, point)).Select(point => world.Input.Pick(point)).ToList();
            // Behind a dialog nothing can be pressed at all.
            if (hits.Exists(hit => hit?.FindAbove<Button>() == null) && !hits.Exists(hit => IsPartOf(hit, button.Node))) continue;
            var others = hits.Select(hit => hit?.FindAbove<Button>()).OfType<Button>().Where(other => !IsPartOf(other.Node, button.Node) && !IsPartOf(button.Node, other.Node) && !IsDialogBefore(other, button));
            if (others.GroupBy(other => other).FirstOrDefault(other => other.Count() > Tolerated) is { } cover) yield return $"{cover.Key.Node} covers {button.Node}";
        }
    }

    static IEnumerable<string> FindLost(World world) =>
        from list in world.Root.All<ScrollView>()
        where list.Node.IsShown
        from button in list.Node.All<Button>()
        where button.Node.IsShown && Beyond(list, list.Node.ToLocal(button.Node.Middle)) > list.MaxOffset - list.Offset + 1
        select $"{button.Node} can't be scrolled to";

    /// <summary>Titles that begin beside a button and end on it.</summary>
    static IEnumerable<string> FindLongTitles(World world) =>
        from text in world.Root.All<Text>()
        where text is { Enabled: true, Node.IsShown: true, Align: Align.Left } && text.Style == Lettering.Heading && !IsClosed(text.Node)
        let cover = ButtonAt(text, text.Layout.Size.X)
        where cover != null && cover != ButtonAt(text, 0) && cover.Node.FindAbove<BaseDialog>() == text.Node.FindAbove<BaseDialog>()
        select $"\"{text.Content}\" runs into {cover.Node}";

    static Button? ButtonAt(Text text, float x)
    {
        var point = text.Node.ToWorld(new Vector3(new Vector2(x, text.Node.Height / 2) - text.Node.Place.Pivot * text.Node.Size, 0));
        return text.Node.World!.Input.Pick(new(point.X, point.Y))?.FindAbove<Button>();
    }

    /// <summary>How far behind the end of what a list shows.</summary>
    static float Beyond(ScrollView list, Vector3 point)
    {
        var (pivot, size) = (list.Node.Place.Pivot, list.Node.Size);
        return list.Sideways ? point.X - (1 - pivot.X) * size.X : -pivot.Y * size.Y - point.Y;
    }

    static bool IsClosed(Node? node) => node != null && (node.Find<Group>() is { TakesTouches: false } or { IsCovered: true } || IsClosed(node.Parent));

    /// <summary>By a list, which shows only a part of what it holds.</summary>
    static bool IsCutOff(Node? node, Vector2 point) => node != null && ((node.Find<Clip>() is { Enabled: true } && !node.Holds(node.ToLocal(new Vector3(point, 0)))) || IsCutOff(node.Parent, point));

    /// <summary>Dialogs and the left menu are there to cover what lies behind them.</summary>
    static bool IsDialogBefore(Button cover, Button button) => DialogOf(cover) is { } dialog && dialog != DialogOf(button);

    static Component? DialogOf(Button button) => button.Node.FindAbove<BaseDialog>() ?? (Component?)button.Node.FindAbove<LeftMenuMgr>();

    static IEnumerable<Vector2> Points(Node node)
    {
        for (int i = 0; i < 9; i++)
        {
            var share = new Vector2(0.15f + i % 3 * 0.35f, 0.15f + i / 3 * 0.35f);
            var point = node.ToWorld(new Vector3((share - node.Place.Pivot) * node.Size, 0));
            yield return new(point.X, point.Y);
        }
    }

    static bool IsPartOf(Node? node, Node whole) => node != null && (node == whole || IsPartOf(node.Parent, whole));
}
