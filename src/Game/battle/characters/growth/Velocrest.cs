/// <summary>The potential of a character.</summary>
public class Velocrest(VelocrestCA ca) : Product(ca)
{
    public new VelocrestCA ca = ca;
}
