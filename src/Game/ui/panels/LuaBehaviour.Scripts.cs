namespace Plume;

// The panel's Lua modules: the view, the behaviour, and the functions that widgets call.
public partial class LuaBehaviour
{
    private const string Self = "self";

    // The first prefix that matches an object's name counts.
    private static readonly (string Word, Action<LuaBehaviour, SceneObject> Bind)[] Binders =
    [
        ("Btn", static (panel, child) => panel.Bind(child.Get<UIBtn>())),
        ("Drag", static (panel, child) => panel.Bind(child.Get<UIDrag>())),
        ("Slider", static (panel, child) => panel.Bind(child.Get<UISlider>())),
        ("ScrollGrid", static (panel, child) => panel.Bind(child.Get<UIScrollGrid>())),
        ("CustomScrollGrid_", static (panel, child) => panel.Bind(child.Get<UICustomScrollGrid>())),
        ("NewScrollGrid", static (panel, child) => panel.Bind(child.Get<UIScrollGridNew>())),
        ("StaticGrid", static (panel, child) => panel.Bind(child.Get<UIStaticGrid>())),
        ("Page", static (panel, child) => panel.Bind(child.Get<UIPage>())),
        ("NewPage", static (panel, child) => panel.Bind(child.Get<UIPageNew>())),
        ("Toggle", static (panel, child) => panel.Bind(child.Get<UIToggle>())),
    ];

    private void LoadScripts(LuaEnvironment lua)
    {
        if (string.IsNullOrEmpty(_luaScript))
            _luaScript = ScriptName;
        RunScripts(lua);
        GetLuaViewFunction(Owner);
        FindLife();
        Life<Action>("awake")?.Invoke();
    }

    private void FindLife()
    {
        _luaStart = Life<Action>("start");
        _luaUpdate = Life<Action>("update");
        _luaOnDestroy = Life<Action>("ondestroy");
        _serialize = Life<Func<string>>("serialize");
        _deserialize = Life<Action<string?>>("deserialize");
        _refresh = Life<Action>("refresh");
        _luaEnable = Life<Action>("enable");
        _luaDisEnable = Life<Action>("disenable");
    }

    protected ScriptTable? View => _view;

    /// <summary>Gets the view table from the scripts again and fills it.</summary>
    protected void ReloadView()
    {
        _view = Require(_cbus!.luaEnv!, "View");
        SetLuaView(this, _view, null);
    }

    private string ScriptName => "UI" + Owner.Name.Replace("(Clone)", "");

    // A panel whose scripts are missing or broken still shows what its template has.
    private void RunScripts(LuaEnvironment lua)
    {
        _luaBehaviour = _viewFunction = null;
        try
        {
            _view = Require(lua, "View");
            SetLuaView(this, _view, null);
            var result = Require(lua, "LuaBehaviour");
            _luaBehaviour = result?.Get<ScriptTable>(1) ?? throw new InvalidDataException($"{ModuleOf("LuaBehaviour")}.lua returns no behaviour");
            _viewFunction = result.Get<ScriptTable>(3);
        }
        catch (Exception failure) when (failure is ScriptException or InvalidDataException)
        {
            ScriptGuard.Tell($"{PanelName} has no scripts", failure);
        }
    }

    private string PanelName => $"The panel '{Owner.Name.Replace("(Clone)", "")}'";

    private T? Life<T>(string name) where T : Delegate => ScriptGuard.Wrap(_luaBehaviour?.Get<T>(name), $"{PanelName} fails at {name}");

    private ScriptTable? Require(LuaEnvironment lua, string part) => LuaModules.Require(lua, ModuleOf(part), part) as ScriptTable;

    private string ModuleOf(string part) => $"{_luaScript}/{_luaScript}{part}";

    /// <summary>Fills a table with the widgets below a component's object, by their names.</summary>
    /// <param name="splitNode">The only child to add; null adds all.</param>
    public ScriptTable SetLuaView(Component self, ScriptTable? table, string? splitNode = null)
    {
        table ??= _cbus!.luaEnv!.NewTable();
        table.SetMetatable(_cbus!.luaEnv!.Get<ScriptTable>("plume_mt"));
        table.Set(Self, self);
        if (self is UITemplate template)
            _tablesByTemplate!.TryAdd(template, table);
        foreach (var child in self.Owner.Children)
        {
            if (!string.IsNullOrEmpty(splitNode) && child.Name != "" && child.Name != splitNode || GridTables.WidgetOf(child) is not { } widget)
                continue;
            if (widget is UIBtn button && child.ChildCount > 0)
                _buttons.Add(button);
            if (widget is IGridWidget grid)
                table.Set(child.Name, GridTables.Make(_cbus.luaEnv, grid, cell => SetLuaView(cell, null)));
            else if (child.ChildCount > 0 || widget is UIGroup or UITemplate)
                // A script may have stored the child's table, so it is filled again.
                table.Set(child.Name, SetLuaView(widget, table[child.Name] as ScriptTable));
            else
                table.Set(child.Name, widget);
            widget.InitEnv(_view);
        }
        return table;
    }

