/// <summary>What one of a crew has done in a battle.</summary>
public class RoleInfo(string name, int damage, int getHit, int heal, int getHeal, int dieacts, int energyCost)
{
    public string name = name;
    public int damage = damage;
    public int getHit = getHit;
    public int heal = heal;
    public int getHeal = getHeal;

    /// <summary>The wave in which it fell.</summary>
    public int dieacts = dieacts;

    public int energyCost = energyCost;
    public List<RecordCardInfo> cardOrder = [];

    /// <summary>How often each of the battle's own buffs reached it.</summary>
    public Dictionary<int, int> coreBuffCount = [];

    public void Clear()
    {
        damage = getHit = heal = getHeal = energyCost = 0;
        cardOrder.Clear();
    }
}
