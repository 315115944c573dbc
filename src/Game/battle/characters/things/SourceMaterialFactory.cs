/// <summary>The records of materials.</summary>
public class SourceMaterialFactory : FactoryBase
{
    private const string Potential = "潜能素材";

    public override void Init()
    {
        base.Init();
        nameCN = "素材";
    }

    public override void RegMods()
    {
        RegMod("基础素材", typeof(SourceMaterial), typeof(SourceMaterialCA));
        RegMod(Potential, typeof(VelocrestSourceMaterial), typeof(VelocrestSourceMaterialCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        ItemSchema.RegName(all);
        ItemSchema.RegView(all);
        ItemSchema.RegRest(all);
        all.Picture("iconPath", "图标路径", "96|96");
        new ModSchema(this, Potential).Whole("exp", "经验值", "0");
    }
}
