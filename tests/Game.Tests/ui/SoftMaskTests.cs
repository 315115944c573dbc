using Plume;

namespace Game.Tests.ui;

public class SoftMaskTests : ScriptedPanelTest
{
    private const string Parts = """
        <Object name="SoftMask_Light" rect="center 200 100">
          <UISoftMask materialPath="UI/Common/LampMask" />
          <Object name="Plain"><Image /></Object>
          <Object name="Clear"><Image color="#ffffff00" /></Object>
          <Object name="Cut"><Image /><Mask /></Object>
          <Object name="Own"><Image material="UI/Common/Light" /></Object>
          <Object name="Off" active="false"><Image /></Object>
        </Object>
        <Object name="Crowd" />
        """;

    [Fact]
    public void Masks_the_pictures_that_are_there_and_lets_them_go()
    {
        var panel = Open("Light", Parts);
        var mask = panel.Owner.GetBelow<UISoftMask>()!;
        mask.SetAllChildImg();
        var plain = Assert.Single(mask.staticMaskableList);
        var crowd = panel.Owner.Find("Crowd")!;
        mask.dynamicMaskableList = [crowd];
        mask.MaskAllManaged();
        Assert.Null(plain.Material);
        panel.LoadDefaultRes();
        mask.MaskAllManaged();
        var late = new SceneObject("Late", crowd).Add<Image>();
        Assert.Equal(("Plain", mask.maskMaterial), (plain.Name, plain.Material));
        Assert.Null(late.Material);
        mask.MaskAllManaged();
        Assert.NotNull(late.Material);
        panel.ReleaseRes();
        Assert.Null(late.Material);
        Assert.Null(mask.maskMaterial);
    }

    [Fact]
    public void The_material_knows_where_the_mask_is()
    {
        var panel = Open("Light", Parts);
        panel.LoadDefaultRes();
        var mask = panel.Owner.GetBelow<UISoftMask>()!;
        var values = mask.maskMaterial!.Values;
        Assert.Equal(new Vector4(-100, -50, 100, 50), values.GetVector("_SoftMask_Rect"));
        mask.SetLocalPosition(new(40, 0, 0));
        Frames();
        var version = values.Version;
        Frames();
        Assert.Equal(version, values.Version);
        Screen.WindowIs(960, 540);
        Frames();
        var point = System.Numerics.Vector3.Transform(panel.Owner.ToWorldPoint(new(41, 2, 0)), values.GetMatrix("_SoftMask_PosWSToMask"));
        Assert.Equal((1, 2), (MathF.Round(point.X), MathF.Round(point.Y)));
    }
}
