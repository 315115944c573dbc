/// <summary>Answers hits, or only those of certain kinds.</summary>
public class BuffSefTriggerGetDamage(BuffSefTriggerGetDamageCA ca) : BuffSelfTriggerBase(ca, "GetDamage")
{
    public new BuffSefTriggerGetDamageCA ca = ca;

    public override void AddBuff()
    {
        // An empty typeList lets a hit of any kind through without reading the snapshot; otherwise
        // damageType must equal the type of one row exactly, or nothing is added.
        if (ca.typeList.Count == 0 || IsListed(snapshot!.damageType))
            base.AddBuff();
    }

    private bool IsListed(string damageType)
    {
        foreach (var row in ca.typeList)
            if (row.type == damageType)
                return true;
        return false;
    }
}