    /// <summary>Initialises all widgets below an object and binds their callbacks.</summary>
    public void GetLuaViewFunction(SceneObject transform)
    {
        var copy = transform.Get<UITemplate>()?.Copy;
        for (var index = 0; index < transform.ChildCount; index++)
        {
            var child = transform.Children[index];
            if (child == copy)
                continue;
            GetLuaViewFunctionBase(child);
            GetLuaViewFunction(child);
        }
    }

    /// <summary>Initialises and binds a branch that was added to the panel later, including its root.</summary>
    public void LoadSplitGetLuaViewFunction(SceneObject transform)
    {
        InitUIBase(transform);
        GetLuaViewFunction(transform);
        GetLuaViewFunctionBase(transform);
    }

    private void InitUIBase(SceneObject transform)
    {
        if (WidgetPrefixes.Find(transform, WidgetUse.Bind) is not { } widget)
        {
            if (WidgetPrefixes.Promised(transform) is { } kind && transform.Get(kind) is null)
                Log.Warning($"{PanelName} lacks the {kind.Name} of '{transform.Name}'.");
            return;
        }
        if (widget is UITemplate { UseLuaTable: true } template && _tablesByTemplate!.TryGetValue(template, out var table))
            template.SetViewTables(table, ref _viewFunction);
        widget.root = this;
        widget.Init();
    }

    private void GetLuaViewFunctionBase(SceneObject child)
    {
        InitUIBase(child);
        foreach (var (word, bind) in Binders)
            if (child.Name.CustomStartsWith(word))
            {
                bind(this, child);
                break;
            }
    }

    private void Bind(UIBtn? button)
    {
        if (button is null)
            return;
        if (button.IsCanLongPress)
            button._luaBtnLongPress = Function<Action<UIBtn, string>>(button.longPressCallBackName);
        if (button.IsMove)
        {
            button._luaBtnMoveEnter = Function<Action<UIBtn, string>>(button.moveEnterCallBackName);
            button._luaBtnMoveExit = Function<Action<UIBtn, string>>(button.moveExitCallBackName);
        }
        var name = button.clickCallBackName;
        button._luaBtnClick = Function<Action<UIBtn, string>>(name);
        Record(name, button);
    }

    private void Bind(UIDrag? drag) =>
        drag?.SetDragEvent(Function<Action<string, Vector3>>(drag.OnBeginDrag), Function<Action<string, Vector3>>(drag.OnEndDrag), Function<Action<string, Vector3>>(drag.OnDrag));

    private void Bind(UISlider? slider) =>
        slider?.SetSliderEvent(Function<Action<UISlider, float>>(slider.SliderValueEvent), Function<Action<UISlider>>(slider.SliderDownEvent), Function<Action<UISlider>>(slider.SliderUpEvent));

    private void Bind(UIToggle? toggle) => toggle?._luaToggleClick = Function<Action<UIToggle, bool>>(toggle.ToggleEvent);

    private void Bind(UIStaticGrid? grid) => grid?.SetLuaGrid(Function<CallParamWithTableAndInt>(grid.CallBackName));

    private void Bind(UICustomScrollGrid? grid)
    {
        if (grid is null)
            return;
        grid.SetLuaGrid(Function<Action>(grid.CallBackName));
        Record(grid.CallBackName, grid);
    }

    private void Bind<T>(GridWidget<T>? grid) where T : RecyclingGrid
    {
        if (grid is null)
            return;
        grid.SetLuaGrid(Function<CallParamWithTableAndInt>(grid.FillName));
        Record(grid.FillName, grid);
    }

    private void Bind<T>(PageWidget<T>? page) where T : PageController
    {
        if (page is null)
            return;
        Bind((GridWidget<T>)page);
        page.SetPageDragEvent(Function<Action<float>>(page.PageDragCallBackName));
        page.SetPageDragCompleteEvent(Function<Action<int>>(page.PageDragCompleteCallBackName));
        page.SetPageDragBeginEvent(Function<Action<float>>(page.PageDragBeginCallBackName));
    }

    private T? Function<T>(string name) where T : Delegate => ScriptGuard.Wrap(_viewFunction?.Get<T>(name), $"{PanelName} fails at {name}");

    private void Record(string name, UIBase widget)
    {
        if (!_widgetsByCallback!.TryGetValue(name, out var widgets))
            _widgetsByCallback[name] = widgets = [];
        widgets.Add(widget);
    }
}
