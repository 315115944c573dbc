/// <summary>While a unit holds this buff, the damage that it takes is added up.</summary>
public class BuffRecordGetHitDamage(BuffRecordGetHitDamageCA ca) : BuffSustain(ca, "RecordGetDamage");

/// <summary>The record of a buff under which damage is added up.</summary>
public class BuffRecordGetHitDamageCA : BuffSustainCA;

/// <summary>Resets the sum of damage that its owner has taken.</summary>
public class BuffResetGetHitDamageRecord(BuffResetGetHitDamageRecordCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        owner?.property.SetAttributeBase(0, "GetHitDmgRecord", "Number");
        return 0;
    }
}

/// <summary>The record of a buff that resets the sum of damage.</summary>
public class BuffResetGetHitDamageRecordCA : BuffBaseCA;
