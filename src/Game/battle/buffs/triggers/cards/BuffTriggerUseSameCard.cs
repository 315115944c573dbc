/// <summary>Triggers when the same card has been played several times in a row.</summary>
public class BuffTriggerUseSameCard(BuffTriggerUseSameCardCA ca) : BuffTriggerCardBase(ca, Enum_Event.AfterUseCard)
{
    private int _count;
    private int _index;
    private int _cardId;

    public new BuffTriggerUseSameCardCA ca => (BuffTriggerUseSameCardCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _index = _cardId = 0;
    }

    public override void CountSkillParam()
    {
        base.CountSkillParam();
        _count = SafeMath.SafeNumberToInt(snapshot!.GetSkillParamSN(ca.tag) is >= 0 and var tagged ? tagged : ca.count_SN);
    }

    public override void ListenerCallBack(CardProperty cardProperty)
    {
        if (cardProperty.card is not { ca.id: var id })
            return;
        _index = CardSystem.IsSameCard(id, _cardId) ? _index + 1 : 1;
        _cardId = id;
        EndRow(cardProperty);
    }

    /// <summary>Counts a matching card; any other card resets the count.</summary>
    protected void Count(CardProperty cardProperty, bool isFitting)
    {
        _index = isFitting ? _index + 1 : 0;
        EndRow(cardProperty);
    }

    private void EndRow(CardProperty cardProperty)
    {
        if (_index != _count)
            return;
        SetCard(cardProperty);
        _index = _cardId = 0;
    }
}

/// <summary>The record of a trigger for the same card several times in a row.</summary>
public class BuffTriggerUseSameCardCA : BuffTriggerCardBaseCA
{
    [Property("数量标签")] public string tag = "";
    [Property("数量")] public long count_SN = 10000;
}
