/// <summary>The record of what normal attacks bring with them.</summary>
public class BuffNormalAttackAddHitBuffCA : BuffSustainCA
{
    public FactoryOrder buffTreeId = new();
    public bool isDamage;
    public bool isHeal;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        handler.AddId(buffTreeId);
    }
}
