using System.Text.RegularExpressions;
using Plume;

/// <summary>
/// Shows an instance of another template ("Prefab") as a part of the panel. With <see cref="UseLuaTable"/> the panel's script finds the
/// instance's widgets in this widget's table under "Group_CommonTable", and handles the instance's buttons.
/// </summary>
public partial class UITemplate : UIBase
{
    private const string CommonTable = "Group_CommonTable";

    public string? ResPath;
    public bool UseLuaTable;

    private string? _resPath;
    private SceneObject? _instance;
    private ScriptTable? _viewBase;
    private ScriptTable? _viewFunction;
    private ScriptTable? _viewChild;
    private CBus? _cbus;

    /// <summary>The present instance. This widget binds it to the panel's scripts, not the panel.</summary>
    internal SceneObject? Copy => _instance;

    /// <summary>Sets the table of this widget in the panel's view, and the panel's functions.</summary>
    public void SetViewTables(ScriptTable? viewBase, ref ScriptTable? viewFunction)
    {
        _viewBase = viewBase;
        _viewFunction = viewFunction;
    }

    /// <summary>Adds the present instance to the panel's tables again, after the scripts were reloaded.</summary>
    internal void SetViewTablesAgain()
    {
        if (UseLuaTable && Alive(_instance))
            SetLuaData(_instance);
    }

    /// <summary>Shows another template in place of the present one; an empty path shows none.</summary>
    public void SetData(string? resPath)
    {
        if (resPath == _resPath)
            return;
        _viewChild = null;
        _instance?.DestroyNow();
        _instance = null;
        _resPath = resPath;
        if (LoadWidgetRes<Template>(resPath) is not { } template)
            return;
        _instance = template.Instantiate(Owner);
        _instance.LocalPosition = default;
        if (UseLuaTable)
            SetLuaData(_instance);
        LoadWidgets(_instance);
    }

    public override void LoadDefaultRes()
    {
        base.LoadDefaultRes();
        SetData(ResPath);
    }

    public override void ReleaseRes()
    {
        SetData("");
        base.ReleaseRes();
    }

    public override void Clear()
    {
        _viewFunction = _viewChild = null;
        _cbus = null;
        base.Clear();
    }

    protected override void InitPrivate()
    {
        _cbus = CBus.Instance;
        base.InitPrivate();
    }

    // A template within another template's instance isn't part of a panel's view.
    private void SetLuaData(SceneObject instance)
    {
        if (_viewBase is null || _viewFunction is null)
            return;
        if (instance.Get<UIGroup>() is not { } group)
        {
            Log.Error($"The template '{_resPath}' has no UIGroup on its root, so '{root?.Name}' can't reach its widgets.");
            return;
        }
        var lua = _cbus!.luaEnv!;
        _viewChild = SetLuaView(lua, lua.Get<ScriptTable>("plume_mt"), group);
        GetLuaViewFunction(instance);
        _viewBase.Set(CommonTable, _viewChild);
    }

    private ScriptTable SetLuaView(LuaEnvironment lua, ScriptTable? metatable, UIBase widget)
    {
        var table = lua.NewTable();
        table.SetMetatable(metatable);
        table.Set("self", widget);
        foreach (var child in widget.Owner.Children)
        {
            if (GridTables.WidgetOf(child) is not { } inner)
                continue;
            if (inner is IGridWidget grid and not UICustomScrollGrid)
                table.Set(child.Name, GridTables.Make(lua, grid, cell => SetLuaView(lua, metatable, cell)));
            else if (child.ChildCount > 0 || inner is UIGroup)
                table.Set(child.Name, SetLuaView(lua, metatable, inner));
            else
                table.Set(child.Name, inner);
            inner.InitEnv(_viewChild);
        }
        return table;
    }

    private void GetLuaViewFunction(SceneObject thing)
    {
        foreach (var child in thing.Children)
        {
            if (child.Name.CustomStartsWith("Btn"))
            {
                if (child.Get<UIBtn>() is not { } button)
                    continue;
                Bind(button);
            }
            GetLuaViewFunction(child);
        }
    }

    // The names of the callbacks consist of the name of this widget's parent and the button's number.
    private void Bind(UIBtn button)
    {
        if (button.IsCanLongPress)
            button._luaBtnLongPress = Function(button.longPressCallBackName);
        if (button.IsMove)
        {
            button._luaBtnMoveEnter = Function(button.moveEnterCallBackName);
            button._luaBtnMoveExit = Function(button.moveExitCallBackName);
        }
        var number = int.TryParse(Digits().Match(button.Name).ValueSpan, out var found) ? found : 1;
        var kind = button.Name.Contains("Btn_ClueBG", StringComparison.Ordinal) ? "01" : "00";
        button._luaBtnClick = Function($"{Owner.Parent?.Name}_Prefab_Btn{kind}{number}_Click");
    }

    private Action<UIBtn, string>? Function(string name) =>
        ScriptGuard.Wrap(_viewFunction!.Get<Action<UIBtn, string>>(name), $"The panel '{root?.Name}' fails at {name}");

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Digits();
}
