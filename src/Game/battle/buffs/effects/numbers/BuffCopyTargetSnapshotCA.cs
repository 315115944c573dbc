/// <summary>The record of whose numbers count.</summary>
public class BuffCopyTargetSnapshotCA : BuffBaseCA
{
    public FactoryOrder targetBuffId = new();
}
