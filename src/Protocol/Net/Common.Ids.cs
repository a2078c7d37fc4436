namespace Korvane;

public static partial class Common
{
    const string Digits = "-ABCDEFGHIJKLMNOPQRSTUVWXYZ123456789abcdefghijklmnopqrstuvwxyz0";

    /// <summary>A player's id as people read it to each other.</summary>
    public static string ID2String(long id)
    {
        string text = "";
        do
        {
            text = Digits[(int)(id % Digits.Length)] + text;
            id /= Digits.Length;
        }
        while (id > 0);
        return text;
    }
}
