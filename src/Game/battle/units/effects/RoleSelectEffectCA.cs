/// <summary>The record of the ring under a chosen unit: an animation for each colour of cards.</summary>
public class RoleSelectEffectCA : SkelEffectCA
{
    public string redAniName = "";
    public string greenAniName = "";
    public string blueAniName = "";
    public string purpleAniName = "";
    public string yellowAniName = "";
}
