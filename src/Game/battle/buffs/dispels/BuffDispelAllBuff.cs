/// <summary>Ends all of its holder's buffs that can be dispelled.</summary>
public class BuffDispelAllBuff(BuffDispelAllBuffCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        AddSnapshotValueSN(SafeMath.IntToSafeNumber(target.Dispel()), "DispelLevel", "Number");
        OnEnd();
        return 0;
    }
}
