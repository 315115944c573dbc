/// <summary>While a unit holds this, it adds up the hits that it takes.</summary>
public class BuffRecordGetHitDamage(BuffRecordGetHitDamageCA ca) : BuffSustain(ca, "RecordGetDamage");

/// <summary>The record of a buff under which hits are added up.</summary>
public class BuffRecordGetHitDamageCA : BuffSustainCA;

/// <summary>Forgets the hits that its owner has taken.</summary>
public class BuffResetGetHitDamageRecord(BuffResetGetHitDamageRecordCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        owner?.property.SetAttributeBase(0, "GetHitDmgRecord", "Number");
        return 0;
    }
}

/// <summary>The record of a buff that forgets hits.</summary>
public class BuffResetGetHitDamageRecordCA : BuffBaseCA;
