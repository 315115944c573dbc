/// <summary>The constants of every battle.</summary>
public class BattleConfig : ConfigBase
{
    public new BattleConfigCA ca = null!;

    /// <summary>The digits of a card's usual cost, of a lowered one and of a raised one.</summary>
    public BattleInfoNumberCA? cardCostNormalCA;
    public BattleInfoNumberCA? cardCostBuffCA;
    public BattleInfoNumberCA? cardCostDebuffCA;

    /// <summary>How much stronger foes are at each level.</summary>
    public GrowthAttributeMultiCA? growthAttributeMultiCA;

    public BattleConfig(BattleConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (BattleConfigCA)base.ca;
    }

    public override void InitParams()
    {
        base.InitParams();
        // A battle that nobody sees has no pictures.
        if (CBus.Instance.HasFactory(nameof(BattleInfoFactory)))
        {
            cardCostNormalCA = ca.cardCostNormalID.GetCA<BattleInfoNumberCA>();
            cardCostBuffCA = ca.cardCostBuffID.GetCA<BattleInfoNumberCA>();
            cardCostDebuffCA = ca.cardCostDebuffID.GetCA<BattleInfoNumberCA>();
        }
        growthAttributeMultiCA = ca.growthAttributeMultiId.GetCA<GrowthAttributeMultiCA>();
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        cardCostNormalCA = cardCostBuffCA = cardCostDebuffCA = null;
        growthAttributeMultiCA = null;
    }
}
