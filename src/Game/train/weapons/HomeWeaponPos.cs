/// <summary>The position of a weapon on a coach.</summary>
public class HomeWeaponPos
{
    [Property("x坐标")] public double x;
    [Property("y坐标")] public double y;
    [Property("z坐标")] public double z;
}
