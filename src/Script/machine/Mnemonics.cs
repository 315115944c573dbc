using System.Reflection;

namespace as3.loomMVC.gs;

/// <summary>Maps the names of instructions to opcodes and back.</summary>
internal static class Mnemonics
{
    private static readonly List<(string Name, int Code)> All = Constants(typeof(Enum_GSCmd)).ToList();
    private static readonly Dictionary<string, int> Commands = All.ToDictionary(row => row.Name, row => row.Code);
    private static readonly Dictionary<string, int> Marks = Constants(typeof(Enum_GSPreCmd)).ToDictionary(row => row.Name, row => row.Code);

    /// <summary>The opcode for a word with the given number of operands; null for a host command.</summary>
    public static int? Find(string word, int operands)
    {
        foreach (var table in new[] { Commands, Marks })
            if (table.TryGetValue(word + operands.ToString(CultureInfo.InvariantCulture), out var code) || table.TryGetValue(word + "N", out code))
                return code;
        return null;
    }

    public static IEnumerable<string> NamesOf(int code) => All.Where(row => row.Code == code).Select(row => row.Name);

    private static IEnumerable<(string Name, int Code)> Constants(Type holder) => holder
        .GetFields(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)
        .Select(field => (field.Name, (int)field.GetRawConstantValue()!));
}
