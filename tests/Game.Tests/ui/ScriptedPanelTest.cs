using System.Text;
using Plume;

namespace Game.Tests.ui;

/// <summary>A test of panels that are written in the test itself: templates as text, scripts as text.</summary>
public abstract class ScriptedPanelTest : GameTest
{
    protected readonly LuaEnvironment Lua;
    protected readonly SceneObject Panels;
    private readonly Dictionary<string, string> modules = [];

    protected ScriptedPanelTest()
    {
        ComponentTypes.Register(typeof(CBus).Assembly);
        Screen.WindowIs(Screen.DesignWidth, Screen.DesignHeight);
        Lua = CBus.Instance.luaEnv!;
        Lua.AddLoader((ref string name) => modules.TryGetValue(name, out var text) ? Encoding.UTF8.GetBytes(text) : null);
        Lua.Run("plume_mt = {} told = {} function Tell(...) told[#told + 1] = table.concat({...}, ' ') end");
        foreach (var name in new[] { "GuideManager", "LuaManager" })
            CBus.Instance.RegManager(name, name == "LuaManager" ? new LuaManager() : new GuideManager(), Enum_System.OperationType.None);
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        Panels = new SceneObject("UICanvas", canvas);
        Panels.Add<RectLayout>().Fill();
    }

    /// <summary>Opens a panel whose script is the body of its behaviour; it finds its View, its Behaviour and its Functions.</summary>
    protected LuaBehaviour Open(string name, string parts, string script = "")
    {
        modules[$"UI{name}/UI{name}View"] = "return {}";
        modules[$"UI{name}/UI{name}LuaBehaviour"] = $"local View, Behaviour, Functions = require 'UI{name}/UI{name}View', {{}}, {{}}\n{script}\nreturn {{ Behaviour, nil, Functions }}";
        var template = Template.Read($"<Object name='{name}' rect='fill'><Canvas/><LuaBehaviour applySafeArea='false'/>{parts}</Object>", name + ".xml", (_, _) => null);
        return template.Instantiate(Panels).Get<LuaBehaviour>()!;
    }

    /// <summary>What the scripts have told since the last time.</summary>
    protected string Told()
    {
        var told = Lua.Get<ScriptTable>("told")!.ToList<string>();
        Lua.Run("told = {}");
        return string.Join(", ", told);
    }

    protected static void Frames(int count = 1)
    {
        for (; count > 0; count--)
            GameLoop.Frame(Clock.Step);
    }
}
