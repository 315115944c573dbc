/// <summary>The records of crew members that battles provide.</summary>
public class LevelRoleFactory : FactoryBase
{
    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "关卡预制角色";
    }

    /// <summary>Also drops the records, which are loaded again for every scene.</summary>
    public override void Clear()
    {
        base.Clear();
        ClearCADicCache();
    }

    public override void RegMods() => RegMod("基础预制角色", typeof(LevelRole), typeof(LevelRoleCA));
}
