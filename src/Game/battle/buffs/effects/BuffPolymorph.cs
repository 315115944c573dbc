/// <summary>Gives its holder another form for a while.</summary>
public class BuffPolymorph : BuffSustain
{
    public new BuffPolymorphCA ca = null!;

    public BuffPolymorph(BuffPolymorphCA ca) : base(ca) { }

    public void PlayDispelPolymorphEffect(Unit unit) { }

    public override void Init()
    {
        base.Init();
        ca = (BuffPolymorphCA)base.ca;
    }
}
