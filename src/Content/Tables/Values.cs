using System.Collections;
using System.Text.Json;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Content;

/// <summary>Turns what is written for a field into the field's value: plain, a list, or a curve read at each entry or at the row's own number.</summary>
static class Values
{
    public static void Fill(IMessage record, FieldDescriptor field, JsonElement written, object key)
    {
        double own = key is int number ? number : 0;
        bool isCurve = written.ValueKind == JsonValueKind.Object;
        if (!field.IsRepeated)
        {
            field.Accessor.SetValue(record, isCurve ? At(field, new LevelCurve(written), own) : Of(field, written, own));
            return;
        }

        var list = (IList)field.Accessor.GetValue(record);
        if (isCurve)
        {
            var curve = new LevelCurve(written);
            for (int i = 0; i <= curve.Last; i++) list.Add(At(field, curve, i));
        }
        else
        {
            foreach (var entry in written.EnumerateArray()) list.Add(Of(field, entry, own));
        }
    }

    static object Of(FieldDescriptor field, JsonElement written, double at) => written.ValueKind == JsonValueKind.Object
        ? At(field, new LevelCurve(written), at)
        : field.FieldType switch
        {
            FieldType.String => written.GetString()!,
            FieldType.Float => Round(written.GetDouble()),
            FieldType.Int64 => written.GetInt64(),
            _ => written.GetInt32(),
        };

    static object At(FieldDescriptor field, LevelCurve curve, double at) => field.FieldType switch
    {
        FieldType.String => curve.TextAt(at),
        FieldType.Float => Round(curve.NumberAt(at)),
        FieldType.Int64 => (long)Math.Floor(curve.NumberAt(at) + 0.5),
        _ => (int)Math.Floor(curve.NumberAt(at) + 0.5),
    };

    /// <summary>Three decimals are as much as a designer can mean.</summary>
    static object Round(double value) => (float)(Math.Floor(value * 1000 + 0.5) / 1000);
}
