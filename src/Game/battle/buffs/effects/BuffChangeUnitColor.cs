/// <summary>Colours its holder.</summary>
public class BuffChangeUnitColor : BuffSustain
{
    public new BuffChangeUnitColorCA ca = null!;

    public BuffChangeUnitColor(BuffChangeUnitColorCA ca) : base(ca) { }

    /// <summary>
    /// Brings 0 to 255 down to 0 to 1, so 51 becomes 0.2; the f keeps the division from dropping
    /// fractions.
    /// </summary>
    public Color color => new(ca.r / 255f, ca.g / 255f, ca.b / 255f);

    public override void Init()
    {
        base.Init();
        // The constructor leaves this null, so Init must run before color is read.
        ca = (BuffChangeUnitColorCA)base.ca;
    }
}
