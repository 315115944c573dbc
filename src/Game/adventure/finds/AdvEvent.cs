/// <summary>Something in the arena that does nothing of its own.</summary>
public class AdvEvent(CABase ca) : Product(ca)
{
    public new AdvEventCA ca => (AdvEventCA)base.ca;
}

/// <summary>Something that the player can do something with.</summary>
public class AdvEventCA : CABase
{
    public string name = "";
    public string modelUrl = "";

    /// <summary>How often it is drawn among others.</summary>
    public int proportion;

    public FactoryOrder dropItemId = new();
    public int dropNum;
    public int range;

    /// <summary>Steps for each time.</summary>
    public int timeAction;
}
