/// <summary>A weapon of the arena's foes.</summary>
public class EnemyWeaponCA : CABase
{
    [Property("武器名称")] public string name = "";
    [Obsolete, Property("武器模型")] public string modeUrl = "";

    /// <summary>The foe's animation during an attack.</summary>
    [Property("武器动作")] public string animeName = "";

    [Property("动作循环")] public bool animeLoop;
    [Property("攻击时是否静止")] public bool isAtkStopMove;
    [Property("武器伤害")] public int damage;
    [Obsolete, Property("武器攻击判定")] public bool hasCollider;

    /// <summary>Steps between two attacks.</summary>
    [Property("武器冷却")] public double cd;

    [Reference<SoundFactory>("攻击音效")] public FactoryOrder audio = new();
}
