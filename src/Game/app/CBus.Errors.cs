using ServerConnect;

public partial class CBus
{
    private const string ErrorSceneName = "Error";

    /// <summary>The text of the fatal error.</summary>
    public string errorMsg = "";

    /// <summary>What was running when the fatal error happened.</summary>
    public string errorExtension = "";

    /// <summary>Details of the fatal error: "logString", "stackTrace", "extension", "type".</summary>
    public Dictionary<string, string> _errorHandle = [];

    /// <summary>Set by the first fatal error; later ones are ignored.</summary>
    public bool errored;

    /// <summary>Whether the player sees what has happened.</summary>
    internal bool isErrorShown;

    /// <summary>Sends the report once the player has confirmed the prompt.</summary>
    public ErrorCQR? errorCQR;

    /// <summary>Ends the game after a fatal error: with the error scene, or with a prompt if the settings say so.</summary>
    public void ShowError(string msg)
    {
        var isSkipped = false;
        ErrorDisplay.Try(() => isSkipped = RUZUManager.BDBreak("CBus", "beforeShowError", this, msg));
        if (isSkipped || errored)
            return;
        // Set first, since the code below may fail as well.
        errored = true;
        errorMsg = msg;
        ErrorDisplay.Try(OEF.Instance.Clear);
        HotfixController.Instance?.LookForDamage();
        // A loading screen would hide the prompt, and a scene change close it.
        if (!GameSetting.Instance.isOpenErrorScene && !IsChangingScene && Find<LoadingManager>() is not { isLoading: true } && Find<LuaManager>()?.OnPromptConfirmOnly is { } prompt)
            ErrorDisplay.Try(() =>
            {
                prompt("*游戏已更新，请重新启动", "80601498", OnConfirm, false, false);
                isErrorShown = true;
            });
        else
            ErrorDisplay.Try(() => ChangeScene(ErrorSceneName));
        // The link to the simulator may not have been registered yet.
        ErrorDisplay.Try(() => Find<Q3AirManagerForSimulator>()?.Destroy());
    }

    /// <summary>Back to the login screen, forgetting the account; 1 forgets all of them.</summary>
    public void Logout(int index)
    {
        Preferences.Set("username", "");
        if (index == 1)
            Preferences.Set("AccountList", "");
        NewLogout();
    }

    /// <summary>Back to the login screen, keeping what is remembered.</summary>
    public void NewLogout()
    {
        Find<LoadingManager>()?.GiveUp();
        Partner.Manager<GuideManager>().ClearGuide();
        Find<ServerConnectManager>()?.ClearAllProtocol();
        Partner.Manager<LuaManager>().ClearLua?.Invoke(null);
        if (World.Active.Name == "Login" && !IsChangingScene)
        {
            // At its end, the film of a departure would lead to the train.
            Find<VideoManager>()?.BreakOff();
            var panels = Partner.Manager<UIManager>();
            panels.GoBack(true, 1);
            panels.Open("UI/Login/Login");
        }
        else
            ChangeScene("Login");
    }

    /// <summary>Forgets the installed version and quits, so that the next start installs everything again.</summary>
    public void Restore() => FileTool.DeleteFile(HotfixSetting.Instance.versionFilePath, GameLoop.Quit);

    private void OnConfirm()
    {
        errorCQR = new ErrorCQR();
        errorCQR.Init("");
        errorCQR.SendConnect();
    }
}
