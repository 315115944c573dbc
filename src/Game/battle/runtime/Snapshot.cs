/// <summary>The numbers of whoever acts, as they were when the action began.</summary>
public class Snapshot : Product
{
    public Snapshot(CABase ca) : base(ca) { }
}
