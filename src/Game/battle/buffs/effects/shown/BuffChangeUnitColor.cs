/// <summary>Colours its holder.</summary>
public class BuffChangeUnitColor(BuffChangeUnitColorCA ca) : BuffSustain(ca, "ChangeUnitColor")
{
    public new BuffChangeUnitColorCA ca => (BuffChangeUnitColorCA)base.ca;

    public Color color { get; } = new(ca.r / 255f, ca.g / 255f, ca.b / 255f);
}

/// <summary>The record of a colour.</summary>
public class BuffChangeUnitColorCA : BuffSustainCA
{
    public int r;
    public int g;
    public int b;
    public double aNormalize;
}
