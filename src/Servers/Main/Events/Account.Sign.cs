namespace Korvane;

sealed partial class Account
{
    /// <summary>The day on which his calendar began, and the last on which he signed.</summary>
    public int SignStart { get; set; }

    public int SignedOn { get; set; }

    /// <summary>How many missed days he has bought, and the day on which he last did.</summary>
    public int Remedies { get; set; }

    public int RemediedOn { get; set; }
}
