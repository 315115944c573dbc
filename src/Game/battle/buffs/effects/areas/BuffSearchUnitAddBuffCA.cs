/// <summary>The record of a buff for all around.</summary>
public class BuffSearchUnitAddBuffCA : UnitSearchCA
{
    /// <summary>Finds also those who can't be hit.</summary>
    public bool isForceSearch;

    public long radius_SN;
    public FactoryOrder buffId = new();
    public bool isRandom;

    /// <summary>The buff is worth what each unit's own skills say.</summary>
    public bool useTargetProperty;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffId);
    }
}
