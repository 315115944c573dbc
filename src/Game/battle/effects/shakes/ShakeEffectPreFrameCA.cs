/// <summary>The record of a shake that is written down frame by frame.</summary>
public class ShakeEffectPreFrameCA : EffectCA
{
    public bool isUIShake;
    public bool isEnvShake;
    public List<ShakeEffectPreFrameFVO> shakeList = [];
}
