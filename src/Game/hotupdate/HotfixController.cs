using System.Collections;
using Plume;

/// <summary>Updates the game's data before anything reads it: installs the shipped content, then newer files from the servers.</summary>
public partial class HotfixController
{
    /// <summary>The steps of the update.</summary>
    public enum State { CheckVersion, WriteVersionCfg, CompareIndex, DownloadPatch, DeletePatch, DeleteUnnecessaryAssets }

    public static HotfixController? Instance;

    private readonly ContentInstall _install = new(Folders.Installed, HotfixSetting.Instance.localPatchPath_l, HotfixSetting.Instance.versionFilePath);
    private readonly HotfixSetting _setting = HotfixSetting.Instance;
    private Component _component = null!;
    private Action? _callback;
    private SceneObject? _loadingCameraGO;
    private bool _isInstalling;
    private int _hasLookedForDamage;

    public ResManager? resManager;
    public JABProcessor jabProcessor = new();
    public HotfixThread hotfixThread = new();
    public ProcessGroup? hotfixGroup;
    public List<string> textList = [];
    public Dictionary<string, string[]> configDic = [];
    public TipsView? tipsView;
    public HotfixView? hotfixView;

    /// <summary>Whether something has to be downloaded.</summary>
    public bool isNeedHotfix;

    public bool isResetApp;

    /// <summary>The address of this program's files on the servers.</summary>
    public string ServerFolder => $"{_setting.serverPatch_l}{_setting.channelId}/{HotfixSetting.platform}/";

    private bool HasServer => _setting.serverIndex_l != "";

    /// <summary>Calls back when the data is up to date; at once when there is nothing to do.</summary>
    /// <param name="component">Has the canvas "loadingCanvas" below it, and runs the update's routines.</param>
    public void InitParams(Component component, Action? callback)
    {
        Instance = this;
        (_component, _callback, FileTool.isDownloadAbort) = (component, callback, false);
        Bundle.Damaged = LookForDamage;
        if (IsInstalled() && !HasServer)
        {
            ReadVersions();
            _callback?.Invoke();
            return;
        }
        LoadOriginPackText();
        LoadConfigFile();
        OpenViews();
        Execute();
    }

    /// <summary>Starts the update, or restarts it after a failure.</summary>
    public void Execute()
    {
        if (IsInstalled())
            CheckServers();
        else
            RoutineReg(Install());
    }

    /// <summary>The current step, as the player reads it.</summary>
    public string GetState() => _isInstalling ? OriginTexts.Find("installing") ?? "" : hotfixGroup?.currentState?.name ?? Text(UpdateText.Idle);

    /// <summary>From 0 to 1.</summary>
    public float GetStatePercent() => _isInstalling ? _install.Progress : hotfixGroup?.GetProgress() ?? 1;

    public bool IsShowProgress() => _isInstalling || hotfixGroup?.currentState is { isShowPercentBar: true };

    public string Text(UpdateText text) => textList.ElementAtOrDefault((int)text) ?? "";

    /// <summary>Lets the player retry a failed download; a file that differs from its description ends the update instead.</summary>
    public void DownloadFail()
    {
        if (hotfixThread.HasWrongFile)
            Refuse("A file isn't the one that its description promises.");
        else if (hotfixThread.CanNotWrite)
            TellOfDisk("a download can't be written");
        else
            tipsView!.Tips(Text(UpdateText.DownloadBroke), Text(UpdateText.Confirm), Text(UpdateText.Cancel), Execute, CanGoWithout ? Finish : GameLoop.Quit, false);
    }

    /// <summary>Tells the player that the disk is full or not writable. The update's downloads stay for the next try.</summary>
    public void TellOfDisk(string reason)
    {
        Log.Error($"The content can't be installed into {Folders.Persistent}: {reason}");
        Delete(ClearLeftovers);
        var (otherwise, then) = CanGoWithout ? ("goWithout", (Action)Finish) : ("quit", GameLoop.Quit);
        tipsView!.Tips($"{OriginTexts.Find("installFailed")}\n{Folders.Persistent}", OriginTexts.Find("tryAgain") ?? "", OriginTexts.Find(otherwise) ?? "", Execute, then, false);
    }

    /// <summary>Makes the next start replace damaged content, after a failure that it may have caused. Only the first call reads the files.</summary>
    public void LookForDamage()
    {
        if (Interlocked.Exchange(ref _hasLookedForDamage, 1) == 0)
            Engine.Background.Run(_install.RemoveDamaged, static task =>
            {
                if (CauseOf(task) is { } failure)
                    Log.Error($"The installed content can't be checked: {failure.Message}");
            });
    }

    /// <summary>Rejects the update, tells the player, and starts the game with the installed content.</summary>
    public void Refuse(string reason)
    {
        Log.Error("The update was refused: " + reason);
        tipsView!.OnlyConformTips(OriginTexts.Find("updateRefused") ?? "", Text(UpdateText.Confirm), Finish);
    }

