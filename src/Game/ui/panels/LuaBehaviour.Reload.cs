namespace Plume;

public partial class LuaBehaviour
{
    /// <summary>Reloads the panel's scripts without closing it. Its data model is kept.</summary>
    /// <exception cref="ScriptException">A script fails; the panel may have a mix of old and new scripts.</exception>
    public virtual void HotFix()
    {
        _luaScript = ScriptName;
        _cbus = CBus.Instance;
        _buttons.Clear();
        _tablesByTemplate = [];
        _widgetsByCallback = [];
        var lua = _cbus.luaEnv!;
        LuaModules.Forget(lua, ModuleOf("View"));
        _view = Require(lua, "View");
        SetLuaView(this, _view);
        LuaModules.Forget(lua, ModuleOf("ViewFunction"));
        LuaModules.Forget(lua, ModuleOf("LuaBehaviour"));
        if (Require(lua, "LuaBehaviour") is { } result)
            (_luaBehaviour, _viewFunction) = (result.Get<ScriptTable>(1), result.Get<ScriptTable>(3));
        GetLuaViewFunction(Owner);
        foreach (var template in _tablesByTemplate.Keys)
            template.SetViewTablesAgain();
        FindLife();
    }

    /// <summary>Reloads the panel's scripts and, if it is open, opens it again in its present state.</summary>
    internal void ShowAnew()
    {
        var state = SerializeHistory();
        if (!IsActive)
        {
            HotFix();
            return;
        }
        // Only the old scripts know what they have to put back.
        OnDisabled();
        HotFix();
        OnEnabled();
        Deserialize(state == "" ? _lastParameters : state);
    }
}
