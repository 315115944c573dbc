using System.Text.RegularExpressions;
using Authoring.Build;
using Authoring.Config;
using R;

namespace Authoring.Check;

/// <summary>Follows the records and managers that Lua and other scripts name with plain texts and numbers.</summary>
internal static partial class ScriptNames
{
    public static void Run(ContentFolder content, GameFactories factories, RecordReader records, Faults faults)
    {
        var managers = typeof(CBus).Assembly.GetTypes().Where(static type => type.IsAssignableTo(typeof(ManagerBase))).Select(static type => type.Name).ToHashSet();
        foreach (var script in content.In("lua", ".lua").Concat(content.In(StepCheck.Folder)))
            foreach (var found in Naming().Matches(script.Text).Where(static found => !found.Groups["comment"].Success))
                if (Problem(found) is { } problem)
                    faults.Add(script.Name, $"line {script.LineAt(found.Index)}: {problem}");

        string? Problem(Match found)
        {
            var (factory, name) = (found.Groups["factory"].Value, found.Groups["name"].Value);
            if (found.Groups["id"] is { Success: true, Value: var id })
                return records.Has(int.Parse(id)) || !found.Groups["run"].Success && factories.Data.GetFactoryNameById(int.Parse(id)) == "" ? null : $"there is no record {id}";
            if (found.Groups["manager"] is { Success: true, Value: var manager })
                return managers.Contains(manager) ? null : $"there is no manager '{manager}'";
            if (found.Groups["sound"].Success)
                factory = nameof(SoundFactory);
            else if (found.Groups["thing"].Success)
                factory = nameof(ItemFactory);
            else if (factories.Find(factory) is null)
                return $"there is no factory '{factory}'";
            return name == "" || records.Has(factory, name) ? null : $"there is no {factory} '{name}'";
        }
    }

    // Skips comments.
    [GeneratedRegex("""
        (?<comment>--|//)[^\n]*
        |\bManager\s*\(?\s*["'](?<manager>\w+)["']
        |\bPlaySound\(["'](?<sound>)(?<name>[^"'\n]+)["']\s*\)
        |\bWayside\.Give\([^,\n]*,\s*["'](?<thing>)(?<name>[^"'\n]+)["']
        |\b(?:FindRecord|Records)\(["'](?<factory>\w+)["']\s*(?:,\s*["'](?<name>[^"'\n]+)["']\s*)?\)
        |\bapplyProduction[ ]+(?<run>)(?<id>\d{1,9})\b
        |(?<![\w.])(?<id>[1-9]\d{7})(?![\w.])
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Naming();
}
