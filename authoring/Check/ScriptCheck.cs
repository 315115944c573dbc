using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;
using Engine;

namespace Authoring.Check;

/// <summary>Reads every script, and checks that the functions exist which the program and its panels call.</summary>
internal static partial class ScriptCheck
{
    public static void Run(ContentBuild build)
    {
        var (content, faults) = (build.Content, build.Faults);
        using var factories = new GameFactories(content);
        var lua = CBus.Instance.luaEnv!;
        // Wrapped in a function, so that the script is parsed but not run.
        var scripts = StepCheck.AllLua(content).Where(script => faults.TryLua(script.Name, () => lua.Run($"return function(...) {script.Text}\nend"))).ToArray();
        FindDoubles(scripts, faults);
        FindUncalled(scripts, faults);
        var isWhole = faults.TryLua("lua/Main.lua", () => CheckCalls(lua, faults));
        var screens = new ScreenCheck(build);
        foreach (var template in content.In("templates", ".xml"))
            CheckPanels(template, content, faults, screens);
        // Both need the globals that the other scripts define.
        if (isWhole)
        {
            LuaGlobals.Run(scripts, lua, faults);
            screens.Run(lua);
        }
        Bundle.UnloadAll();
    }

    // Of two shared functions with one name, the game keeps the one that is loaded last.
    private static void FindDoubles(SourceFile[] scripts, Faults faults)
    {
        var owners = new Dictionary<string, string>();
        foreach (var script in scripts)
            foreach (Match found in Function().Matches(script.Text))
                if (found.Groups["name"].Value is var name && !Regex.IsMatch(script.Text, $@"\blocal [\w, ]*\b{found.Groups["owner"]}\b") && !owners.TryAdd(name, script.Name))
                    faults.Add(script.Name, $"line {script.LineAt(found.Index)}: {owners[name]} has '{name}', too");
    }

    // Misspelt, an answer to the program leaves the silent one of Calls.lua in its place.
    private static void FindUncalled(SourceFile[] scripts, Faults faults)
    {
        var calls = Array.Find(scripts, static script => script.Name == "lua/Calls.lua")?.Text ?? "";
        foreach (var script in scripts)
            foreach (Match found in Member().Matches(script.Text))
                if (Regex.IsMatch(calls, $@"\b{found.Groups["owner"]} = {{") && scripts.Sum(other => Regex.Count(other.Text, $@"\b{found.Groups["name"]}\b")) == 1)
                    faults.Add(script.Name, $"line {script.LineAt(found.Index)}: nothing calls '{found.Groups["owner"]}.{found.Groups["name"]}'");
    }

    private static void CheckCalls(LuaEnvironment lua, Faults faults)
    {
        lua.Run("require('Main')");
        var manager = new LuaManager();
        manager.InitLuaDelegate();
        foreach (var field in typeof(LuaManager).GetFields(BindingFlags.Public | BindingFlags.Instance))
            if (field.FieldType.IsAssignableTo(typeof(Delegate)) && field.GetValue(manager) is null)
                faults.Add("lua/Main.lua", $"the program calls a function as LuaManager.{field.Name}, and there is none");
        manager.Destroy();
    }

    /// <summary>The folder of a panel's scripts, with which their names begin.</summary>
    public static string ScriptOf(SourceFile template, XElement panel) =>
        (string?)panel.Attribute("_luaScript") ?? "UI" + ((string?)panel.Parent!.Attribute("name") ?? Path.GetFileNameWithoutExtension(template.Name));

    private static void CheckPanels(SourceFile template, ContentFolder content, Faults faults, ScreenCheck screens)
    {
        // The build has already reported an unreadable template.
        if (template.TryReadXml() is not { } root)
            return;
        foreach (var panel in root.DescendantsAndSelf("LuaBehaviour"))
        {
            var script = ScriptOf(template, panel);
            var missing = new[] { "View", "LuaBehaviour" }.Select(part => $"{script}/{script}{part}.lua").Where(file => content.Find($"lua/{file}") is null).ToArray();
            foreach (var file in missing)
                faults.Add(WrittenRecord.PlaceOf(template.Name, panel), $"its panel needs the script '{file}'");
            if (missing.Length == 0)
                screens.Read(template, script);
        }
    }

    [GeneratedRegex(@"^function (?<name>(?<owner>\w+)[\w.:]*)", RegexOptions.Multiline)]
    private static partial Regex Function();

    [GeneratedRegex(@"^(function )?(?<owner>\w+)[.:](?<name>\w+)( =|\()", RegexOptions.Multiline)]
    private static partial Regex Member();
}
