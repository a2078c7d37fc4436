using System.Collections;
using System.Text.RegularExpressions;
using Google.Protobuf;

namespace Content;

/// <summary>Some of the rules that the tables must keep, because the game reads them without looking twice.</summary>
abstract partial class Check(Book book)
{
    public abstract void Run();

    /// <summary>How many leagues there are. Lists by league are read at the league's own number.</summary>
    protected int Leagues => Get<arena>().Records.Count;

    protected Book Book => book;

    protected T Get<T>() where T : IMessage => book.Get<T>();

    /// <summary>Where is a row or a whole table.</summary>
    protected void Expect(bool holds, IMessage where, string field, string rule)
    {
        if (!holds) book.Fault(where, field, rule);
    }

    protected void Refers(IMessage where, string field, object key, ITable table) =>
        Expect(table.Find(key) != null, where, field, $"{key} is no row of {((IMessage)table).Descriptor.Name}");

    protected void HasText(IMessage where, string field, string text)
    {
        foreach (Match key in Keys().Matches(text)) Expect(book.HasText(key.Groups[1].Value), where, field, $"the text {key.Groups[1].Value} is missing");
    }

    protected void ByLeague(IMessage row, params string[] fields)
    {
        foreach (string field in fields) Expect(List(row, field).Count > Leagues, row, field, $"needs an entry for each league, 0 to {Leagues}");
    }

    protected void Above0(IMessage row, params string[] fields)
    {
        foreach (string field in fields) Expect(Number(row, field) > 0, row, field, "must be above 0");
    }

    protected void OneOf(IMessage row, string field, params int[] known) =>
        Expect(known.Contains((int)Number(row, field)), row, field, $"is one of {string.Join(", ", known)}");

    protected void Rises<T>(IMessage where, string field, IEnumerable<T> values) where T : IComparable<T> =>
        Expect(values.Zip(values.Skip(1)).All(pair => pair.Second.CompareTo(pair.First) > 0), where, field, "must rise");

    protected void NeverFalls<T>(IMessage where, string field, IEnumerable<T> values) where T : IComparable<T> =>
        Expect(values.Zip(values.Skip(1)).All(pair => pair.Second.CompareTo(pair.First) >= 0), where, field, "must not fall");

    protected static double Number(IMessage row, string field) => Convert.ToDouble(Value(row, field));
    protected static IList List(IMessage row, string field) => (IList)Value(row, field);

    static object Value(IMessage row, string field) => row.Descriptor.FindFieldByName(field).Accessor.GetValue(row);

    [GeneratedRegex(@"\[\[(.+?)\]\]")]
    private static partial Regex Keys();
}
