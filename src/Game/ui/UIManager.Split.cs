using Plume;

// Large panels, parts of which are loaded only when they are needed.
public partial class UIManager
{
    /// <summary>Loads a part of an open panel and puts it in the place of its placeholder. Returns the part, or null on failure.</summary>
    /// <param name="view">The panel's view table, to which the part's widgets are added.</param>
    /// <param name="panelPath">The panel's path.</param>
    public SceneObject? LoadSplitTemplate(ScriptTable? view, string panelPath, string branchName, bool isAnimated = false)
    {
        if (view?.Get<LuaBehaviour>(LUA_VIEW_PREFIX_SELF) is not { } panel)
        {
            Log.Error($"LoadSplitTemplate():LuaView节点取得失败!(Node:{LUA_VIEW_PREFIX_SELF})");
            return null;
        }
        if (panel.Owner.Find(branchName) is not { } placeholder)
        {
            Log.Error($"LoadSplitTemplate(): panel '{panel.Name}' has no place for '{branchName}'.");
            return null;
        }
        if (placeholder.ChildCount > 0)
            return placeholder;
        var path = $"{panelPath}_splited/{branchName}";
        if (InstantiateAs<RectLayout>(path, false)?.Owner is not { } branch)
        {
            Log.Error($"LoadSplitTemplate():加载&实例化失败!(Path:{path})");
            return null;
        }
        Resources!.AssignGCKeyByAssetUrl(Mapped(path), ResManager.ResType.Template, panel);
        Replace(placeholder, branch, panel);
        if (!FillLuaView(panel, view, branchName))
            return null;
        if (isAnimated)
            panel.RefreshAnimator();
        return branch;
    }

    private static void Replace(SceneObject placeholder, SceneObject branch, LuaBehaviour panel)
    {
        branch.SetParent(panel.Owner, keepWorld: false);
        branch.SiblingIndex = placeholder.SiblingIndex;
        panel.LoadSplitGetLuaViewFunction(branch);
        branch.LocalPosition = placeholder.LocalPosition;
        branch.LocalRotation = placeholder.LocalRotation;
        branch.LocalScale = placeholder.LocalScale;
        if (placeholder.Rect is { } place && branch.Rect is { } rect)
            (rect.OffsetMin, rect.OffsetMax) = (place.OffsetMin, place.OffsetMax);
        branch.SetActive(placeholder.ActiveSelf);
        panel.LoadSplitTemplateDefaultRes(branch, panel);
        if (branch.Get<Canvas>() is { } canvas && placeholder.Get<Canvas>() is { } order)
            canvas.SortingOrder = order.SortingOrder;
        panel.SetSplitTemplateOrder(branch);
        placeholder.SetParent(null);
        placeholder.Destroy();
    }

    private static bool FillLuaView(LuaBehaviour parentLua, ScriptTable? view, string splitName)
    {
        if (view is null || splitName == "")
            return false;
        parentLua.SetLuaView(parentLua, view, splitName);
        return true;
    }
}
