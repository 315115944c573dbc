/// <summary>The statistics of one card in a battle.</summary>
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

/// <summary>One played card for the result screen.</summary>
public class RecordCardInfo(
    string roleResPath, string cardTypePath, string iconPath, string cost1Path, int width1, int height1, int x1, string cost2Path, int width2, int height2, int x2, bool hasNoCostSign, bool hasLeaderCardSign)
{
    public string roleResPath = roleResPath;
    public string cardTypePath = cardTypePath;
    public string iconPath = iconPath;

    /// <summary>The picture of the cost's tens digit; empty for a cost of one digit.</summary>
    public string cost1Path = cost1Path;

    public int width1 = width1;
    public int height1 = height1;
    public int x1 = x1;
    public string cost2Path = cost2Path;
    public int width2 = width2;
    public int height2 = height2;
    public int x2 = x2;
    public bool hasNoCostSign = hasNoCostSign;
    public bool hasLeaderCardSign = hasLeaderCardSign;
}

/// <summary>The statistics of one crew member in a battle.</summary>
public class RoleInfo(string name, int damage, int getHit, int heal, int getHeal, int dieacts, int energyCost)
{
    public string name = name;
    public int damage = damage;
    public int getHit = getHit;
    public int heal = heal;
    public int getHeal = getHeal;

    /// <summary>The wave in which the character fell.</summary>
    public int dieacts = dieacts;

    public int energyCost = energyCost;
    public List<RecordCardInfo> cardOrder = [];

    /// <summary>The number of times that each of the level's own buffs was triggered for the character.</summary>
    public Dictionary<int, int> coreBuffCount = [];

    public void Clear()
    {
        damage = getHit = heal = getHeal = energyCost = 0;
        cardOrder.Clear();
    }
}
