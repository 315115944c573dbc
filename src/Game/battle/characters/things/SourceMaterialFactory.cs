/// <summary>The records of materials.</summary>
public class SourceMaterialFactory : FactoryBase
{
    public override void Init()
    {
        base.Init();
        nameCN = "素材";
    }

    public override void RegMods()
    {
        RegMod("基础素材", typeof(SourceMaterial), typeof(SourceMaterialCA));
        RegMod("潜能素材", typeof(VelocrestSourceMaterial), typeof(VelocrestSourceMaterialCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        // Puts viewId after the name, by the same rule as for items.
        ItemFactory.RegView(this);
        // ItemCA declares both iconPath and des, so the names hold for the records of both mods
        // registered above.
        new ModSchema(this, "", after: nameof(ItemCA.des)).Picture(nameof(ItemCA.iconPath), "图标路径", "96|96");
    }
}
