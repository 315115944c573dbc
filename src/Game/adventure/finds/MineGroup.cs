/// <summary>Gives access to the record of a place for mines.</summary>
public class MineGroup(CABase ca) : Product(ca)
{
    public new MineGroupCA ca => (MineGroupCA)base.ca;
}
