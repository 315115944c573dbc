/// <summary>Gives its holder another form for a while.</summary>
public class BuffPolymorph : BuffSustain
{
    public BuffPolymorph(BuffSustainCA ca) : base(ca) { }
}
