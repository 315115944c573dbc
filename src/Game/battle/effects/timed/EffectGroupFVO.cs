/// <summary>One effect of a group. What a record says of its own effect, the row says of this one, on top of it.</summary>
public class EffectGroupFVO : StyledEffectCA
{
    public FactoryOrder effectId = new();

    /// <summary>How many frames after the others it begins.</summary>
    public int delayFrame;
}
