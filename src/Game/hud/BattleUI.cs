using Plume;

/// <summary>
/// The battle's screen: the hand of cards, energy, deck, counters and lessons. It reads the battle's state in every step,
/// even while the battle is paused, and turns presses and drags into operations of the player's side.
/// </summary>
public partial class BattleUI
{
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static CardFactory CardFactory => Partner.Factory<CardFactory>();
    private static DataManager Data => Partner.Manager<DataManager>();
    private static EffectFactory Effects => Partner.Factory<EffectFactory>();
    private static EventManager Events => Partner.Manager<EventManager>();
    private static LevelManager Levels => Partner.Manager<LevelManager>();
    private static MouseManager Pointer => Partner.Manager<MouseManager>();
    private static ReplayManager Replays => Partner.Manager<ReplayManager>();
    private static ResManager Resources => Partner.Manager<ResManager>();
    private static ShakeManager Shakes => Partner.Manager<ShakeManager>();
    private static SoundManager Sounds => Partner.Manager<SoundManager>();
    private static UIManager UI => Partner.Manager<UIManager>();
    private static UnitManager Units => Partner.Manager<UnitManager>();

    public SceneObject main;

    // Parents of what is drawn over the units in the battle's world.
    public SceneObject? BattleTagArea;
    public SceneObject? hpBarArea;
    public SceneObject? battleInfoAreaNA;
    public SceneObject? battleInfoAreaSkill;
    public SceneObject? battleInfoAreaComboNumber;

    public BossStatus? bossStatus;
    public CutInController? cutInController;
    public BattleUIWeather? weather;
    public BattleUIEnvironment? environment;
    public SceneObject? weatherEnvTF;
    public BattleUICoreBuff? coreBuff;
    public BattleUITrailCreator? trailCreator;

    private TeamData? _currentPlayerTeamData;
    private UIVideo? _skillVideo;
    private SceneObject? _cgCamera;

    /// <summary>Where the screen rests when nothing shakes it.</summary>
    private Vector3 _battleUIPosition;

    public BattleUI(SceneObject ui) => main = ui;

    private BattleConfigCA Rules => Data.battleConfig!.ca;

    private CardSystem? Cards => _currentPlayerTeamData?.cardSystem;

    /// <summary>Whether the screen is visible.</summary>
    public bool IsShown => main.Active && main.Get<CanvasGroup>() is not { Alpha: <= 0 };

    public void SetActive(bool isActive) => main.SetActive(isActive);

    public void PlayAnimation(string animationName) => main.Get<Animator>()?.Play(animationName);

    /// <summary>Places an effect over the energy bar.</summary>
    public void AddEnergyBarEffect(EffectBase effect) => _energyBar.AddEffect(effect);

    /// <summary>Places an effect at the upper end of the energy bar.</summary>
    public void AddEnergyBarEffectTop(EffectBase effect)
    {
        effect.SetParent(_barEffectNode);
        effect.SetLocalPosition(0, 0, 0);
    }

    /// <summary>Plays a film over the battle. The callback also runs when there is nothing to play.</summary>
    public void PlaySkillVideo(string path, bool isLoop, bool isPause, bool isStopBGM, Action? completeCallBack, bool isActiveAfterPrepared, Action? prepareCallBack)
    {
        if (_skillVideo is null)
        {
            completeCallBack?.Invoke();
            return;
        }
        _skillVideo.SetActive(true);
        _skillVideo.Play(path, isLoop, isPause, isStopBGM, completeCallBack, isActiveAfterPrepared, prepareCallBack);
    }

    /// <summary>Fades the film over the given number of frames.</summary>
    public void SkillVideoFade(int duration, float finalAlpha, float startAlpha, Action? action) => _skillVideo?.DoFade(duration, finalAlpha, startAlpha, action);

    public void CloseSkillVideo() => _skillVideo?.SetActive(false);

    /// <summary>Shows the story's ending instead of a result.</summary>
    public void ShowEndCG(Action callback)
    {
        SetActive(false);
        _cgCamera?.SetActive(true);
        if (_cgCamera?.Find("Ending")?.Get<GalEndingMain>() is { } ending)
            ending.StartCG(callback);
        else
            callback();
    }

    public void ShowDeckEffect() { }

    public Vector3 GetCardPosition()
    {
        var (pointer, hand) = (Pointer.GetMousePosition(), _hand.Position);
        return new(pointer.x - hand.x, pointer.y - hand.y, pointer.z);
    }
}
