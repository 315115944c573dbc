/// <summary>What is counted for a whole side.</summary>
public enum BattleFlow
{
    isExitBattle, shuffle_times, card_abandon_times, card_take, card_use, energy_get, energy_cost, skill_dmg, shield, effective_shield, effective_heal, skill_card_get, skill_power_get,
}
