/// <summary>What one card has done in a battle.</summary>
public class BattleSkillInfo(string name, int dmg, int heal, int findtimes, int findtargets, int take, int use, int level, int passivetimes, int card_abandon)
{
    public string name = name;
    public int dmg = dmg;
    public int heal = heal;
    public int findtimes = findtimes;
    public int findtargets = findtargets;
    public int take = take;
    public int use = use;
    public int level = level;
    public int passivetimes = passivetimes;
    public int card_abandon = card_abandon;

    public void Clear() => dmg = heal = findtimes = findtargets = take = use = level = passivetimes = card_abandon = 0;
}
