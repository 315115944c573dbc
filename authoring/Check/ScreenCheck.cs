using System.Text.RegularExpressions;
using Authoring.Build;
using Authoring.Config;
using Engine;
using Plume;

namespace Authoring.Check;

/// <summary>Finds functions in a screen's scripts that no widget calls, and widgets that the scripts name but the template lacks.</summary>
internal sealed partial class ScreenCheck(ContentBuild build)
{
    // Templates may share their scripts.
    private readonly Dictionary<string, HashSet<string>> _called = [];

    private readonly Dictionary<string, HashSet<string>> _widgets = [];

    private readonly Dictionary<string, string> _shapes = [];

    // Templates that a screen loads at run time call functions by the name of their parent and the number of the button.
    private readonly HashSet<string> _places = [];

    /// <summary>Collects the functions that the widgets of a template call in its panel's scripts.</summary>
    public void Read(SourceFile template, string script)
    {
        if (ScreenTemplates.Make(build, template.PathBelow("templates")) is not { } screen)
            return;
        if (!_called.TryGetValue(script, out var names))
            (_called[script], _widgets[script]) = (names = [], []);
        _widgets[script].UnionWith(screen.GetAllBelow<UIBase>(includeInactive: true).Select(static widget => widget.Owner.Name));
        // A misspelt name below "Use" adds an object with no more than what was meant to change.
        foreach (var text in screen.GetAllBelow<UITxt>(includeInactive: true).Where(static text => text.Owner.Get<Label>() is null))
            build.Faults.Add(template.Name, $"'{text.Owner.Name}' has a UITxt, but no Label to show it");
        if (screen.Get<LuaBehaviour>() is { isCloseOtherPanel: false } && screen.Get<Canvas>() is null)
            build.Faults.Add(template.Name, "it may lie below the panels that it leaves open, since its object has no Canvas");
        names.UnionWith(LuaBehaviour.CallBacksBelow(screen));
        _shapes.TryAdd(script, ViewShape.Write(screen));
        _places.UnionWith(screen.GetAllBelow<UITemplate>(includeInactive: true).Where(place => place.UseLuaTable).Select(place => $"{place.Owner.Parent?.Name}_Prefab_Btn"));
        screen.Parent!.DestroyNow();
    }

    /// <summary>Runs the scripts of all screens that were read, and looks at what they return.</summary>
    public void Run(LuaEnvironment lua)
    {
        foreach (var (script, names) in _called)
        {
            var file = $"lua/{script}/{script}LuaBehaviour.lua";
            build.Faults.TryLua(file, () =>
            {
                // Scripts may look for parts of the view as they load, which is filled by then in the game.
                lua.Run($"local view = require '{script}/{script}View' for name, part in pairs((function() {_shapes[script]} end)()) do view[name] = part end");
                if (lua.Run($"return require('{script}/{script}LuaBehaviour')[3]") is not [ScriptTable functions, ..])
                    return;
                foreach (var name in functions.ToSortedDictionary().Keys.Where(name => !names.Contains(name) && !_places.Any(name.StartsWith)))
                    build.Faults.Add(file, $"no widget of its template calls '{name}'");
            });
            foreach (var part in build.Content.In($"lua/{script}", ".lua").Select(ScriptCalls.WithoutComments).Where(part => part.Text.Contains($"{script}/{script}View")))
                CheckWidgets(part, _widgets[script]);
        }
    }

    private void CheckWidgets(SourceFile script, HashSet<string> known)
    {
        foreach (Match path in Widgets().Matches(script.Text))
            foreach (Capture name in path.Groups["name"].Captures)
                if (!known.Contains(name.Value))
                    build.Faults.Add(script.Name, $"line {script.LineAt(name.Index)}: its template has no widget '{name.Value}'");
    }

    // Every name with a widget kind as its prefix.
    [GeneratedRegex(@"\bView(?:\.(?:(?<name>[A-Z]\w*_\w+)|grid))+")]
    private static partial Regex Widgets();
}
