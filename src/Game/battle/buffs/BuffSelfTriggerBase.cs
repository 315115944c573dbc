/// <summary>Gives its holder another buff at a certain moment.</summary>
public class BuffSelfTriggerBase : BuffSustain
{
    public BuffSelfTriggerBase(BuffSustainCA ca) : base(ca) { }

    public virtual void AddBuff() { }
}
