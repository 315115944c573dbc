using Plume;

// The panels' canvas, their sorting order, and the cache of closed panels.
public partial class UIManager
{
    private const int PanelSortingOrderDefault = 500;
    private const int PanelSortingOrderOffSet = 10;
    private const int PanelSortingOrderMin = 300;
    private const int PanelSortingOrderMax = 20000;
    private const int StepsBetweenChecks = 600;

    /// <summary>Panels that the cache never removes.</summary>
    public static List<string> dontDestoryList = ["UI/MainUI/MainUI", "UI/Common/NetMask"];

    /// <summary>The parent of all panels.</summary>
    public SceneObject? uiCanvas;

    /// <summary>The closed panels in the cache, the last closed first.</summary>
    private List<string> _closedPanels = null!;
    private SceneObject? _canvas;
    private SceneObject? _loadingCanvas;
    private Camera? _uiCamera;
    private int _stepsSinceCheck;

    public Camera? UICamera => Alive(_uiCamera) ? _uiCamera : _uiCamera = FindCamera();

    private SceneObject? LoadingCanvas => Alive(_loadingCanvas) ? _loadingCanvas : _loadingCanvas = CBus.Instance.mainGO?.Find("loadingCanvas");

    public SceneObject? GetCanvas()
    {
        if (!Alive(_canvas))
        {
            _canvas = World.Find("Canvas");
            uiCanvas = _canvas?.Find("UICanvas");
            // A template can't refer to a camera in another template.
            if (_canvas?.Get<Canvas>() is { Place: CanvasPlace.Camera } canvas && !Alive(canvas.Camera))
                canvas.Camera = UICamera;
        }
        return _canvas;
    }

    /// <summary>Fits a node horizontally into the screen's safe area.</summary>
    public void ApplySafeArea(SceneObject node)
    {
        if (node.Rect is not { } rect)
            return;
        var width = GameSetting.Instance.screenWidthOrigin;
        var area = GetSafeArea();
        rect.AnchorMin = new(area.x / width, 0);
        rect.AnchorMax = new(area.Right / width, 1);
    }

    /// <summary>Scales a node until its first child covers the screen.</summary>
    public void ApplySafeAreaForVideo(SceneObject node)
    {
        var size = node.Children[0].Rect!.SizeDelta;
        var scale = MathF.Max(Screen.Width / size.x, Screen.Height / size.y);
        node.LocalScale = new(scale, scale, node.LocalScale.z);
    }

    /// <summary>
    /// Called when a panel has closed: adds it to the cache, and removes the oldest panels beyond the cache's capacity. With a negative one all
    /// panels stay, and keep their templates loaded.
    /// </summary>
    public void AfterPanelFadeOut(LuaBehaviour panel)
    {
        // A panel that was destroyed while it faded out may have a successor already.
        if (GetPanel(panel.url) != panel)
            return;
        var room = GameSetting.Instance.WIP_PANEL_POOL_CAP;
        if (room == 0)
            DestroyTemplate(panel.url);
        else if (room > 0 && !dontDestoryList.Contains(panel.url))
        {
            _closedPanels.Remove(panel.url);
            _closedPanels.Insert(0, panel.url);
            Dispose(_closedPanels.Count - room);
        }
    }

    public void DestroyTemplate(string path)
    {
        if (GameSetting.Instance.logSwitch_resLoader)
            Log.Info("销毁面板：" + path);
        if (!_panels.Remove(path, out var panel))
            return;
        Resources?.ReleaseGCKey(panel);
        if (Alive(panel))
            panel.Owner.Destroy();
        _openPanels.RemoveAll(entry => entry.url == path);
    }

    /// <summary>Destroys all closed panels in the cache.</summary>
    public void FlushDispose() => Dispose(int.MaxValue);

    private void Dispose(int count)
    {
        for (var index = _closedPanels.Count - 1; index >= 0 && count > 0; index--)
        {
            var path = _closedPanels[index];
            if (!_panels.TryGetValue(path, out var panel) || !Alive(panel) || panel.Owner.ActiveSelf)
                continue;
            DestroyTemplate(path);
            _closedPanels.RemoveAt(index);
            count--;
        }
    }

    // Both sides get the same margin, even if only one of them is covered.
    private static Rect GetSafeArea()
    {
        var setting = GameSetting.Instance;
        var area = setting.safeAreaOrigin;
        var (left, right) = (area.x, setting.screenWidthOrigin - area.Right);
        if (left > right)
            area.width -= left;
        else if (right > left)
            (area.x, area.width) = (area.x + right, area.width - right);
        return new(area.x, 0, area.width, setting.screenHeightOrigin);
    }

    private void InitCanvas()
    {
        _uiCamera = FindCamera();
        if (GameSetting.Instance.isCheckUIOpen)
            OEF.Instance.AddCantPauseLink(this, UpdateCantPause);
    }

    private void ForgetCanvas()
    {
        _canvas = uiCanvas = null;
        _uiCamera = null;
    }

    private static Camera? FindCamera()
    {
        Camera? main = null;
        foreach (var camera in World.FindAll<Camera>())
        {
            if (camera.Name == "UICamera")
                return camera;
            if (camera.Name == "Main Camera")
                main = camera;
        }
        return main;
    }

    private void HandlePanelSortingOrder()
    {
        var order = PanelSortingOrderDefault;
        foreach (var path in _openPanels.Select(entry => entry.url).Concat(_tips))
        {
            _panels.GetValueOrDefault(path)?.SetCanvasOrder(order);
            order = Math.Clamp(order + PanelSortingOrderOffSet, PanelSortingOrderMin, PanelSortingOrderMax);
        }
    }

    private void UpdateCantPause()
    {
        if (_stepsSinceCheck++ < StepsBetweenChecks)
            return;
        _stepsSinceCheck = 0;
        CheckUIOpen();
    }

    // Without any panel the player could do nothing.
    private void CheckUIOpen()
    {
        if (_panels.Values.Any(panel => Alive(panel) && panel.IsActive))
            return;
        if (GameSetting.Instance.logSwitch_ui)
            Log.Info("最近的ui栈历史为：" + string.Concat(_history.Select(entry => entry.url + ",")));
        GoHome();
    }
}
