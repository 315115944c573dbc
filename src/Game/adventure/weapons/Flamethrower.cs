/// <summary>Sets whoever is near on fire.</summary>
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
