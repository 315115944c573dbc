/// <summary>A breakthrough of a character. Battles read its record.</summary>
public class Breakthrough(BreakthroughCA ca) : Product(ca)
{
    public new BreakthroughCA ca = ca;
}
