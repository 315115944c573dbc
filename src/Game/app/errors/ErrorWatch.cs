/// <summary>Makes sure that every fatal error shows a page from which the player can quit: a plain one if the error scene doesn't open.</summary>
public sealed class ErrorWatch : Component
{
    // In seconds. A scene change that is already running finishes first, which takes longer on slow machines.
    private const double Timeout = 5, TimeoutDuringSceneChange = 30;

    private string _failure = "";
    private double _since;

    /// <summary>Watches from now on until the program ends.</summary>
    public static void Begin() => new SceneObject("ErrorWatch").Add<ErrorWatch>().Owner.KeepOverScenes();

    protected override void OnCreated() => Log.Received += OnLog;

    protected override void OnDestroyed() => Log.Received -= OnLog;

    protected override void OnFrame()
    {
        if (_failure == "" || ErrorPage.IsShown || IsHandled())
            return;
        ErrorPage.Show(_failure);
    }

    private void OnLog(string text, string stack, LogType type)
    {
        if (_failure != "" || type is not (LogType.Exception or LogType.Assert))
            return;
        _failure = text + "\n\n" + stack;
        _since = Clock.RealNow;
    }

    // Without a bus nothing handles the failure; with one, its error scene gets some time to open.
    private bool IsHandled() => ErrorDisplay.IsListening && CBus.Exists
        && (!CBus.Instance.errored || CBus.Instance.isErrorShown || Clock.RealNow < _since + (CBus.Instance.IsChangingScene ? TimeoutDuringSceneChange : Timeout));
}
