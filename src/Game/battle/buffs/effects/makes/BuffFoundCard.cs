/// <summary>Offers the player a choice of new cards.</summary>
public class BuffFoundCard(BuffFoundCardCA ca) : BuffBase(ca)
{
    public new BuffFoundCardCA ca => (BuffFoundCardCA)base.ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Partner.Manager<BattleControlManager>().OfferCards(ca, owner);
        return 0;
    }
}

/// <summary>The record of a choice of new cards.</summary>
public class BuffFoundCardCA : BuffBaseCA
{
    [ByFactory] public List<UnitCardFVO> skillList = [];
}
