/// <summary>The record of a sign on the ground.</summary>
public class AttackAreaEffectCA : EffectCA
{
    public string resUrl = "";
    public string materialUrl = "";
}
