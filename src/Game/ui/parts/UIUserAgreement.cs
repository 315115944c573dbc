/// <summary>The screen on which a new player accepts the rules, reads them, or leaves.</summary>
public class UIUserAgreement : Component
{
    private const string Sheet = "Group_CheckIn/Img_BG/";

    private SceneObject? _declinePrompt;
    private UIUserAgreementModel? _model;

    public void Init(UIUserAgreementModel model) => _model = model;

    /// <summary>Opens a web page, or a page that comes with the game, in the browser.</summary>
    public void OpenUrl(string url)
    {
        var isWeb = url.Contains("://");
        var page = isWeb ? url : Path.GetFullPath($"{Folders.Installed}/Resources/pages/{url}.{OriginTexts.Language}.html");
        ShowPlace(isWeb ? Platform.OpenPage(page) : Platform.OpenFile(page), page);
    }

    public void OnBtnUserAgreement() => OpenUrl(GameSetting.Instance.userAgreementPage);

    public void OnBtnPolicy() => OpenUrl(GameSetting.Instance.privacyPage);

    public void OnBtnChildPrivacy() => OpenUrl(GameSetting.Instance.childPrivacyPage);

    public void OnBtnList() => OpenUrl(GameSetting.Instance.sharedDataPage);

    public void OnBtnAccept() => _model?.FuncConfirm?.Invoke();

    /// <summary>Asks a player who declines to confirm that.</summary>
    public void OnBtnConfuse() => _declinePrompt?.SetActive(true);

    public void OnBtnExit() => GameLoop.Quit();

    public void OnBtnReadAgain() => _declinePrompt?.SetActive(false);

    protected override void OnCreated()
    {
        var setting = GameSetting.Instance;
        Bind(Sheet + "Btn_UserAgreement", OnBtnUserAgreement, setting.userAgreementPage != "");
        Bind(Sheet + "Btn_Policy", OnBtnPolicy, setting.privacyPage != "");
        Bind(Sheet + "Btn_ChildPrivacy", OnBtnChildPrivacy, setting.childPrivacyPage != "");
        Bind(Sheet + "Btn_List", OnBtnList, setting.sharedDataPage != "");
        Bind(Sheet + "Btn_Accept", OnBtnAccept);
        Bind(Sheet + "Btn_Confuse", OnBtnConfuse);
        Bind("Group_CheckInTip/Img_BG/Btn_Exit", OnBtnExit);
        Bind("Group_CheckInTip/Img_BG/Btn_ReadAgain", OnBtnReadAgain);
        _declinePrompt = Owner.Find("Group_CheckInTip");
        _declinePrompt?.SetActive(false);
    }

    // If no browser opens, the screen at least shows the page's address.
    private void ShowPlace(bool isOpened, string page)
    {
        if (Owner.Find(Sheet + "NoBrowser") is not { } line)
            return;
        line.SetActive(!isOpened);
        if (line.Get<Label>() is { } label)
            label.Text = OriginTexts.Find("Agreement/NoBrowser") + page;
    }

    // The button for a page without an address is hidden.
    private void Bind(string path, Action action, bool isThere = true)
    {
        if (Owner.Find(path) is not { } place)
            return;
        place.SetActive(isThere);
        place.Get<Button>()!.Clicked += action;
    }
}
