/// <summary>A weapon with one lasting beam in place of bullets.</summary>
public abstract class BeamWeapon(CABase ca) : Weapon(ca)
{
    private SceneObject? beam;

    public override void InitBullet(Vector3 pos, Vector3 rot)
    {
        if (Alive(beam))
            return;
        beam = ((AdvBullet)advBulletFactory.Produce(Beam)!).view!;
        Offset(beam, pos, rot);
        Prepare(beam);
    }

    public override void Attack()
    {
        base.Attack();
        beam?.SetActive(true);
    }

    public override void Stop() => beam?.SetActive(false);

    /// <summary>Gives a new beam what it hurts with.</summary>
    protected abstract void Prepare(SceneObject beam);
}
