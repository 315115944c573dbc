using System.Text;

/// <summary>One side of a battle: its crew, its energy, its cards, and its queued operations.</summary>
public partial class TeamData
{
    private static EventManager Events => Partner.Manager<EventManager>();
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static ReplayManager Replays => Partner.Manager<ReplayManager>();
    private static LevelManager Levels => Partner.Manager<LevelManager>();
    private static SkillFactory Skills => Partner.Factory<SkillFactory>();
    private static CardFactory Cards => Partner.Factory<CardFactory>();
    private static BattleOperationFactory Operations => Partner.Factory<BattleOperationFactory>();

    public readonly Enum_Unit.Side team;

    /// <summary>Whether the side draws cards automatically at an interval.</summary>
    public bool isUpdateCardSystem;

    public BattleData? battleData;
    public CardSystem cardSystem;

    private readonly int _teamNO;

    private readonly StringBuilder _cardTags = new(1000);
    private readonly Unit? _sysUnit;

    public TeamData(Enum_Unit.Side team, bool isUpdateCardSystem)
    {
        this.team = team;
        _teamNO = (int)team;
        this.isUpdateCardSystem = isUpdateCardSystem;
        buffSystem = new BuffSystem(this);
        cardSystem = new CardSystem(this);
        battleData = new BattleData(this);
        var config = DataManager.Current.battleConfig!.ca;
        InitProperty(config);
        CostMax_SN = config.maxCost;
        _sysUnit = SystemUnit.Make(team);
        if (_sysUnit is not null)
            _sysUnit.teamData = this;
    }

    /// <summary>The unit that represents the side where one is needed, such as the owner of the side's own cards.</summary>
    public Unit sysUnit => _sysUnit!;

    /// <summary>The side's attributes, such as the maximum number of cards in the hand.</summary>
    public Property property { get; } = new();

    public BuffSystem buffSystem { get; }

    public void Destroy()
    {
        _sysUnit?.Recycle();
        _roleList.Clear();
        buffSystem.Destroy();
        cardSystem.Destroy();
        battleData?.Destroy();
        battleData = null;
        while (_operationQueue.TryDequeue(out var operation))
            operation.Recycle();
        property.Destroy();
        _costChanges.Clear();
        _rolePassiveSkillList.Clear();
    }

    /// <summary>Runs one battle frame.</summary>
    public void Update(int battleFrame)
    {
        TakeMaxCost();
        GrantStartCost();
        // The player has chosen a card by its place in the deck, so none may be drawn before.
        if (isUpdateCardSystem && !HasChoice(battleFrame))
            cardSystem.Update();
        RunOperations(battleFrame);
        if (Battle.currentState != BattleControlManager.State.Fight)
            return;
        AddCost(property.GetValueSN("CostRestore"), false, false);
        buffSystem.UpdateBuff();
        _discardCardsIntervalIndex++;
        TellDiscardReady();
    }

    private void InitProperty(BattleConfigCA config)
    {
        Set("DrawCardAfterDiscardBtn", SafeMath.IntToSafeNumber(config.discardBtnDrawCardNum));
        Set("DiscardBtnCooldown", SafeMath.IntToSafeNumber(config.discardBtnCooldownFrame));
        Set("AutoDrawInterval", SafeMath.IntToSafeNumber(config.autoDrawCardInterval));
        Set("HandCardMax", SafeMath.IntToSafeNumber(config.handCardNumMax));
        Set("DrawCardAfterBattle", SafeMath.IntToSafeNumber(config.drawCardNumAfterBattle));
        Set("StartCost", SafeMath.IntToSafeNumber(config.startCost));
        Set("CostRestore", 0);
        Set("MaxCost", config.maxCost);

        void Set(string name, long valueSN)
        {
            property.AddType(name);
            property.SetAttributeBase(valueSN, name, "Number");
        }
    }
}
