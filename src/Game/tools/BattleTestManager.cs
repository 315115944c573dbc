/// <summary>Reports damage and energy to the script that tests a level, and lets it try the leader's card.</summary>
public class BattleTestManager : ManagerBase
{
    private static BattleControlManager Battle => Partner.Manager<BattleControlManager>();
    private static EventManager Events => Partner.Manager<EventManager>();

    public delegate void DeleRecordDamage(int finalDmg, int cardId, string uniqueId);

    public delegate void DeleRecordCardDamageOver(string uniqueId);

    public delegate void DeleRecordCostUse(int usedCost);

    private DeleRecordDamage? _recordDamage;
    private DeleRecordCardDamageOver? _recordCardDamageOver;
    private DeleRecordCostUse? _recordCostUse;

    private CardSystem Cards => Battle.currentPlayerTeamData!.cardSystem;

    public override void Clear()
    {
        base.Clear();
        // The event manager exists longer than the battle.
        Events.RemoveListenersOf(this);
    }

    public override void Destroy()
    {
        base.Destroy();
        (_recordDamage, _recordCardDamageOver, _recordCostUse) = (null, null, null);
    }

    public void InitLuaDelegate()
    {
        var table = CBus.Instance.luaEnv!.Get<ScriptTable>("UITestLevelDataController") ?? throw new InvalidOperationException("There is no script UITestLevelDataController.");
        _recordDamage = table.Get<DeleRecordDamage>("RecordDamage");
        _recordCardDamageOver = table.Get<DeleRecordCardDamageOver>("RecordCardDamageOver");
        _recordCostUse = table.Get<DeleRecordCostUse>("RecordCostUse");
    }

    /// <summary>Starts to report damage until the returned listener is passed to <see cref="RemoveEventListener"/>.</summary>
    public Action<int, int, string> StartRecordDamage()
    {
        Action<int, int, string> listener = TellDamage;
        Events.AddListener(Enum_Event.Record_Damage, listener);
        return listener;
    }

    public Action<string> StartRecordCardDamageOver()
    {
        Action<string> listener = TellDamageOver;
        Events.AddListener(Enum_Event.Record_CardDamageOver, listener);
        return listener;
    }

    public Action<int> StartRecordCostUse()
    {
        Action<int> listener = TellCost;
        Events.AddListener(Enum_Event.Record_CostUse, listener);
        return listener;
    }

    public void RemoveEventListener(Enum_Event type, object listener)
    {
        switch (type)
        {
            case Enum_Event.Record_Damage:
                Events.RemoveListener(type, (Action<int, int, string>)listener);
                break;
            case Enum_Event.Record_CardDamageOver:
                Events.RemoveListener(type, (Action<string>)listener);
                break;
            case Enum_Event.Record_CostUse:
                Events.RemoveListener(type, (Action<int>)listener);
                break;
        }
    }

    public void ClearLeaderCardCondition() => Cards.ClearLeaderCardCondition();

    public void SetLeaderCardCondition() => Cards.SetLeaderCardCondition();

    public void LeaderCardConditionFinishCheck() => Cards.LeaderCardConditionFinishCheck(true);

    private void TellDamage(int damage, int cardId, string uniqueId) => _recordDamage!(damage, cardId, uniqueId);

    private void TellDamageOver(string uniqueId) => _recordCardDamageOver!(uniqueId);

    private void TellCost(int cost) => _recordCostUse!(cost);
}
