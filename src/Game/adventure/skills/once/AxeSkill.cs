namespace Adv;

/// <summary>The player takes up a throwing axe.</summary>
public class AxeSkill : WeaponSkill<FlyAxe>;
