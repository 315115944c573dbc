using System.Globalization;

// The buttons of the screen, and its sounds.
public partial class BattleUI
{
    private readonly List<waitingSound> _waitingSounds = [];
    private Deck _deck = null!;
    private SceneObject _graveyard = null!;
    private Image _graveEffect = null!;
    private Label _graveCount = null!;
    private int _shownGraveCount = -1;
    private SceneObject _pauseButton = null!;
    private Button _discardButton = null!;
    private Image _discardCooldown = null!;
    private ShownEffect _discardEffect;

    /// <summary>The discard button is shown as ready.</summary>
    private bool _isDiscardActive;

    // Scripts that guide the player may lock the buttons.
    private bool _isDeckButtonActive = true;
    private bool _isDiscardButtonActive = true;

    public void DeckBtnOnClick()
    {
        if (_isDeckButtonActive)
            UI.Open("UI/CardYardOnBattle/CardYard");
    }

    /// <summary>Stops the battle and asks whether to leave it.</summary>
    public void BtnConfigClick()
    {
        // Leaving while the last foe falls, or during the short celebration, would lose a battle that is won.
        if (Levels.IsWon)
            return;
        PutBack();
        Partner.Manager<LuaManager>().OnPrompt?.Invoke("80600065", "80600068", "80600067", QuitConfirm, QuitCancel, false, false, false);
        OEF.Instance.sysPause.Set(this, true);
    }

    public void QuitConfirm()
    {
        if (Levels.currentLevel is { isCanQuit: true })
        {
            if (!Levels.IsGameOver && _currentPlayerTeamData?.battleData is { } data)
                data.battleResult.isExitBattle = true;
            Levels.GameOver(false, true);
            return;
        }
        Partner.Manager<LuaManager>().OpenTips?.Invoke("80600136", false);
        QuitCancel();
    }

    public void QuitCancel() => OEF.Instance.sysPause.Set(this, false);

    public void SetBtnState(bool hasPause, bool hasDeck, bool hasDiscard, bool hasWeather, bool hasEnvironment)
    {
        _pauseButton.SetActive(hasPause);
        _isDeckButtonActive = hasDeck;
        _isDiscardButtonActive = hasDiscard;
        if (weather is not null)
            weather.isActiveWeatherBtn = hasWeather;
        if (environment is not null)
            environment.isActiveEnvBtn = hasEnvironment;
    }

    /// <summary>Requests a new hand; the battle checks the cooldown. Ignored in replays.</summary>
    public void BtnDiscardClick()
    {
        if (!_isDiscardButtonActive || Replays.isReplay)
            return;
        _currentPlayerTeamData?.AddOperation(-1, 0, true, -1);
        Events.Broadcast(Enum_Event.GuildanceCondition_PressDiscardCardBtn);
        PlaySoundCardDropButton();
    }

    public void DiscardClickCallBack() => Effects.PlayOn(Rules.discardAllEffectId, main);

    /// <summary>Shows how much of the discard button's time is left.</summary>
    public void SetBtnRefreshCD(float percent)
    {
        percent = Math.Clamp(percent, 0, 1);
        _discardCooldown.FillAmount = 1 - percent;
        if (percent > 0)
        {
            if (_isDiscardActive)
                ShowDiscardEffect(Rules.discardBtnDisappearEffectId);
            _isDiscardActive = false;
            return;
        }
        if (!_isDiscardActive)
        {
            _isDiscardActive = true;
            ShowDiscardEffect(Rules.discardBtnAppearEffectId.id > 0 ? Rules.discardBtnAppearEffectId : Rules.discardBtnEnableEffectId);
        }
        if (_discardEffect.HasEnded && Rules.discardBtnEnableEffectId.id >= 1)
            ShowDiscardEffect(Rules.discardBtnEnableEffectId);
    }

    public void SetDrawCardCDPercent(float percent) =>
        _deck.SetDrawCardCDPercent(percent, SafeMath.SafeNumberToInt(_currentPlayerTeamData!.property.GetValueSN("AutoDrawInterval")));

    public void PlaySoundCardDropButton() => AddSounds(Rules.cardDropButtonSoundList);

    /// <summary>Queues a sound, which plays after its delay in battle frames.</summary>
    public void AddBattleUISound(BattleUISoundFVO sound) => _waitingSounds.Add(new(sound, Battle.GetBattleFrame()));

    public void ExcuteSound()
    {
        for (var index = _waitingSounds.Count - 1; index >= 0; index--)
        {
            var (sound, startFrame) = _waitingSounds[index];
            if (Battle.GetBattleFrame() - startFrame < sound.delayFrame)
                continue;
            Sounds.CreateSound(sound.soundId.id, "")?.Play();
            _waitingSounds.RemoveAt(index);
        }
    }

    private void AddSounds(List<BattleUISoundFVO> sounds)
    {
        foreach (var sound in sounds)
            AddBattleUISound(sound);
    }

    private void InitButtons()
    {
        _deck = new Deck(_cardArea.Part("Deck"));
        _cardArea.Part<Button>("Deck/ScaleUnit/BtnIcon").Clicked += DeckBtnOnClick;
        _discardButton = _cardArea.Part<Button>("BtnRefresh");
        _discardButton.Clicked += BtnDiscardClick;
        _discardCooldown = _discardButton.Owner.Part<Image>("CD");
        _pauseButton = main.Part("Other/BtnConfig");
        main.Part<Button>("Other/BtnConfig").Clicked += BtnConfigClick;
        _graveyard = _hand.Part("Graveyard");
        _graveEffect = _graveyard.Part<Image>("Effect");
        _graveEffect.Color = Color.White.WithAlpha(0);
        _graveCount = _graveyard.Part<Label>("Num");
        Events.AddListener(Enum_Event.PressDiscardCardBtn, DiscardClickCallBack);
        PlaceDeck();
    }

    private void DestroyButtons()
    {
        _discardEffect.Recycle();
        _deck.Destroy();
        Tweens.Kill(_graveyard);
        Tweens.Kill(_graveEffect);
    }

    private void ShowDiscardEffect(FactoryOrder order)
    {
        _discardEffect.Recycle();
        _discardEffect = new(Effects.PlayOn(order, _discardButton.Owner));
    }

    private void ShowGraveCount(int number)
    {
        if (number == _shownGraveCount)
            return;
        _shownGraveCount = number;
        _graveCount.Text = number.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>A sound of the screen, and the battle's frame in which it was requested.</summary>
    public readonly record struct waitingSound(BattleUISoundFVO soundFVO, int startFrame);
}
