/// <summary>A bullet that lets a weapon loose where it ends.</summary>
public class AdvInitBulletCA : AdvBulletCA
{
    public FactoryOrder weaponid = new();
    public bool isShowView;
    public double delayFire;
}
