/// <summary>Lets the main scene go on when its camera has arrived. The game doesn't use this.</summary>
public class CameraTweenCallBack : Component
{
    private MainManager mainManager = null!;

    public void CameraAniCallBack()
    {
        mainManager.cameraTween = false;
        if (Alive(mainManager.cam) && mainManager.cam.Get<Animator>() is { } animator)
            animator.Enabled = false;
    }

    protected override void OnStarted() => mainManager = Partner.Manager<MainManager>();
}
