/// <summary>A group whose buffs take levels from each other; the one with more stays with the rest.</summary>
public class BuffTypeNeutralize(BuffTypeNeutralizeCA ca) : BuffTypeBase(ca)
{
    public new BuffTypeNeutralizeCA ca => (BuffTypeNeutralizeCA)base.ca;

    public override bool Overlay(BuffSustain oldBuff, BuffSustain newBuff)
    {
        if (oldBuff.ca.id == newBuff.ca.id)
        {
            oldBuff.AddLevel(newBuff.Level);
            oldBuff.OverlayTime(newBuff, ca.overlayTimeType);
            return false;
        }
        if (oldBuff.Level >= newBuff.Level)
        {
            oldBuff.AddLevel(-newBuff.Level);
            return false;
        }
        // Nobody holds the new buff yet, so nobody has to hear of its level.
        newBuff.SetLevel(newBuff.Level - oldBuff.Level, false);
        return true;
    }
}

/// <summary>The record of a group whose buffs take levels from each other.</summary>
public class BuffTypeNeutralizeCA : BuffTypeBaseCA;
