/// <summary>A bullet that stays and hurts again and again.</summary>
public class AdvLoopBulletCA : AdvBulletCA
{
    public double size;
    public double time;
    public double aeo;
}