    /// <summary>Runs a part of the update. Whatever it throws becomes a prompt, since nothing else would continue the update.</summary>
    internal void Try(Action part)
    {
        try
        {
            part();
        }
        // The update's end starts the game, which handles its own failures.
        catch (Exception failure) when (hotfixGroup is not null)
        {
            hotfixThread.StopDownload();
            ProcessAbstractCheckVersion.UseLastServer();
            if (failure is IOException or UnauthorizedAccessException)
                TellOfDisk(failure.Message);
            else
                Refuse(failure.ToString());
        }
    }

    public void RestartGame() => GameLoop.Quit();

    /// <summary>Aborts running downloads first.</summary>
    public void RestartGameAsync()
    {
        FileTool.isDownloadAbort = true;
        RoutineReg(Wait());

        IEnumerator Wait()
        {
            yield return null;
            RestartGame();
        }
    }

    public void RoutineReg(IEnumerator routine)
    {
        _component.StartRoutine(Steps());

        IEnumerator Steps()
        {
            using var end = routine as IDisposable;
            while (GoesOn())
                yield return routine.Current;
        }

        bool GoesOn()
        {
            var goesOn = false;
            Try(() => goesOn = routine.MoveNext());
            return goesOn;
        }
    }

    // A game server may need the newer version.
    private bool CanGoWithout => !GameSetting.Instance.hasServer && IsInstalled();

    // A folder that can't be read counts as not installed; the installation then fails as well, and reports it.
    private bool IsInstalled()
    {
        try
        {
            return !_install.IsNeeded();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private IEnumerator Install()
    {
        Task? done = null;
        _isInstalling = true;
        Engine.Background.Run(_install.Run, task => done = task);
        while (done is null || !done.IsFaulted && !hotfixView!.IsAtEnd)
            yield return null;
        _isInstalling = false;
        if (CauseOf(done) is not { } failure)
            CheckServers();
        else if (failure is IOException or UnauthorizedAccessException)
            TellOfDisk(failure.Message);
        else
            throw failure;
    }

    /// <summary>Why a task has failed, or null. Several files may fail at once, for one reason.</summary>
    internal static Exception? CauseOf(Task task) => task.Exception?.Flatten().InnerExceptions[0];

    private void CheckServers()
    {
        if (HasServer)
        {
            hotfixGroup ??= MakeGroup();
            Try(() => hotfixGroup.Execute((int)State.CheckVersion, Finish));
            return;
        }
        ReadVersions();
        Finish();
    }

    // Without an update server the version is only shown.
    private void ReadVersions()
    {
        try
        {
            _setting.ReadVersions();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure.Message);
        }
    }

    private static ProcessGroup MakeGroup()
    {
        var group = new ProcessGroup("Hotfix");
        void Add(State state, ProcessBase step, int next, float weight) => group.AddProcess((int)state, step, next, -1, weight);
        Add(State.CheckVersion, new ProcessHotfixCheckVersion(), (int)State.CompareIndex, 0.05f);
        Add(State.CompareIndex, new ProcessHotfixCompareFile(), (int)State.DownloadPatch, 0.05f);
        Add(State.DownloadPatch, new ProcessDownloadPatch(), (int)State.WriteVersionCfg, 0.8f);
        Add(State.WriteVersionCfg, new ProcessWriteVersionCfg(), (int)State.DeletePatch, 0.05f);
        Add(State.DeletePatch, new ProcessDeletePatch(), (int)State.DeleteUnnecessaryAssets, 0.05f);
        Add(State.DeleteUnnecessaryAssets, new ProcessDeleteUnnecessaryAssets(), -1, 0.05f);
        return group;
    }

    /// <summary>Both views are loaded from the installed content, through a temporary bus.</summary>
    private void OpenViews()
    {
        _loadingCameraGO = _component.Owner.Find("loadingCamera");
        _loadingCameraGO?.SetActive(true);
        resManager = new ResManager();
        CBus.Instance.RegManager("ResManager", resManager, Enum_System.OperationType.Destroy);
        var canvas = _component.Owner.Find("loadingCanvas");
        hotfixView = Open("OriginPack/UI/Loading/Downloading", canvas).Get<HotfixView>();
        tipsView = Open("OriginPack/UI/Tips/OriginTips", canvas).Get<TipsView>();
        tipsView!.OpenTips(false);
    }

    private SceneObject Open(string path, SceneObject? canvas)
    {
        var template = resManager!.GetRes<Template>(path) ?? throw new FileNotFoundException($"The installed content has no '{path}'.");
        UIBaseUtils.RefreshUiImageDefaultRes(template.Root);
        return template.Instantiate(canvas);
    }

    private void Finish()
    {
        Destroy();
        // Saves come before the downloads of an update that isn't installed yet.
        if (!HasRoom(0))
            DiscardDownloads();
        _callback?.Invoke();
    }

    private void Destroy()
    {
        hotfixGroup?.Destroy();
        hotfixGroup = null;
        hotfixThread.StopDownload();
        hotfixView!.Owner.Destroy();
        tipsView!.Owner.Destroy();
        resManager!.BatchUnload(true, true, null);
        CBus.Instance.Destroy();
        _loadingCameraGO?.SetActive(false);
    }
}
