/// <summary>The look of big numbers from a share of health on.</summary>
public class BattleConfigBattleInfoBAFVO
{
    public long rangeSN;
    public FactoryOrder battleInfoId = new();
}
