/// <summary>Notes a number under a name, for later buffs of the same action.</summary>
public class BuffRecordDataBase(BuffRecordDataBaseCA ca) : BuffBase(ca)
{
    public new BuffRecordDataBaseCA ca = ca;

    protected virtual void RecordData(long valueSN, bool isAddAttribute)
    {
        if (string.IsNullOrEmpty(ca.tag))
            return;
        if (isAddAttribute || ca.isAdditive)
            snapshot!.AddAttributeBase(valueSN, ca.tag, "Number", true);
        else
            snapshot!.SetAttributeBase(valueSN, ca.tag, "Number", true);
    }
}
