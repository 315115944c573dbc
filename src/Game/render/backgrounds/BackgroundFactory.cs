/// <summary>The records of battle backgrounds.</summary>
public class BackgroundFactory : FactoryBase
{
    private const string Flat = "基础场景";
    private const string Deep = "3D场景";

    public override void Init()
    {
        base.Init();
        nameCN = "场景";
    }

    public override void RegMods()
    {
        RegMod(Flat, typeof(Background), typeof(BackgroundCA));
        RegMod(Deep, typeof(Background3D), typeof(Background3DCA));
    }

    public override void RegProperties()
    {
        RegIdentity();
        new ModSchema(this, Flat).Path("resStr", "素材地址");
        new ModSchema(this, Deep).Path("resStr", "场景名称");
        RegFields();
    }
}
