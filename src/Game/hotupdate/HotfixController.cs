using System.Collections;
using Plume;

/// <summary>Brings the game's data up to date before anything reads it: the shipped content goes where patches go.</summary>
public class HotfixController
{
    public static HotfixController? Instance;

    private readonly ContentInstall install = new(Folders.Installed, HotfixSetting.Instance.localPatchPath_l);
    private Component _mono = null!;
    private Action? _callback;
    private ResManager? _resManager;
    private HotfixView? _view;
    private TipsView? _tipsView;
    private bool isWorking;

    /// <summary>Calls back when the data is ready; at once when it was ready before.</summary>
    /// <param name="component">Has the canvas "loadingCanvas" below it, and runs what takes time.</param>
    public void InitParams(Component component, Action? callback)
    {
        Instance = this;
        _mono = component;
        _callback = callback;
        if (IsReady())
        {
            _callback?.Invoke();
            return;
        }
        OpenViews();
        Execute();
    }

    /// <summary>Begins the work, or begins it anew after a failure.</summary>
    public void Execute() => _mono.StartRoutine(Install());

    /// <summary>What is being done, in the player's words.</summary>
    public string GetState() => OriginTexts.Find(isWorking ? "installing" : "idle") ?? "";

    /// <summary>From 0 to 1.</summary>
    public float GetStatePercent() => install.Progress;

    // A folder that can't even be looked at fails again at work, and then it is told of.
    private bool IsReady()
    {
        try
        {
            return !install.IsNeeded();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private IEnumerator Install()
    {
        Task<bool>? done = null;
        isWorking = true;
        Background.Run(() =>
        {
            install.Run();
            return true;
        }, task => done = task);
        while (done is null || !done.IsFaulted && !_view!.IsAtEnd)
            yield return null;
        isWorking = false;
        if (done.IsFaulted)
            TellOf(done.Exception.GetBaseException());
        else
            Finish();
    }

    private void TellOf(Exception failure)
    {
        Log.Error($"The content can't be installed into {Folders.Persistent}: {failure.Message}");
        if (failure is not (IOException or UnauthorizedAccessException))
            throw failure;
        _tipsView!.Tips($"{OriginTexts.Find("installFailed")}\n{Folders.Persistent}", OriginTexts.Find("tryAgain") ?? "", OriginTexts.Find("quit") ?? "", Execute, GameLoop.Quit, false);
    }

    /// <summary>Both views come from the installed content, through a bus that lives only as long as they do.</summary>
    private void OpenViews()
    {
        var bus = CBus.Instance;
        _resManager = new ResManager();
        bus.RegManager("ResManager", _resManager, Enum_System.OperationType.Destroy);
        var canvas = _mono.Owner.Find("loadingCanvas");
        _view = Open("OriginPack/UI/Loading/Downloading", canvas).Get<HotfixView>();
        _tipsView = Open("OriginPack/UI/Tips/OriginTips", canvas).Get<TipsView>();
        _tipsView!.OpenTips(false);
    }

    private SceneObject Open(string path, SceneObject? canvas)
    {
        var template = _resManager!.GetRes<Template>(path) ?? throw new FileNotFoundException($"The installed content has no '{path}'.");
        UIBaseUtils.RefreshUiImageDefaultRes(template.Root);
        return template.Instantiate(canvas);
    }

    private void Finish()
    {
        _view!.Owner.Destroy();
        _tipsView!.Owner.Destroy();
        _resManager!.BatchUnload(true, true, null);
        CBus.Instance.Destroy();
        _callback?.Invoke();
    }
}
