/// <summary>Shows lightning around a fighter, and deals damage when it is triggered.</summary>
public class EleBuff(CABase ca) : AdvBuffBase(ca)
{
    public new EleBuffCA ca => (EleBuffCA)base.ca;

    public override void Cast() => master.Hit(ca.damage, enHitType.buff);

    public override SceneObject? GetFX() => MakeEffect();
}

/// <summary>Lightning that deals damage when it is triggered.</summary>
public class EleBuffCA : AdvBuffCA
{
    [Property("落雷伤害")] public int damage;
}
