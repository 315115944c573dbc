/// <summary>Offers some skill cards, of which the player takes one. The arena is paused meanwhile.</summary>
public class RandomSkillManager : Component, IWaitable
{
    private const int Settings = 99900025, FallbackCard = 71500004, TriesMax = 1000;

    // The pause ends with the offer.
    bool IWaitable.IsDone => !isOpen;

    public AdvCharacterData? data;

    /// <summary>The views of the cards.</summary>
    public RandomSkill[] skills = [];

    /// <summary>The card in each view.</summary>
    public List<int> resultSkill = [];

    public bool isOpen;
    public AdvConfig? config;
    public ResManager resManager = null!;
    public AdvSkillCardFactory advSkillCardFactory = null!;

    public void StartRandom()
    {
        resultSkill.Clear();
        foreach (var view in skills)
            view.Clear();
        foreach (var view in skills)
        {
            var card = Draw();
            resultSkill.Add(card);
            view.Show((AdvSkillCardCA)advSkillCardFactory.GetCA(card, false)!, Skills.CheckSkillLevel(card) + 1, resManager);
        }
        Clock.Scale = 0;
        OEF.Instance.sysPause.Set(this, true);
    }

    public void ChooseSkill(int index)
    {
        var card = resultSkill[index];
        Adv.GameManager.Inst!.c_player!.attackMode.LearnSkill(card);
        data!.learnedSkill.Add(card);
        data.Forget(Skills.removeSkill);
        Log.Info(Skills.GetAllSkill());
        Owner.SetActive(false);
    }

    // The offer stops the clock, which a loading screen needs to cover the arena.
    protected override void OnFrame()
    {
        if (Partner.ManagerOrNone<LoadingManager>() is { isLoading: true })
            Owner.SetActive(false);
    }

    // Leaving the arena closes the offer without a choice, and the clock must go on.
    protected override void OnDisabled()
    {
        isOpen = false;
        Clock.Scale = GameSetting.Instance.currentVisualFPSTimeScale;
    }

    protected override void OnDestroyed() => config?.Recycle();

    protected override void OnEnabled()
    {
        if (isOpen)
            return;
        isOpen = true;
        if (skills.Length == 0)
            FindCards();
        data = PlayerDataManager.Inst?.data;
        resManager = Partner.Manager<ResManager>();
        advSkillCardFactory = Partner.Factory<AdvSkillCardFactory>();
        config ??= (AdvConfig)Partner.Factory<ConfigFactory>().Produce(Settings)!;
        // The script updates the list of cards first, and may draw more than once.
        CBus.Instance.luaEnv!.Run("Arena.Offer()", nameof(RandomSkillManager));
    }

    private static Adv.SkillPart Skills => Adv.GameManager.Inst!.c_player!.attackMode.skillPart;

    // Only skips a card that is on offer already and has reached its highest level.
    private int Draw()
    {
        var cards = config!.ca.advSkilCardList;
        for (var tries = 0; tries < TriesMax; tries++)
        {
            var card = cards[KX.Basic.Random.Range(0, cards.Count)].id.id;
            if (!resultSkill.Contains(card) || !Skills.CheckSkillLevelMax(card))
                return card;
        }
        return FallbackCard;
    }

    private void FindCards()
    {
        skills = [.. Owner.GetAllBelow<RandomSkill>(includeInactive: true)];
        for (var index = 0; index < skills.Length; index++)
        {
            var place = index;
            skills[index].btn!.Clicked += () => ChooseSkill(place);
        }
    }
}
