/// <summary>A weapon of the player in the arena.</summary>
public class AdvWeaponCA : CABase
{
    [Obsolete, Property("子弹速度")] public double speed = 20;
    [Obsolete, Property("子弹数量")] public int bulletMax = 6;
    [Reference<AdvBulletFactory>("子弹")] public FactoryOrder bullet = new();
    [Property("模型地址")] public string modelUrl = "";
    [Property("切换动作")] public string animeUrl = "";

    /// <summary>The range in which the player fires.</summary>
    [Property("攻击范围")] public double atkRange = 10;
}
