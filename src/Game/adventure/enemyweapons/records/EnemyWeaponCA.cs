/// <summary>A weapon of the arena's foes.</summary>
public class EnemyWeaponCA : CABase
{
    public string name = "";
    public string modeUrl = "";

    /// <summary>What the foe's figure does while it attacks.</summary>
    public string animeName = "";

    public bool animeLoop;
    public bool isAtkStopMove;
    public int damage;
    public bool hasCollider;

    /// <summary>Steps between two attacks.</summary>
    public double cd;

    public FactoryOrder audio = new();
}
