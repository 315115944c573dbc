/// <summary>The testers' panel, which gives the player whatever a test needs. It always exists, and a key shows it.</summary>
public partial class GMTool : Component
{
    private static LuaManager Lua => Partner.Manager<LuaManager>();

    private const Key PanelKey = Key.F2;
    private const float HintSeconds = 1;
    private const int LastGuide = 1000;

    public static GMTool? instance;

    private SceneObject _panel = null!;
    private SceneObject _hintImage = null!;
    private ButtonType _type;
    private float? _hintTime;
    private int _nextRole;

    public enum ButtonType
    {
        GetRole, GetEquipment, GetLevel, GetChapter, GetProp, GetMaterial, GetAllRoles, GetAllTuPo, GetAllJueXing, GetAllVelocrest,
        GetBattery, GetFurniture, GetGoods, GetFridgeItems, Enter, Cancel,
    }

    /// <summary>Whether the panel or the console is open; Escape then closes only that.</summary>
    public static bool IsOpen => ExternTarnConsole.IsOpen || Alive(instance) && instance._panel.ActiveSelf;

    /// <summary>Creates a new hidden panel, since a scene change unloads the sprites of the last one.</summary>
    public static void Begin()
    {
        if (Alive(instance))
            instance.Owner.Destroy();
        Partner.ManagerOrNone<ResManager>()?.GetRes<Template>("OriginPack/UI/Console/GMTool")?.Instantiate().KeepOverScenes();
    }

    /// <summary>Runs the action of a button.</summary>
    public void ButtonEvent(ButtonType type)
    {
        _type = type;
        switch (type)
        {
            case ButtonType.Enter:
                OnClickEnter();
                Show(false);
                break;
            case ButtonType.Cancel:
                Show(false);
                break;
            case ButtonType.GetAllRoles:
                Ask("roles", string.Join(',', _lists[ButtonType.GetRole].Select(role => $"{role.cellId}:1")));
                SetPlayerData();
                break;
            default:
                SetGrid(_lists[type]);
                break;
        }
    }

    public void Show(bool visible)
    {
        _panel.SetActive(visible);
        if (visible)
        {
            ShowPlayer();
            return;
        }
        foreach (var field in _panel.GetAllBelow<InputField>(includeInactive: true))
            field.Set("");
        HideGrid();
        _pending.Clear();
        _chosen.Clear();
        foreach (var grant in Grants)
            Caption(grant).Text = grant.Caption;
    }

    /// <summary>Shows a message for a moment.</summary>
    public void Hint(string text)
    {
        _hintImage.SetActive(true);
        _hintImage.Find("Text")!.Get<Label>()!.Text = text == "" ? "- 操作完成 -" : text;
        _hintTime = 0;
    }

    /// <summary>Hides the rooms of the train, or shows them again.</summary>
    public void SetActiveModel()
    {
        foreach (var room in World.Find("HomeMain/Home")?.Children.Where(child => child.Name == "Room").ToArray() ?? [])
            room.SetActive(!room.ActiveSelf);
    }

    /// <summary>Lets the scripts report the recent requests.</summary>
    public void SendBuyHero() => Lua.toLuaSendProtocolLog?.Invoke();

    public void WebTest() { }

    protected override void OnCreated()
    {
        instance = this;
        _panel = Owner.Find("BG")!;
        _hintImage = Owner.Find("Hint")!;
        BindButtons();
        ReadLists();
        Show(false);
        _hintImage.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (Input.KeyPressed(Key.Insert))
        {
            if (ExternTarnConsole.IsOpen)
                ExternTarnConsole.Close();
            else
                ExternTarnConsole.Show();
            return;
        }
        if (Input.KeyPressed(PanelKey))
            Show(!_panel.ActiveSelf);
        if (_hintTime is null || (_hintTime += Clock.RealDelta) <= HintSeconds)
            return;
        _hintImage.SetActive(false);
        _hintTime = null;
    }

    // Runs after the frame, so that the panel still counts as open when the game's windows check the key.
    protected override void OnAfterFrame()
    {
        if (IsOpen && Plume.WayOut.IsPressed)
            Plume.WayOut.Answer(ExternTarnConsole.IsOpen ? ExternTarnConsole.Close : () => Show(false));
    }

    private void BindButtons()
    {
        foreach (var grant in Grants)
            Bind($"Middle/{grant.Place}/Button", () => ButtonEvent(grant.Type));
        foreach (var (place, type) in Buttons)
            Bind(place, () => ButtonEvent(type));
        Bind("Others/OpenURL", static () => { });
        Bind("Others/Gender", () => Lua.SwitchGender?.Invoke(Hint));
        Bind("Others/GachaOnce", () => Gacha(1));
        Bind("Others/GachaTen", () => Gacha(10));
        Bind("Others/CloseGuidance", CloseGuidance);
    }

    private void Bind(string place, Action action) => _panel.Find(place)!.Get<Button>()!.Clicked += action;

    private void ShowPlayer()
    {
        _panel.Find("Account")!.Get<Label>()!.Text = "账号：" + Preferences.GetText("username");
        Lua.GetPlayerInfo?.Invoke(uid => _panel.Find("UID")!.Get<Label>()!.Text = "UID：" + uid);
    }

    private void CloseGuidance()
    {
        Lua.SendGuideNO?.Invoke("", LastGuide, 0, true);
        DataManager.Current.guideConfig!.ca.skipGuide = true;
        Hint("已关闭之后所有引导");
    }

    /// <summary>Gives the player the next roles in the list.</summary>
    private void Gacha(int times)
    {
        var roles = _lists[ButtonType.GetRole];
        if (roles.Count == 0)
            return;
        var drawn = Enumerable.Range(_nextRole, times).Select(index => roles[index % roles.Count].cellId).ToArray();
        _nextRole = (_nextRole + times) % roles.Count;
        Lua.GMGacha?.Invoke(string.Join('#', drawn));
    }
}
