/// <summary>How much stronger foes are at one level.</summary>
public class GrowthMultiFVO
{
    public long hpMulti_SN;
    public long defMulti_SN;
    public long atkMulty_SN;
}
