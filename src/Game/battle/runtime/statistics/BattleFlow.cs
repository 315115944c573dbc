/// <summary>The statistics of a whole side.</summary>
public enum BattleFlow
{
    isExitBattle, shuffle_times, card_abandon_times, card_take, card_use, energy_get, energy_cost, skill_dmg, shield, effective_shield, effective_heal, skill_card_get, skill_power_get,
}

/// <summary>The statistics of each card.</summary>
public enum SkillFlow
{
    name, dmg, heal, findtimes, findtargets, take, use, level, passivetimes, card_abandon,
}

/// <summary>The statistics of each crew member.</summary>
public enum DataType
{
    Damage, GetHit, Heal, GetHeal, Dieacts, EnergyCost,
}
