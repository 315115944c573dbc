using System.Reflection;
using Authoring.Build;

namespace Authoring.Check;

/// <summary>Checks that every name which others rely on still exists: names.txt beside this file lists them, a type and its members on each line.</summary>
internal static class NameCheck
{
    private const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    private static readonly Assembly[] Holders = [typeof(CBus).Assembly, typeof(as3.FlashCore).Assembly, typeof(QV.Core.IO.Output.TokenFileIO<>).Assembly];

    public static void Run(Faults faults)
    {
        using var list = new StreamReader(typeof(NameCheck).Assembly.GetManifestResourceStream("names.txt")!);
        Run(list.ReadToEnd(), faults);
    }

    internal static void Run(string list, Faults faults)
    {
        foreach (var line in list.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            if (line.StartsWith('#'))
                continue;
            var (name, members) = line.Split(": ") is [var first, var rest] ? (first, rest.Split(' ')) : (line, []);
            if (Holders.Select(holder => holder.GetType(name)).FirstOrDefault(found => found is not null) is not { } type)
                faults.Add("authoring/Check/names.txt", $"others call '{name}', and it is gone");
            else
                foreach (var member in members)
                    if (!Has(type, member))
                        faults.Add("authoring/Check/names.txt", $"others call '{name}.{member}', and it is gone");
        }
    }

    // A member may have moved up to a base class.
    private static bool Has(Type type, string member)
    {
        for (var place = type; place is not null; place = place.BaseType)
            if (place.GetMember(member, All | BindingFlags.DeclaredOnly).Length > 0)
                return true;
        return type.IsInterface && type.GetInterfaces().Any(part => part.GetMember(member).Length > 0);
    }
}
