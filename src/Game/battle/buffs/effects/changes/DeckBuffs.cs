/// <summary>Lets the player choose a card from the deck.</summary>
public class BuffChooseDeckCard(BuffChooseDeckCardCA ca) : BuffBase(ca)
{
    private int _count;

    public new BuffChooseDeckCardCA ca => (BuffChooseDeckCardCA)base.ca;

    public override void CountSkillParam() => _count = snapshot?.GetSkillParamSN(ca.cardNumTag) is >= 1 and var countSN ? SafeMath.SafeNumberToInt(countSN) : ca.cardNum;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Partner.Manager<BattleControlManager>().OfferDeck(_count);
        return 0;
    }
}

/// <summary>The record of a choice from the deck.</summary>
public class BuffChooseDeckCardCA : BuffBaseCA
{
    [Property("数量")] public int cardNum;
    [Property("数量标签")] public string cardNumTag = "";
}

/// <summary>Shuffles the deck of its holder's side.</summary>
public class BuffShuffleDeck(BuffShuffleDeckCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        CardPick.CardsOf(target)?.ShuffleCards(false);
        return 0;
    }
}

/// <summary>The record of a shuffle.</summary>
public class BuffShuffleDeckCA : BuffBaseCA;

/// <summary>Changes the interval at which new cards are drawn.</summary>
public class BuffSetAutoDrawCardInterval(BuffSetAutoDrawCardIntervalCA ca) : BuffSustain(ca)
{
    private const string Interval = "AutoDrawInterval";

    private long _valueSN;

    public new BuffSetAutoDrawCardIntervalCA ca => (BuffSetAutoDrawCardIntervalCA)base.ca;

    private Property? Side => target is null ? null : Partner.Manager<BattleControlManager>().GetTeamData(target.GetTeamNO())?.property;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        _valueSN = Side is { } side ? side.GetValueSN(Interval) - ca.frameSN : 0;
        Side?.AddAttributeBase(-_valueSN, Interval, "Number");
        return 0;
    }

    protected override void Undo() => Side?.AddAttributeBase(_valueSN, Interval, "Number");
}

/// <summary>The record of an interval for drawing cards.</summary>
public class BuffSetAutoDrawCardIntervalCA : BuffSustainCA
{
    [Property("间隔帧数")] public long frameSN;
}
