/// <summary>Takes hits in place of its holder.</summary>
public class BuffShield : BuffSustainWithValue
{
    public BuffShield(BuffSustainCA ca) : base(ca) { }

    public void SetHitEffect() { }
}
