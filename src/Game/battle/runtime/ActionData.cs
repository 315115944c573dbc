/// <summary>What the buffs and bullets of one action share.</summary>
public class ActionData : Product
{
    public ActionData(CABase ca) : base(ca) { }
}
