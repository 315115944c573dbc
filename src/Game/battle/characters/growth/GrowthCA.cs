/// <summary>What a level adds.</summary>
public class GrowthCA : CABase
{
    public long gHp_SN;
    public long gDef_SN;
    public long gAtk_SN;
}
