using System.Text;
using Plume;
using R;

namespace Stages;

/// <summary>Just as much of the game as panels need, for panels whose templates and scripts are written in the code that shows them.</summary>
public sealed class PanelBoard
{
    private readonly Dictionary<string, string> _modules = [];

    public LuaEnvironment Lua { get; }

    /// <summary>The parent of all panels.</summary>
    public SceneObject Panels { get; }

    public ResManager Resources { get; }

    public PanelBoard()
    {
        ComponentTypes.Register(typeof(CBus).Assembly);
        LuaEnvironment.Expose(typeof(CBus).Assembly);
        // The board's own templates take precedence over the content's.
        GameSetting.Instance.isBigPackage = true;
        GameSetting.Instance.abPatchAddress = Folders.Persistent + "/Board/";
        var bus = CBus.Instance;
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        Panels = new SceneObject("UICanvas", canvas.Owner);
        Panels.Add<RectLayout>().Fill();
        Resources = new();
        ((ResLoaderBundle)Resources.resloader!).LoadABStrategy(File.ReadAllText(GameSetting.Instance.abAddressLocal + "packingStrategy.txt"));
        foreach (ManagerBase manager in new ManagerBase[] { new LuaManager(), new UIManager(), Resources, new GuideManager(), new CoroutineManager(canvas) })
            bus.RegManager(manager.GetType().Name, manager, Enum_System.OperationType.None);
        bus.InitParams();
        Lua = bus.luaEnv!;
        Lua.AddLoader((ref string name) => _modules.TryGetValue(name, out var text) ? Encoding.UTF8.GetBytes(text) : null);
        Lua.Run("plume_mt = {}");
    }

    /// <summary>Adds the game's records, texts and sounds, and the functions that its scripts share.</summary>
    public void LoadData()
    {
        LanguageManager.ChooseFirstLanguage();
        var setting = GameSetting.Instance;
        setting.isDownloadingFinish = false;
        setting.virtualStreamingAddress = Folders.Installed;
        var bus = CBus.Instance;
        var data = new DataManager();
        foreach (ManagerBase manager in new ManagerBase[] { data, new SoundManager(), new LanguageManager(), new TranslateManager() })
            bus.RegManager(manager.GetType().Name, manager, Enum_System.OperationType.None);
        foreach (var (name, make, operation) in Registrations.Factories)
            bus.RegFactory(name, make(), operation);
        bus.mainGO = new SceneObject("Main");
        bus.InitParams();
        Lua.AddLoader((ref string name) => File.Exists($"{setting.luaFileAddress}{name}.lua") ? File.ReadAllBytes($"{setting.luaFileAddress}{name}.lua") : null);
        data.RegFactoryProperty();
        Lua.Run("require 'Main'");
        data.CreateDefaultConfig(true);
        data.LoadLanguage();
        ((LuaManager)bus.GetManager("LuaManager")!).InitLuaDelegate();
    }

    /// <summary>Opens a panel whose script is the body of its behaviour; it finds its View, its Behaviour and its Functions.</summary>
    public LuaBehaviour Open(string name, string parts, string script = "")
    {
        AddScript(name, script);
        return Template.Read(PanelOf(name, parts), name + ".xml", Find).Instantiate(Panels).Get<LuaBehaviour>()!;
    }

    /// <summary>Puts a panel where the manager of panels finds it, as "UI/Name/Name"; its widgets load their pictures themselves.</summary>
    public void AddPanel(string name, string parts, string script = "")
    {
        AddScript(name, script);
        AddTemplate($"UI/{name}/{name}", PanelOf(name, parts));
    }

    /// <summary>Gives scripts to a panel that is made in another way.</summary>
    public void AddScript(string name, string script)
    {
        _modules[$"UI{name}/UI{name}View"] = "return {}";
        _modules[$"UI{name}/UI{name}LuaBehaviour"] = $"local View, Behaviour, Functions = require 'UI{name}/UI{name}View', {{}}, {{}}\n{script}\nreturn {{ Behaviour, nil, Functions }}";
    }

    /// <summary>Puts a template where widgets that name its path find it.</summary>
    public static void AddTemplate(string path, string text) => AddContent(path, path, "template", text);

    /// <summary>Puts the states of an animation where widgets find them: in one bundle with all else of their folder.</summary>
    public static void AddAnimation(string path, string text) => AddContent(path[..path.LastIndexOf('/')], path, "text", text);

    private static void AddContent(string bundle, string path, string kind, string text) => BundleFile.Write(
        $"{GameSetting.Instance.abPatchAddress}{bundle.ToLowerInvariant()}.asset", [(Path.GetFileName(path).ToLowerInvariant(), kind, path, Encoding.UTF8.GetBytes(text))]);

    private static string PanelOf(string name, string parts) =>
        $"<Object name='{name}' rect='fill'><Canvas/><CanvasGroup/><LuaBehaviour applySafeArea='false'/>{parts}</Object>";

    private Asset? Find(string path, Type type) => type switch
    {
        _ when type == typeof(Sprite) => Resources.GetRes<Sprite>(path),
        _ when type == typeof(Texture) => Resources.GetRes<Texture>(path),
        _ when type == typeof(Template) => Resources.GetRes<Template>(path),
        _ when type == typeof(Material) => Resources.GetRes<Material>(path),
        _ when type == typeof(SkeletonData) => Resources.GetSkeletonData(path),
        _ when type == typeof(TextAsset) => Resources.GetRes<TextAsset>(path),
        _ => null,
    };
}
