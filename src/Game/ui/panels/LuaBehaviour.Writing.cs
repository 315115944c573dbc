namespace Plume;

// Generates a panel's scripts from its template.
public partial class LuaBehaviour
{
    private const string FirstBehaviour = """
        local View = require("__DIRNAME__/__DIRNAME__View")
        local DataModel = require("__DIRNAME__/__DIRNAME__DataModel")
        local ViewFunction = require("__DIRNAME__/__DIRNAME__ViewFunction")
        local Luabehaviour = {
            -- 序列化, 用于保存当前UI状态
            serialize = function()
            end,
            -- 打开新界面或者恢复历史界面时都会调用此函数
            -- @param: initParams, 打开新界面时候是Open()函数传参, 恢复历史界面时候是serialize()的返回值, 此参数可能会是nil或者空字符串, 这种情况直接Json.decode()会抛出error
            deserialize = function(initParams)
            end,
            awake = function()
            end,
            start = function()
            end,
            update = function()
            end,
            ondestroy = function()
            end,
            enable = function()
            end,
            disenable = function()
            end,
        }
        return {Luabehaviour, View, ViewFunction}

        """;

    private readonly OrderedDictionary<string, string> _newCallbacks = [];

    /// <summary>Generates the panel's scripts; code written by hand is kept.</summary>
    public void GenerateLuaCode()
    {
        _newCallbacks.Clear();
        CollectCallBacks(Owner);
        _luaScript = "UI" + Owner.Name;
        var folder = GameSetting.Instance.luaFileAddress + _luaScript;
        FileUtility.CheckDirectory(folder);
        var path = $"{folder}/{_luaScript}";
        GenerateLuaBehaviourCode(path + "LuaBehaviour.lua");
        GenerateLuaViewCode(path + "View.lua");
        GenerateLuaViewFunctionCode(path + "ViewFunction.lua");
        GenerateLuaDataModel(path + "DataModel.lua");
        Log.Info(_luaScript + "脚本生成成功");
    }

    /// <summary>Generates the behaviour module, unless it exists.</summary>
    public void GenerateLuaBehaviourCode(string path)
    {
        if (!File.Exists(path))
            File.WriteAllText(path, FirstBehaviour.Replace("__DIRNAME__", _luaScript).ReplaceLineEndings("\r\n") + "\r\n");
    }

    /// <summary>Generates the module that lists the contents of the view table.</summary>
    public void GenerateLuaViewCode(string path) => File.WriteAllText(path, ViewShape.Write(Owner));

    /// <summary>Generates the module with the functions that widgets call, or adds the missing ones to it.</summary>
    public void GenerateLuaViewFunctionCode(string path)
    {
        if (!File.Exists(path))
            File.WriteAllText(path, FunctionTable.Write(_luaScript!, _newCallbacks.Keys));
        else if (FunctionTable.Merge(File.ReadAllText(path), _luaScript![2..] + "_", _newCallbacks.Keys) is { } merged)
            File.WriteAllText(path, merged);
        else
            Log.Warning($"'{path}' has no table 'ViewFunction' and stays as it is.");
    }

    private static void GenerateLuaDataModel(string path)
    {
        if (!File.Exists(path))
            File.WriteAllText(path, "local DataModel = {}\r\nreturn DataModel\r\n");
    }

    // The view omits objects without a widget, and everything below them.
    private void CollectCallBacks(SceneObject thing)
    {
        foreach (var child in thing.Children)
        {
            if (GridTables.WidgetOf(child) is not { } widget)
                continue;
            foreach (var name in CallBacksOf(widget))
                _newCallbacks.TryAdd(name, name);
            var inside = widget is IGridWidget and not UIStaticGrid ? child.Find("Viewport/Grid") : child;
            if (inside is not null)
                CollectCallBacks(inside);
        }
    }

    /// <summary>The names of all functions that the widgets below an object may call.</summary>
    internal static IEnumerable<string> CallBacksBelow(SceneObject thing) => thing.GetAllBelow<UIBase>(includeInactive: true).SelectMany(CallBacksOf);

    private static IEnumerable<string> CallBacksOf(UIBase widget) => widget switch
    {
        UIBtn button =>
        [
            button.clickCallBackName,
            .. button.IsCanLongPress ? [button.longPressCallBackName] : Array.Empty<string>(),
            .. button.IsMove ? [button.moveEnterCallBackName, button.moveExitCallBackName] : Array.Empty<string>(),
        ],
        UIDrag drag => [drag.OnBeginDrag, drag.OnEndDrag, drag.OnDrag],
        UISlider slider => [slider.SliderValueEvent, slider.SliderDownEvent, slider.SliderUpEvent],
        UIScrollGrid grid => grid.IsTab ? [grid.TabCallBackName, grid.CallBackName] : [grid.CallBackName],
        UIScrollGridNew grid => grid.IsTab ? [grid.TabCallBackName, grid.CallBackName] : [grid.CallBackName],
        UIStaticGrid grid => [grid.CallBackName],
        UICustomScrollGrid grid => [grid.CallBackName],
        UIPage page => [page.PageViewCallBackName, page.PageDragCallBackName, page.PageDragCompleteCallBackName, page.PageDragBeginCallBackName],
        UIPageNew page => [page.PageViewCallBackName, page.PageDragCallBackName, page.PageDragCompleteCallBackName, page.PageDragBeginCallBackName],
        UIToggle toggle => [toggle.ToggleEvent],
        _ => [],
    };
}
