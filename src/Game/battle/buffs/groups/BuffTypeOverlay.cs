/// <summary>A group in which one buff replaces the other, and may take over its remaining time and value.</summary>
public class BuffTypeOverlay(BuffTypeOverlayCA ca) : BuffTypeBase(ca)
{
    public new BuffTypeOverlayCA ca => (BuffTypeOverlayCA)base.ca;

    public override bool Overlay(BuffSustain oldBuff, BuffSustain newBuff)
    {
        var isNew = ca.overlayType == "UseNew";
        if (isNew)
            newBuff.OverlayTime(oldBuff, ca.overlayTimeType);
        else
            oldBuff.OverlayTime(newBuff, ca.overlayTimeType);
        if (ca.isAddValue && oldBuff is BuffSustainWithValue oldValue && newBuff is BuffSustainWithValue newValue)
            Add(oldValue, newValue, isNew);
        return isNew;
    }

    // A new buff calculates its own value when it starts.
    private static void Add(BuffSustainWithValue oldValue, BuffSustainWithValue newValue, bool isNew)
    {
        if (isNew)
        {
            newValue.InheritedSN = oldValue.seValue_SN;
            return;
        }
        newValue.CountSEValueSN(oldValue.target);
        oldValue.AddSEValueSN(newValue.seValue_SN);
    }
}

/// <summary>The record of a group in which one buff replaces the other.</summary>
public class BuffTypeOverlayCA : BuffTypeBaseCA
{
    /// <summary>The name of an <see cref="Enum_Buff.OverlayType"/>; all but "UseNew" keep the old buff.</summary>
    [Choice<Enum_Buff.OverlayType>("覆盖类型")] public string overlayType = nameof(Enum_Buff.OverlayType.UseNew);

    /// <summary>The remaining buff gets the sum of both values.</summary>
    [Property("叠加值|现在只有护盾")] public bool isAddValue;
}
