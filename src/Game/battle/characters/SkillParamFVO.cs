/// <summary>The parameters of a skill at one level.</summary>
public class SkillParamFVO
{
    /// <summary>
    /// Skill texts read these values in ten-thousandths: 2500 shows as 0.25, or as 25% where the
    /// text's parameter is marked as a percentage.
    /// </summary>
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
}
