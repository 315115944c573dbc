using Engine;
using Plume;

namespace Authoring.Build;

/// <summary>"authoring screen": writes the scripts of a screen from its template, or adds to them what the template has gained.</summary>
public static class ScreenCommand
{
    public static int Run(string[] args)
    {
        var path = args[0];
        var build = BundleCommand.FromArguments(args);
        build.Run();
        if (BundleCommand.Report(build.Faults) is > 0 and var result)
            return result;
        // The log says why a template can't be read.
        var faults = new List<string>();
        Log.Received += (text, _, _) => faults.Add(text);
        if (ScreenTemplates.Make(build, path) is not { } screen)
            return Fail(faults.FirstOrDefault($"There is no template '{path}'."));
        if (screen.Get<LuaBehaviour>() is not { } panel)
            return Fail($"'{path}' is no screen: its object has no LuaBehaviour.");
        var scripts = Path.Combine(BundleCommand.FolderOf(args, "content"), "lua") + "/";
        GameSetting.Instance.luaFileAddress = scripts;
        var folder = Path.Combine(scripts, "UI" + screen.Name);
        var before = Directory.Exists(folder) ? Directory.GetFiles(folder) : [];
        panel.GenerateLuaCode();
        // The functions require the data model, so they go first.
        foreach (var part in new[] { "ViewFunction", "DataModel" })
            if (Path.Combine(folder, $"{panel._luaScript}{part}.lua") is var file && !before.Contains(file) && !IsRequired(folder, file))
                File.Delete(file);
        // The program fills the view when the panel opens, so its module needs no shape.
        File.WriteAllText(Path.Combine(folder, $"{panel._luaScript}View.lua"), "return {}");
        foreach (var file in Directory.GetFiles(folder, "*.lua"))
            File.WriteAllText(file, File.ReadAllText(file).ReplaceLineEndings("\n").TrimEnd() + "\n");
        Console.WriteLine($"The scripts of '{path}' are in {scripts}{panel._luaScript}.");
        return 0;
    }

    private static bool IsRequired(string folder, string file) =>
        Directory.GetFiles(folder, "*.lua").Any(other => other != file && File.ReadAllText(other).Contains($"/{Path.GetFileNameWithoutExtension(file)}"));

    private static int Fail(string why)
    {
        Console.Error.WriteLine(why);
        return 2;
    }
}
