using System.Text.RegularExpressions;
using Authoring.Build;
using Engine;
using Plume;

namespace Authoring.Check;

/// <summary>Finds functions that a screen's scripts have for its widgets, and that none of them calls; and widgets that they name, and that aren't there.</summary>
internal sealed partial class ScreenCheck(ContentBuild build)
{
    private readonly ScreenTemplates templates = new(build);

    // Templates may share their scripts.
    private readonly Dictionary<string, HashSet<string>> called = [];

    private readonly Dictionary<string, HashSet<string>> widgets = [];

    // Templates that a screen loads as it goes call by the name of their place and the number of the button.
    private readonly HashSet<string> places = [];

    /// <summary>Notes down what the widgets of a template call in its panel's scripts.</summary>
    public void Read(SourceFile template, string script)
    {
        if (templates.Make(template.PathBelow("templates")) is not { } screen)
            return;
        if (!called.TryGetValue(script, out var names))
            (called[script], widgets[script]) = (names = [], []);
        widgets[script].UnionWith(screen.GetAllBelow<UIBase>(includeInactive: true).Select(static widget => widget.Owner.Name));
        names.UnionWith(LuaBehaviour.CallBacksBelow(screen));
        places.UnionWith(screen.GetAllBelow<UITemplate>(includeInactive: true).Where(place => place.UseLuaTable).Select(place => $"{place.Owner.Parent?.Name}_Prefab_Btn"));
        screen.Parent!.DestroyNow();
    }

    /// <summary>Runs the scripts of all screens that were read, and looks at what they return.</summary>
    public void Run(LuaEnvironment lua)
    {
        foreach (var (script, names) in called)
        {
            var file = $"lua/{script}/{script}LuaBehaviour.lua";
            build.Faults.TryLua(file, () =>
            {
                if (lua.Run($"return require('{script}/{script}LuaBehaviour')[3]") is not [ScriptTable functions, ..])
                    return;
                foreach (var name in functions.ToSortedDictionary().Keys.Where(name => !names.Contains(name) && !places.Any(name.StartsWith)))
                    build.Faults.Add(file, $"no widget of its template calls '{name}'");
            });
            foreach (var part in build.Content.In($"lua/{script}", ".lua").Where(part => part.Text.Contains($"{script}/{script}View")))
                CheckWidgets(part, widgets[script]);
        }
    }

    private void CheckWidgets(SourceFile script, HashSet<string> known)
    {
        foreach (Match path in Widgets().Matches(script.Text))
            foreach (Capture name in path.Groups["name"].Captures)
                if (!known.Contains(name.Value))
                    build.Faults.Add(script.Name, $"line {script.LineAt(name.Index)}: its template has no widget '{name.Value}'");
    }

    // All that has the name of a widget's kind before its own.
    [GeneratedRegex(@"\bView(?:\.(?:(?<name>[A-Z]\w*_\w+)|grid))+")]
    private static partial Regex Widgets();
}
