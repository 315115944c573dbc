/// <summary>Gives its holder a buff whenever a unit gets one of an effect type, and takes a level back when one loses it.</summary>
public class BuffTriggerSpecialEffect(BuffTriggerSpecialEffectCA ca) : BuffTriggerBase(ca, Enum_Event.SetSpecialEffect)
{
    public new BuffTriggerSpecialEffectCA ca = ca;

    public override void AddListener() => eventManager.AddListener<string, bool>(_triggerEvent, SetBuff);

    public override void RemoveListener() => eventManager.RemoveListener<string, bool>(_triggerEvent, SetBuff);

    private void SetBuff(string effect, bool isAddBuff)
    {
        if (effect != ca.specialEffect || target is not Unit unit)
            return;
        if (isAddBuff)
            AddBuff();
        else
            unit.buffSystem.GetSpecifiedBuff(ca.buffId.id)?.Dispel(1, true);
    }
}
