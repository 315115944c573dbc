/// <summary>The weapon that every run begins with.</summary>
public class ElePistolCA : AdvWeaponCA
{
    public int damage = 6;
    public List<int> damageLv = [6, 7, 8, 9];
    public double detalTime = 0.3;
    public int distance = 100;
    public double aoe;
    public int bulletTotal = 9999;
}
