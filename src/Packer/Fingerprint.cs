using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;
using System.Security.Cryptography;
using System.Text;

namespace Packer;

/// <summary>
/// Tells whether the code that makes a thing has changed: the sum of all that its recipe does, of every class it uses in the art library
/// and the engine, and of what those use. Only what has another one than last time is made again.
/// </summary>
static class Fingerprint
{
    const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    /// <summary>Methods of the library that call one another must not be read for ever.</summary>
    const int LongestRecipe = 200_000;

    static readonly Dictionary<short, OpCode> _codes = typeof(OpCodes).GetFields().Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);
    static readonly Assembly[] _ours = [typeof(Library).Assembly, typeof(Palette).Assembly, typeof(Fingerprint).Assembly];
    static readonly ConcurrentDictionary<Type, (string Text, HashSet<Type> Uses)> _read = [];

    /// <param name="packer">What writes the thing down.</param>
    /// <param name="figures">What else it depends on.</param>
    public static string Of(Delegate recipe, Type packer, string figures)
    {
        var text = new StringBuilder(figures);
        var uses = new HashSet<Type> { packer };
        Read(recipe, text, uses);
        var known = new HashSet<Type>();
        var waiting = new Stack<Type>(uses);
        while (waiting.TryPop(out var type))
            if (known.Add(type))
                foreach (var used in _read.GetOrAdd(type, Read).Uses) waiting.Push(used);
        foreach (var type in known.OrderBy(type => type.FullName, StringComparer.Ordinal)) text.Append(_read[type].Text);
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text.ToString())));
    }

    /// <summary>The recipe itself and what it remembers: numbers, names, records, other recipes.</summary>
    static void Read(Delegate recipe, StringBuilder text, HashSet<Type> uses)
    {
        Read(recipe.Method, text, uses);
        text.Append(recipe.Method.Name);
        if (recipe.Target is not { } target) return;
        foreach (var field in target.GetType().GetFields(All & ~BindingFlags.Static))
            if (field.GetValue(target) is Delegate inner && inner != recipe) Read(inner, text, uses);
            else text.Append(field.Name).Append(field.GetValue(target));
    }

    static (string Text, HashSet<Type> Uses) Read(Type type)
    {
        var text = new StringBuilder(type.FullName);
        var uses = new HashSet<Type>();
        Note(type.BaseType, uses);
        foreach (var field in type.GetFields(All)) Note(field.FieldType, uses);
        foreach (var method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All)).OrderBy(method => method.ToString(), StringComparer.Ordinal)) Read(method, text, uses);
        return (text.ToString(), uses);
    }

    static void Read(MethodBase method, StringBuilder text, HashSet<Type> uses)
    {
        text.Append(method);
        if (method.GetMethodBody() is not { } body) return;
        var bytes = body.GetILAsByteArray()!;
        for (int at = 0; at < bytes.Length;)
        {
            var code = _codes[bytes[at] == 0xFE ? (short)(0xFE00 | bytes[at + 1]) : bytes[at]];
            at += code.Size;
            int size = code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(bytes, at),
                _ => 4,
            };
            text.Append(code.Name);
            switch (code.OperandType)
            {
                case OperandType.InlineString: text.Append(method.Module.ResolveString(BitConverter.ToInt32(bytes, at))); break;
                case OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineTok or OperandType.InlineType: Use(method, BitConverter.ToInt32(bytes, at), text, uses); break;
                default: text.Append(Convert.ToHexString(bytes, at, size)); break;
            }
            at += size;
        }
    }

    /// <summary>Numbers of members change with every build, names do not. Constant data is named after its contents.</summary>
    static void Use(MethodBase method, int token, StringBuilder text, HashSet<Type> uses)
    {
        var ofType = method.DeclaringType is { IsGenericType: true } owner ? owner.GetGenericArguments() : null;
        var member = method.Module.ResolveMember(token, ofType, method.IsGenericMethod ? method.GetGenericArguments() : null)!;
        text.Append(member.DeclaringType).Append(member);
        if (IsListed(member.DeclaringType) && member is MethodBase part && text.Length < LongestRecipe) Read(part, text, uses);
        Note(member as Type ?? member.DeclaringType, uses);
        if (member is MethodInfo { IsGenericMethod: true } generic)
            foreach (var argument in generic.GetGenericArguments()) Note(argument, uses);
    }

    static void Note(Type? type, HashSet<Type> uses)
    {
        if (type == null) return;
        foreach (var argument in type.GetGenericArguments()) Note(argument, uses);
        if (type.HasElementType) Note(type.GetElementType(), uses);
        if (type.IsGenericType && !type.IsGenericTypeDefinition) type = type.GetGenericTypeDefinition();
        if (_ours.Contains(type.Assembly) && !IsListed(type)) uses.Add(type);
    }

    /// <summary>The library lists everything, so of it only those methods count that a recipe calls.</summary>
    static bool IsListed(Type? type) => type != null && (type == typeof(Library) || IsListed(type.DeclaringType));
}
