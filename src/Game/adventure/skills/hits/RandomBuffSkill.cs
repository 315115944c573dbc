namespace Adv;

/// <summary>Hits may shock, burn or freeze.</summary>
public class RandomBuffSkill : ChanceSkill
{
    private static readonly enBuffType[] Kinds = [enBuffType.ele, enBuffType.fire, enBuffType.freeze];

    public override int skillid => 42;

    protected override void Strike(Enemy e) => e.buffPart?.Add(Kinds[KX.Basic.Random.Range(0, Kinds.Length)]);
}
