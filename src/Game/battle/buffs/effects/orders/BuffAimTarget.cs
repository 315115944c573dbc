/// <summary>Whoever it comes from keeps aiming at its holder.</summary>
public class BuffAimTarget(BuffAimTargetCA ca) : BuffSustain(ca)
{
    public new BuffAimTargetCA ca = ca;

    public override void Update()
    {
        base.Update();
        owner?.ActingController?.AimTarget(target as Unit, ca.isNANoRange);
    }
}
