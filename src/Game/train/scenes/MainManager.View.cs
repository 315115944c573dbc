public partial class MainManager
{
    /// <summary>Fades the scan lines of a video tape in or out on the whole screen, over the given number of frames.</summary>
    public void SetTrainViewFilter(float time, bool status)
    {
        if (Partner.ManagerOrNone<UIManager>() is not { } panels)
        {
            Log.Error("找不到MainManager的Cam");
            return;
        }
        if (panels.UICamera is not { } camera)
        {
            Log.Error("找不到uIManager.UICamera ");
            return;
        }
        if (!status && time == 0 && camera.Get<VHSEffect>() is null)
            return;
        var effect = camera.Owner.GetOrAdd<VHSEffect>();
        if (status && time == 0)
            time = 1;
        _tween?.Kill();
        effect.Enabled = time > 0;
        if (time == 0)
            return;
        var (from, to) = status ? (0, 1) : (1, 0);
        effect.ScanPower = from;
        _tween = Tweens.Value(from, to, time / Screen.TargetFrameRate, power => effect.ScanPower = power, effect).OnComplete(() => effect.Enabled = status);
    }

    /// <summary>Shows or hides the camera of the scene behind the panels.</summary>
    public void SetEnvirmentCamera(bool isActive)
    {
        if (bgSceneName == "Home")
            return;
        var camera = curSceneName == TRAIN_MAP_SCENE_NAME ? Journey?.TranCamera : cam;
        if (Alive(camera))
            camera.SetActive(isActive);
    }

    public void ShowOrHideAll(bool isShow)
    {
        if (curSceneName != TRAIN_MAP_SCENE_NAME && Alive(cam))
            cam.SetActive(isShow);
        if (World.Active.Name == "Main")
            return;
        foreach (var root in World.Active.Roots.ToArray())
            root.SetActive(isShow);
    }
}
