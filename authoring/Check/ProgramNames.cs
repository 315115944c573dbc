using Authoring.Build;
using Authoring.Config;
using Engine;
using R;

namespace Authoring.Check;

/// <summary>
/// What a program offers to content: its types with their own members, its shaders, and the choices of its records. Publishing a program writes the list beside its
/// updates and into the project, and content that needs more is refused from then on, since players with that program would get it.
/// </summary>
public sealed class ProgramNames
{
    private const string Heading = "# What content can use in the first program of this version. \"authoring publish\" writes it.";

    private readonly Dictionary<string, HashSet<string>> _types;
    private readonly HashSet<string> _newWords;

    // Each missing name is a fault only where it is first needed.
    private readonly HashSet<string> _needed = [];

    /// <summary>Whether content has needed something that the program lacks.</summary>
    public bool IsTooOld { get; private set; }

    private ProgramNames(IEnumerable<string> lines)
    {
        _types = Read(lines);
        _newWords = [.. Read(Lines()).Values.SelectMany(static members => members).Except(_types.Values.SelectMany(static members => members))];
    }

    public static string FileOf(Version version) => $"program-{version.Major}.{version.Minor}.txt";

    public static ProgramNames Read(string file) => new(File.ReadLines(file));

    /// <summary>The list in the project that belongs to the program's present version, or none before that is published.</summary>
    public static ProgramNames? ReadPresent(string folder) =>
        Path.Combine(folder, FileOf(Version.Parse(Platform.Version))) is var file && File.Exists(file) ? Read(file) : null;

    public static void Write(string file) => File.WriteAllLines(file, Lines().Prepend(Heading));

    /// <summary>Copies the list of a program that is now published into the project, in place of an earlier program's.</summary>
    public static void Keep(string file, string folder)
    {
        foreach (var earlier in Directory.GetFiles(folder, "program-*.txt"))
            File.Delete(earlier);
        File.Copy(file, Path.Combine(folder, Path.GetFileName(file)));
    }

    /// <summary>The fault of needing a type that the program lacks, or none.</summary>
    internal string? FaultOf(Type type) => FaultOf(type.Name, () => ScriptTypes.IsOfProgram(type) && !_types.ContainsKey(type.FullName!));

    /// <summary>The fault of needing a type's member, or none. The member may have been in a base class, or in a derived one that the object is in fact of.</summary>
    internal string? FaultOf(Type type, string member) => FaultOf($"{type.Name}.{member}", () => ScriptTypes.IsOfProgram(type) && _types.ContainsKey(type.FullName!) &&
        !ScriptTypes.Known.Where(type.IsAssignableFrom).Concat(ScriptTypes.BasesOf(type)).Any(related => _types.GetValueOrDefault(related.FullName!)?.Contains(member) == true));

    /// <summary>The fault of needing a member of an unknown type: one whose name is new to all types.</summary>
    internal string? FaultOf(string word) => FaultOf(word, () => _newWords.Contains(word));

    /// <summary>The fault of a record's option that its factory didn't have yet, such as a new kind, or none.</summary>
    internal string? FaultOf(FactoryBase factory, string property, string option) => FaultOf(Choice(factory, property, option));

    /// <summary>The fault of a material's shader, or none. Its name may be that of some member, too.</summary>
    internal string? FaultOfShader(string name) => FaultOf($"shader {name}", () => PathCheck.Shaders.Contains(name) && !_types["Shaders"].Contains(name));

    private string? FaultOf(string name, Func<bool> isMissing)
    {
        if (!_needed.Add(name) || !isMissing())
            return null;
        IsTooOld = true;
        return $"the program that players have lacks '{name}'";
    }

    private static Dictionary<string, HashSet<string>> Read(IEnumerable<string> lines) =>
        lines.Where(static line => !line.StartsWith('#')).Select(static line => line.Split(' ')).ToDictionary(static names => names[0], static names => names[1..].ToHashSet());

    private static IEnumerable<string> Lines() => ScriptTypes.Known
        .Select(static type => (Name: type.FullName!, Members: ScriptTypes.OwnMembers(type)))
        .Append(("Shaders", PathCheck.Shaders))
        .Append(("Choices", OfferedChoices()))
        .Select(static type => string.Join(' ', type.Members.Distinct().Order(StringComparer.Ordinal).Prepend(type.Name)))
        .Order(StringComparer.Ordinal);

    private static string Choice(FactoryBase factory, string property, string option) => $"{factory.alias}.{property}={option}";

    // Kinds and properties that scripts add come with the content.
    private static string[] OfferedChoices()
    {
        using var factories = new GameFactories(new ContentFolder([]));
        return [.. from factory in factories.All
                   from kind in factory.ModNames
                   from property in factory.GetMod(kind)!.propertyList
                   where property is { type: (int)Enum_System.PropertyType.Enum, enumOption: null, arg0: string[] }
                   from option in (string[])property.arg0!
                   select Choice(factory, property.name, option)];
    }
}
