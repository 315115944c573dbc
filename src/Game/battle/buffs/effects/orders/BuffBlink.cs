/// <summary>Puts whoever it comes from next to the target.</summary>
public class BuffBlink(BuffBlinkCA ca) : BuffBase(ca)
{
    public new BuffBlinkCA ca = ca;

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (owner is null)
            return 0;
        var (xSN, zSN) = (snapshot!.targetX_SN + ca.offsetXSN, snapshot.targetZ_SN + ca.offsetZSN);
        if (ca.isFixedPosition)
            (xSN, zSN) = (Partner.Manager<LevelManager>().GetFightAreaCenterX_SN() + ca.offsetXSN, ca.offsetZSN);
        else if (snapshot.target is { } aim)
        {
            var place = aim.GetUnitOffsetPosition();
            (xSN, zSN) = (place.x_SN + ca.offsetXSN * (int)aim.direction, place.z_SN + ca.offsetZSN);
        }
        owner.Blink(xSN, ca.isZNotChange ? owner.z_SN : zSN);
        return 0;
    }
}
