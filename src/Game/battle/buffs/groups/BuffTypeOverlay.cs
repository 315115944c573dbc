/// <summary>A group in which one buff takes the other's place, its time and perhaps its value.</summary>
public class BuffTypeOverlay(BuffTypeOverlayCA ca) : BuffTypeBase(ca)
{
    public new BuffTypeOverlayCA ca = ca;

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

    // A new buff counts its own value when it starts.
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
