/// <summary>The parameters of a skill at one level.</summary>
public class SkillParamFVO
{
    /// <summary>The names of all parameters, in the order in which they are taken over.</summary>
    public static readonly string[] Tags = ["T", "L", "A", "B", "C", "D", "E", "F", "G", "H", "I", "J"];

    public long skillRateA_SN;
    public long skillRateB_SN;
    public long skillRateC_SN;
    public long skillRateD_SN;
    public long skillRateE_SN;
    public long skillRateF_SN;
    public long skillRateG_SN;
    public long skillRateH_SN;
    public long skillRateI_SN;
    public long skillRateJ_SN;
    public long skillRateT_SN;
    public long skillRateL_SN;

    public long this[string tag] => tag switch
    {
        "A" => skillRateA_SN,
        "B" => skillRateB_SN,
        "C" => skillRateC_SN,
        "D" => skillRateD_SN,
        "E" => skillRateE_SN,
        "F" => skillRateF_SN,
        "G" => skillRateG_SN,
        "H" => skillRateH_SN,
        "I" => skillRateI_SN,
        "J" => skillRateJ_SN,
        "T" => skillRateT_SN,
        "L" => skillRateL_SN,
        _ => 0,
    };
}
