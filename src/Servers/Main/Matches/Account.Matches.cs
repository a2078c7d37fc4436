using Msg;

namespace Korvane;

sealed partial class Account
{
    /// <summary>The result of his last battle until his client has shown it.</summary>
    public CheckGameOverA? Result { get; set; }

    /// <summary>Those of earlier battles, the latest last. He has gone on to the next one before they were over.</summary>
    public List<CheckGameOverA> FormerResults { get; set; } = [];

    /// <summary>The modes that he has been told about.</summary>
    public HashSet<int> KnownModes { get; set; } = [];

    public int GemDay { get; set; }

    /// <summary>Gems that he has fished out of the water today.</summary>
    public int GemPicks { get; set; }

    public void AddResult(CheckGameOverA result)
    {
        FormerResults = [.. FormerResults.Append(Result).Append(result).OfType<CheckGameOverA>().OrderBy(other => other.Mgo.RoomId)];
        DropResult();
    }

    /// <summary>He has seen it, or nobody needs it. The one before is next.</summary>
    public void DropResult()
    {
        Result = FormerResults.LastOrDefault();
        if (Result != null) FormerResults.RemoveAt(FormerResults.Count - 1);
    }
}
