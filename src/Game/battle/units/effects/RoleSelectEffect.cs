/// <summary>The ring under a unit that a card is aimed at.</summary>
public class RoleSelectEffect : SkelEffect
{
    public new RoleSelectEffectCA ca = null!;

    public RoleSelectEffect(RoleSelectEffectCA ca) : base(ca) { }

    public void ChangeByCardColor(string cardColor) { }
}
