using Plume;

/// <summary>Asks a new player to accept the rules, once. Until then nothing else of the game runs.</summary>
public class UserAgreementComp
{
    private const string Preference = "UserAgreementConfirm";

    private Action? _onConfirmed;
    private ResManager? _resManager;
    private SceneObject? _panel;

    /// <summary>Calls back when the player has accepted, or at once if that was in an earlier run.</summary>
    public void Init(Component? mono, Action? confirm)
    {
        if (IsConfirmed())
        {
            confirm?.Invoke();
            return;
        }
        _onConfirmed = confirm;
        // The game's managers aren't registered yet, so this one lives only until the player has accepted.
        _resManager = new ResManager();
        CBus.Instance.RegManager("ResManager", _resManager, Enum_System.OperationType.Destroy);
        var template = _resManager.GetRes<Template>("OriginPack/UI/UserAgreement/UserAgreement", null, true)
            ?? throw new FileNotFoundException("The installed content has no user agreement.");
        UIBaseUtils.RefreshUiImageDefaultRes(template.Root);
        _panel = template.Instantiate(World.Find("Canvas/UICanvas"));
        _panel.Add<UIUserAgreement>().Init(new UIUserAgreementModel { FuncConfirm = OnConfirm });
    }

    public bool IsConfirmed() => Preferences.GetInt(Preference) == 1;

    public void OnConfirm()
    {
        Preferences.Set(Preference, 1);
        _panel?.Destroy();
        _resManager?.BatchUnload(true, true, null);
        CBus.Instance.Destroy();
        _onConfirmed?.Invoke();
    }
}
