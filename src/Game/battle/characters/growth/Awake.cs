/// <summary>An awakening of a character. Screens read its record.</summary>
public class Awake(AwakeCA ca) : Product(ca)
{
    public new AwakeCA ca = ca;
}
