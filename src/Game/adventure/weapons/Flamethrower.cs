/// <summary>Sets near foes on fire.</summary>
public class Flamethrower(CABase ca) : BeamWeapon(ca)
{
    public int damage = 3;
    public float detalTime = 0.3f;
    public int distance = 600;

    protected override void Prepare(SceneObject beam)
    {
        var place = beam.Find("Fire") ?? beam;
        place.SetActive(true);
        var fire = place.GetOrAdd<FlamethrowerBullet>();
        (fire.damage, fire.master) = (damage, master);
    }
}

/// <summary>Burns the foes that stand in it.</summary>
public class FlamethrowerBullet : BeamBullet, IContactTarget
{
    public int damage = 10;
    public float range = 5;

    public FlamethrowerBullet() => deltaTime = 0.2f;

    public void OnContact(ContactKind kind, Contact contact)
    {
        if (kind != ContactKind.Stay || !nextPer || contact.Other.Owner.Tag != "Enemy" || contact.Other.Owner.GetAbove<Enemy>() is not { } enemy)
            return;
        enemy.Hit(damage, enHitType.buff);
        enemy.buffPart?.Add(enBuffType.fire);
    }

    protected override void OnFixedStep() => Pulse();
}
