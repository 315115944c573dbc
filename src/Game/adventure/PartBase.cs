/// <summary>One concern of a fighter: how it walks, fights, or changes.</summary>
public class PartBase
{
    public virtual void Recycle() { }
}
