/// <summary>The potential of adaptive foes from a level on.</summary>
public class adaptVelocrestFVO
{
    public int level;
    public int velocrest;
}
