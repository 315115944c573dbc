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
        var names = records.All.Select(static record => record.IdCN).Concat(factories.All.SelectMany(static factory => factory.ModNames)).ToHashSet();
        var scripts = content.In("lua", ".lua").Where(static script => !script.Name.StartsWith($"lua/{GameFactories.Registration}"));
        foreach (var script in scripts.Select(ScriptCalls.WithoutComments).Concat(content.In(StepCheck.Folder)))
            foreach (var found in Naming().Matches(script.Text).Where(static found => !found.Groups["skipped"].Success))
                if (Problem(found) is { } problem)
                    faults.Add(script.Name, $"line {script.LineAt(found.Index)}: {problem}");

        string? Problem(Match found)
        {
            var factory = found.Groups["factory"].Value;
            if (found.Groups["any"] is { Success: true, Value: var any })
                return names.Contains(any) || records.Has("", any) ? null : $"there is no record '{any}'";
            if (found.Groups["id"] is { Success: true, Value: var id })
                return records.Has(int.Parse(id)) || !found.Groups["run"].Success && factories.Data.GetFactoryNameById(int.Parse(id)) == "" ? null : $"there is no record {id}";
            if (found.Groups["word"] is { Success: true, Value: var word })
                return $"'applyProduction' wants an id, not {word}";
            if (found.Groups["manager"] is { Success: true, Value: var manager })
                return managers.Contains(manager) ? null : $"there is no manager '{manager}'";
            if (found.Groups["sound"].Success)
                factory = nameof(SoundFactory);
            else if (found.Groups["thing"].Success)
                factory = nameof(ItemFactory);
            else if (factories.Find(factory) is null)
                return $"there is no factory '{factory}'";
            return found.Groups["name"].Captures.FirstOrDefault(name => !records.Has(factory, name.Value)) is { } missing ? $"there is no {factory} '{missing}'" : null;
        }
    }

    // Skips comments, and the tags that the program itself gives. In scripts, Chinese texts are always names.
    [GeneratedRegex("""
        (?<skipped>//[^\n]*|\bIsHaveTag\b[^\n]*)
        |\bManager\s*\(?\s*["'](?<manager>\w+)["']
        |\bPlaySound\s*(?<sound>)(?:["'](?<name>[^"'\n]+)["']|\((?:(?:[^()"'\n]|(?<=[=~]=\s*)["'][^"'\n]*["'])*(?<!\.\.\s*)["'](?<name>[^"'\n]+)["'])+\s*\))
        |\bWayside\.Give\([^,\n]*,\s*["'](?<thing>)(?<name>[^"'\n]+)["']
        |\b(?:FindRecord|Records)\(["'](?<factory>\w+)["']\s*(?:,\s*["'](?<name>[^"'\n]+)["']\s*)?\)
        |\bapplyProduction[ ]+(?:(?<run>)(?<id>\d{1,9})\b|(?<word>[^\s$\d]\S*))
        |(?<![\w.])(?<id>[1-9]\d{7})(?![\w.])
        |(?<!\.\.\s*)["'](?<any>[^"'\n]*[\u3400-\u9fff][^"'\n]*)["'](?!\s*\.\.)
        """, RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Naming();
}
