using Authoring.Build;
using Engine;
using Plume;

namespace Authoring.Check;

/// <summary>Finds functions that a screen's scripts have for its widgets, and that none of them calls.</summary>
internal sealed class ScreenCheck(ContentBuild build)
{
    private readonly ScreenTemplates templates = new(build);

    // Templates may share their scripts.
    private readonly Dictionary<string, HashSet<string>> called = [];

    // Templates that a screen loads as it goes call by the name of their place and the number of the button.
    private readonly HashSet<string> places = [];

    /// <summary>Notes down what the widgets of a template call in its panel's scripts.</summary>
    public void Read(SourceFile template, string script)
    {
        if (templates.Make(template.PathBelow("templates")) is not { } screen)
            return;
        if (!called.TryGetValue(script, out var names))
            called[script] = names = [];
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
            build.Faults.Try(file, () =>
            {
                if (lua.Run($"return require('{script}/{script}LuaBehaviour')[3]") is not [ScriptTable functions, ..])
                    return;
                foreach (var name in functions.ToSortedDictionary().Keys.Where(name => !names.Contains(name) && !places.Any(name.StartsWith)))
                    build.Faults.Add(file, $"no widget of its template calls '{name}'");
            });
        }
    }
}
