using Plume;

/// <summary>The panel of a chapter's map, on the world canvas. Its script assembles the map from pieces, each with a template of its own.</summary>
public sealed class LuabehaviourChapter : LuaBehaviour
{
    private static ResManager? Resources => Partner.ManagerOrNone<ResManager>();

    private const string Script = "UIChapterMap";

    /// <summary>The folder of the pieces' templates.</summary>
    public string resUrl = "UI/Chapter/";

    public float minX;
    public float maxX;
    public float minY;
    public float maxY;

    private readonly Dictionary<string, Template> _pieces = [];
    private RectLayout? _worldCanvas;

    private RectLayout WorldCanvas => _worldCanvas ?? throw new InvalidOperationException("The chapter's panel is not set up.");

    /// <summary>Creates a node of the map and returns its view table.</summary>
    public ScriptTable InstantiateNode(string name, SceneObject parent) => SetLuaView(Make(Piece("Group_Node"), name, parent), null);

    /// <summary>Creates a route between two nodes and returns its view table.</summary>
    public ScriptTable InstantiateRoute(string name, SceneObject parent) => SetLuaView(Make(Piece("Group_Route"), name, parent), null);

    /// <summary>Creates a level, whose widgets call the panel's script, and returns its view table.</summary>
    public ScriptTable InstantiateLevel(string name, SceneObject parent) => Bind(Make(Piece("Group_Level"), name, parent));

    /// <summary>Creates a piece from any other template of the folder, bound like a level.</summary>
    public ScriptTable InstantiateUINode(string type, string name, SceneObject parent) => Bind(Make(Load(type), name, parent));

    public void SetCanvasWidthHeight(float width, float height) => WorldCanvas.SizeDelta = new(width, height);

    public void SetToWorldCanvas() => Owner.SetParent(WorldCanvas.Owner);

    /// <summary>Makes the panel fill the world canvas.</summary>
    public void ResetMapTransform()
    {
        Owner.LocalPosition = Vector3.Zero;
        Owner.Rect!.SizeDelta = WorldCanvas.SizeDelta;
        Owner.LocalScale = Vector3.One;
    }

    /// <summary>Releases the templates of the pieces; the panel itself stays.</summary>
    public new void Destroy()
    {
        _pieces.Clear();
        _worldCanvas = null;
    }

    /// <summary>Initialises the panel, or reloads its view if it is already initialised.</summary>
    public override void Init()
    {
        if (isInited)
            ReloadView();
        base.Init();
    }

    public override void HotFix()
    {
        base.HotFix();
        AddCamera();
    }

    protected override void InitPrivate()
    {
        _luaScript = Script;
        base.InitPrivate();
        _worldCanvas = World.Find("WorldCanvas")?.Get<Canvas>()?.Owner.Rect
            ?? throw new InvalidOperationException("A chapter's map needs an object 'WorldCanvas' with a canvas.");
        AddCamera();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Destroy();
    }

    private void AddCamera() => View?.Set("camera", World.FindAll<Camera>().FirstOrDefault(static camera => camera.Name == "WorldCamera"));

    private ScriptTable Bind(UIBase piece)
    {
        GetLuaViewFunction(piece.Owner);
        return SetLuaView(piece, null);
    }

    private UIBase Make(Template template, string name, SceneObject parent)
    {
        var made = template.Instantiate(parent);
        made.Name = name;
        // This panel keeps the piece's resources loaded.
        foreach (var widget in made.GetAllBelow<UIBase>(includeInactive: true))
            widget.root = this;
        return made.Get<UIBase>() ?? throw new InvalidDataException($"The template '{template.Name}' has no widget on its root.");
    }

    private Template Piece(string name)
    {
        if (!_pieces.TryGetValue(name, out var template) || !Alive(template))
            _pieces[name] = template = Load(name);
        return template;
    }

    private Template Load(string name) =>
        Resources?.GetRes<Template>(resUrl + name) ?? throw new KeyNotFoundException($"There is no template '{resUrl}{name}'.");
}
