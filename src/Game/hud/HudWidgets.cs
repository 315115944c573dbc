using Plume;

/// <summary>Loads and releases the resources of the battle screen's widgets, since no panel does it for them.</summary>
internal static class HudWidgets
{
    public static List<UIBase> Load(SceneObject thing)
    {
        var widgets = Util.FindScriptsInAllChildren<UIBase>(thing);
        foreach (var widget in widgets)
        {
            widget.isBattleUI = true;
            widget.Init();
            widget.LoadDefaultRes();
        }
        return widgets;
    }

    public static void Release(List<UIBase> widgets)
    {
        foreach (var widget in widgets)
            if (Alive(widget))
                widget.ReleaseRes();
        widgets.Clear();
    }
}
