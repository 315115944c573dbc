/// <summary>One part of a fighter's behaviour, such as its movement, weapons or buffs.</summary>
public class PartBase
{
    public virtual void Recycle() { }
}
