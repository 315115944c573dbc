/// <summary>Comes whenever a certain buff starts, on whomever.</summary>
public class BuffSelfTriggerByID(BuffSelfTriggerByIDCA ca) : BuffSelfTriggerBase(ca)
{
    public new BuffSelfTriggerByIDCA ca = ca;

    protected override Enum_Event? TriggerEvent => Enum_Event.OnBuffTrigger;

    public override void AddListener() => eventManager.AddListener<BuffBase>(Enum_Event.OnBuffTrigger, Check);

    /// <summary>
    /// Has to name the same event and handler as AddListener, so that the two stay a pair.
    /// </summary>
    public override void RemoveListener() => eventManager.RemoveListener<BuffBase>(Enum_Event.OnBuffTrigger, Check);

    private void Check(BuffBase buff)
    {
        // With isSelf off, a matching id is enough, whoever owns the buff; with it on, the owner
        // must also be this buff's own.
        if (buff.ca.id == ca.buff.id && (!ca.isSelf || buff.owner == owner))
            AddBuff();
    }
}
