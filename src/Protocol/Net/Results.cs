namespace Korvane;

public static class Results
{
    /// <summary>A server's result as screens show it, such as ErrNotExist.</summary>
    public static string Shown(this Enum result) => result.ToString().Replace("_", "");
}
