/// <summary>The records of crews that a battle brings along.</summary>
public class LevelRoleFactory : FactoryBase
{
    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "关卡预制角色";
    }

    /// <summary>The records are loaded again for every scene.</summary>
    public override void Clear()
    {
        base.Clear();
        ClearCADicCache();
    }

    public override void RegMods() => RegMod("基础预制角色", typeof(LevelRole), typeof(LevelRoleCA));
}
