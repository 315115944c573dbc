/// <summary>Takes hits in place of its holder.</summary>
public class BuffShield(BuffShieldCA ca) : BuffSustainWithValue(ca, "Shield")
{
    public new BuffShieldCA ca = ca;

    public void SetHitEffect() { }
}
