namespace Korvane;

/// <summary>Everybody's records in two columns.</summary>
public abstract class RecordsPage : ResultPage
{
    const float Between = 0.06f, Lean = 5;

    readonly List<(RecordRow Row, int Side, int Line)> _rows = [];

    /// <summary>Darkens the sea behind the lists.</summary>
    public required Image Bg { get; init; }

    public required Node Records { get; init; }

    /// <summary>Asks whom to report.</summary>
    public required Node ProsecutionBtn { get; init; }

    /// <summary>Shows the report button of every row.</summary>
    public void Prosecution()
    {
        if (IsUIAnimationing) return;
        SoundMgr.Play("ButtonOn");
        foreach (var (row, _, _) in _rows) row.ShowReport();
        ProsecutionBtn.Active = false;
    }

    /// <param name="side">-1 is the left column, 1 the right one.</param>
    /// <param name="line">From 0.</param>
    protected T Add<T>(Node row, int side, int line, float step) where T : RecordRow
    {
        Records.Add(row);
        row.Anchored += new Vector2(-side * Lean * line, -step * line);
        var record = row.Get<T>();
        _rows.Add((record, side, line));
        return record;
    }

    protected async Routine Open()
    {
        IsUIAnimationing = true;
        float shade = Bg.Alpha;
        Bg.Alpha = 0;
        _ = Bg.FadeTo(shade, 0.33f).Eased(Ease.Linear);
        await Wait.All([.. _rows.Select(row => row.Row.Appear(row.Side, row.Line * Between))]);
        IsUIAnimationing = false;
    }
}
