namespace Adv;

/// <summary>The player takes up a signal beam.</summary>
public class LaserSkill : WeaponSkill<LaserGun>;
