/// <summary>The record of a hit or a heal.</summary>
public class BuffDamageCA : BuffBaseCA
{
    public bool isHitSpakle;
}
