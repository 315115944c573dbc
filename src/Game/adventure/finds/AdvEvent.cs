/// <summary>Something in the arena that does nothing of its own.</summary>
public class AdvEvent(CABase ca) : Product(ca)
{
    public new AdvEventCA ca => (AdvEventCA)base.ca;
}
