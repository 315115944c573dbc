/// <summary>The sounds of controls and the music of panels.</summary>
public class UIBgmConfig : ConfigBase
{
    public new UIBgmConfigCA ca = null!;

    public UIBgmConfig(UIBgmConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (UIBgmConfigCA)base.ca;
    }
}
