/// <summary>The record of a unit's looks.</summary>
public class UnitViewCA : CABase
{
    public double hpBarOffsetX;
    public double hpBarOffsetY;
    public double battleTagOffsetX;
    public double battleTagOffsetY;
    /// <summary>
    /// The one record that GetBattleResPath adds here. Those named in the two exchange lists aren't
    /// handed over by this class.
    /// </summary>
    public FactoryOrder shadowID = new();
    /// <summary>
    /// Starts at 0 in code; the default of 1 comes from the property in UnitViewFactory.
    /// </summary>
    public double shadowScale;
    public double effectScale;
    public string face = "";
    public List<UntiViewExchangeEffectFVO> exchangeEffectList = [];
    public List<UntiViewExchangeBulletFVO> exchangeBulletList = [];

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(shadowID);
    }
}
