namespace tarn.home;

/// <summary>Traits as records of their own. Nothing registers it: the traits of characters are tags.</summary>
public class AttributeTagFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "性格标签";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("角色", typeof(AttributeTag), typeof(AttributeTagCA));
    }
}
