/// <summary>Lets the main scene continue after its camera animation. The game doesn't use this.</summary>
public class CameraTweenCallBack : Component
{
    private MainManager _mainManager = null!;

    public void CameraAniCallBack()
    {
        _mainManager.cameraTween = false;
        if (Alive(_mainManager.cam) && _mainManager.cam.Get<Animator>() is { } animator)
            animator.Enabled = false;
    }

    protected override void OnStarted() => _mainManager = Partner.Manager<MainManager>();
}
