/// <summary>Tints its holder.</summary>
public class BuffChangeUnitColor(BuffChangeUnitColorCA ca) : BuffSustain(ca, "ChangeUnitColor")
{
    public new BuffChangeUnitColorCA ca => (BuffChangeUnitColorCA)base.ca;

    public Color color { get; } = new(ca.r / 255f, ca.g / 255f, ca.b / 255f);
}

/// <summary>The record of a buff that tints its holder.</summary>
public class BuffChangeUnitColorCA : BuffSustainCA
{
    [Property("R")] public int r;
    [Property("G")] public int g;
    [Property("B")] public int b;
    [Property("强度")] public double aNormalize;
}
