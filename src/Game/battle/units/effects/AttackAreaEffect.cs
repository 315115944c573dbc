/// <summary>Shows on the ground where a card will act.</summary>
public class AttackAreaEffect : EffectBase
{
    public new AttackAreaEffectCA ca = null!;

    public AttackAreaEffect(AttackAreaEffectCA ca) : base(ca) { }

    public void SetColor(Color color) { }

    public void SetOrder(int order) { }
}
