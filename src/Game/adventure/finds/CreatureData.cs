/// <summary>The settings of a creature that can be caught.</summary>
public class CreatureData : Asset
{
    public float sucPercent = 100;
    public float speed = 1.5f;
    public float warningRange = 1.5f;
}
