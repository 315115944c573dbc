using Plume;

public partial class BattleUI
{
    private SceneObject _cardArea = null!;

    /// <summary>Finds the parts of the screen's template, and starts to follow the battle.</summary>
    public void Init()
    {
        InitAreas();
        _skillVideo = main.Find("Video_Skill")?.Get<UIVideo>();
        _cardArea = main.Part("CardArea");
        InitEnergy();
        InitHand();
        InitButtons();
        InitPress();
        bossStatus = main.Part("BossStatus").GetOrAdd<BossStatus>();
        bossStatus.SetActive(false);
        InitGuide();
        InitCounters();
        InitWeather();
        _cgCamera = main.Scene.Roots.FirstOrDefault(root => root.Name == "CGCamera");
        _cgCamera?.SetActive(false);
        _battleUIPosition = main.LocalPosition;
        OEF.Instance.AddCantPauseLink(this, Update);
        Battle.Screen = this;
    }

    public void Destroy()
    {
        OEF.Instance.Remove(this);
        Events.RemoveListenersOf(this);
        DestroyButtons();
        DestroyHand();
        DestroyMoves();
        DestroyPress();
        DestroyGuide();
        _buffCountMain.Destroy();
        _damageCount.Destroy();
        cutInController?.Destroy();
        trailCreator?.Destroy();
        weather?.Destroy();
        environment?.Destroy();
        coreBuff?.Destroy();
        _waitingSounds.Clear();
    }

    private void InitAreas()
    {
        hpBarArea = Area("HpBar");
        for (var index = hpBarArea.ChildCount - 1; index >= 0; index--)
            hpBarArea.Children[index].Destroy();
        var numbers = Area("DmgNumber");
        battleInfoAreaNA = Area("NA", numbers);
        battleInfoAreaSkill = Area("Skill", numbers);
        battleInfoAreaComboNumber = Area("Combo", numbers);
        BattleTagArea = Area("BattleTag");
    }

    private void InitCounters()
    {
        _buffCountMain = new BuffCountMain(ToPanels("BuffCount"));
        _damageCount = new DamageCount(ToPanels("ImmediateDamage"));
        cutInController = new CutInController(ToPanels("CutIn"));
        trailCreator = new BattleUITrailCreator();
        _timerAndWave = new TimerAndWave();
        _timerAndWave.Init(main.Part("Group_Count"));
    }

    private void InitWeather()
    {
        weatherEnvTF = main.Part("WeatherEnv");
        weather = new BattleUIWeather();
        weather.Init(weatherEnvTF.Part("Weather"));
        environment = new BattleUIEnvironment();
        environment.Init(weatherEnvTF.Part("Environment"));
        coreBuff = new BattleUICoreBuff();
        coreBuff.Init(main.Part("CoreBuff"));
    }

    // These parts lie in front of the screen, and stay visible when it is hidden.
    private SceneObject ToPanels(string name)
    {
        var part = main.Part(name);
        UI.GetCanvas();
        part.SetParent(UI.uiCanvas, keepWorld: false);
        return part;
    }

    private static SceneObject Area(string name, SceneObject? parent = null) =>
        (parent is null ? World.Find("/" + name) : parent.Find(name)) ?? new SceneObject(name, parent);
}
