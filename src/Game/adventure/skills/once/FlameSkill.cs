namespace Adv;

/// <summary>The player takes up a pair of bellows.</summary>
public class FlameSkill : WeaponSkill<Flamethrower>;
