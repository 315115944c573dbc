/// <summary>What is counted for each card.</summary>
public enum SkillFlow
{
    name, dmg, heal, findtimes, findtargets, take, use, level, passivetimes, card_abandon,
}
