/// <summary>Whoever it comes from keeps aiming at a spot on the ground.</summary>
public class BuffAimGround(BuffAimGroundCA ca) : BuffSustain(ca)
{
    public new BuffAimGroundCA ca = ca;

    public override void Update()
    {
        base.Update();
        owner?.ActingController?.AimGround(positionSN.x_SN, ca.isNANoRange);
    }
}
