/// <summary>A group whose buffs cancel each other's levels; the one with more levels keeps the difference.</summary>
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
        // The new buff has no holder yet, so only its level changes.
        newBuff.SetLevel(newBuff.Level - oldBuff.Level, false);
        return true;
    }
}

/// <summary>The record of a group whose buffs cancel each other's levels.</summary>
public class BuffTypeNeutralizeCA : BuffTypeBaseCA;
