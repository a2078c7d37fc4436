namespace Korvane;

sealed partial class Account
{
    /// <summary>The day on which his calendar began, and the last on which he signed.</summary>
    public int SignStart { get; set; }

    public int SignedOn { get; set; }
}
