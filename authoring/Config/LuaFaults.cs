using System.Text.RegularExpressions;
using Authoring.Build;
using Engine;

namespace Authoring.Config;

/// <summary>Reports Lua errors as faults of the script and line that they come from.</summary>
internal static partial class LuaFaults
{
    public static bool TryLua(this Faults faults, string file, Action work) => faults.Try(file, () =>
    {
        try
        {
            work();
        }
        catch (ScriptException failure) when (Place().Match(failure.Message) is { Success: true } place)
        {
            var script = place.Groups["script"].Value;
            throw new FileFault(script == "chunk" ? file : $"lua/{script}.lua", $"line {place.Groups["line"]}: {place.Groups["what"]}");
        }
    });

    // In a chain of required scripts the innermost comes last.
    [GeneratedRegex(@"^(?:.*\s)?(?<script>[\w/]+)(?:\.lua)?:(?<line>\d+): (?<what>.*)", RegexOptions.Singleline)]
    private static partial Regex Place();
}
