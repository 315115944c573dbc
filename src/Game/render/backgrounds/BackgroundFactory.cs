/// <summary>The records of battle backgrounds.</summary>
public class BackgroundFactory : FactoryBase
{
    internal const string Flat = "基础场景";
    internal const string Deep = "3D场景";

    internal override bool IsForBattle => true;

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
}
