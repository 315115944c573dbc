namespace Plume;

public partial class LuaBehaviour
{
    /// <summary>Takes up the panel's scripts as they are now, without closing it. What its data model holds stays.</summary>
    /// <exception cref="ScriptException">A script is broken; the panel may be half way between old and new.</exception>
    public void HotFix()
    {
        _luaScript = ScriptName;
        _cbus = CBus.Instance;
        _btnList.Clear();
        _uiTemplateDic = [];
        _currAllCallBack = [];
        var lua = _cbus.luaEnv!;
        LuaModules.Forget(lua, ModuleOf("View"));
        _view = Require(lua, "View");
        SetLuaView(this, _view);
        LuaModules.Forget(lua, ModuleOf("ViewFunction"));
        LuaModules.Forget(lua, ModuleOf("LuaBehaviour"));
        if (Require(lua, "LuaBehaviour") is { } result)
            (_luaBehaviour, _viewFunction) = (result.Get<ScriptTable>(1), result.Get<ScriptTable>(3));
        GetLuaViewFunction(Owner);
        foreach (var template in _uiTemplateDic.Keys)
            template.SetViewTablesAgain();
        _luaStart = Life<Action>("start");
        _luaUpdate = Life<Action>("update");
        _luaOnDestroy = Life<Action>("ondestroy");
        _serialize = Life<Func<string>>("serialize");
        _deserialize = Life<Action<string?>>("deserialize");
    }

    /// <summary>The same, and shows the panel as if it had just been opened.</summary>
    internal void ShowAnew()
    {
        var state = SerializeHistory();
        HotFix();
        if (IsActive)
            Deserialize(state == "" ? _lastParams : state);
    }
}
