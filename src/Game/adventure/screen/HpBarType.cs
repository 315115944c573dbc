namespace Adv;

/// <summary>Whose health a bar shows.</summary>
public enum HpBarType { player, enemy, boss }
