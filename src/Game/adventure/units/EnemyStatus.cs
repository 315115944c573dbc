/// <summary>What a foe is doing: waiting, fighting, or going back to its post.</summary>
public enum EnemyStatus { none, idle, attack, back }

/// <summary>A phase of a foe: how it fights from some number of hit points on, and what it drops at the end.</summary>
public class EnemyStatusCA : CABase
{
    /// <summary>The hit points at which the phase begins; the highest one comes first.</summary>
    [Property("阶段血量")] public double hpPersent;

    [Property("移动速度")] public double moveSpeed;
    [Obsolete, Property("BGM")] public string audioUrl = "";

    /// <summary>The weapons that it uses in turn.</summary>
    [Property("武器id")] public List<WeaponFVO> weaponid = [];

    [Property("攻击距离")] public double atkRange;
    [Property("追击距离")] public double chaseRange;
    [Property("随机移动间隙")] public double randomDelayTime;
    [Property("随机移动")] public double randomMove;
    [Property("随机移动角度范围（最小）")] public double randomMoveMinRot;
    [Property("随机移动角度范围（最大）")] public double randomMoveMaxRot;
    [Property("掉落配置")] public List<DropItemFVO> dropFVO = [];
}

/// <summary>A weapon in the hand of a foe.</summary>
public class WeaponFVO
{
    [Reference<EnemyWeaponFactory>("武器id")] public FactoryOrder id = new();
}

/// <summary>An item that a foe drops, and the radius in which it lands.</summary>
public class DropItemFVO
{
    [Reference<ExpItemFactory>("掉落id")] public FactoryOrder expid = new();
    [Property("范围")] public double range;
    [Property("数量")] public int cnt;
}
