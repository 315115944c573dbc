using Plume;

namespace Game.Tests.ui;

/// <summary>The components that stand beside widgets.</summary>
public class CompanionTests : ScriptedPanelTest
{
    [Fact]
    public void An_animation_tells_once_that_it_is_over()
    {
        var panel = Open("Gift", "<Object name='Group_Lid'><UIGroup /><Animator /><UIAnimator /></Object>");
        var (lid, group) = (panel.Owner.GetBelow<UIAnimator>()!, panel.Owner.Get<CanvasGroup>()!);
        var calls = 0;
        panel.SelectPlayAnim(lid.Get<UIGroup>()!, "Open", () => calls++);
        lid.SetRaycastLock();
        Assert.False(group.CatchesPointer);
        lid.SetRaycastUnLock();
        lid.SetAnimatorCallBack();
        lid.SetAnimatorCallBack();
        lid.SetDisEnableAnimator();
        Assert.Equal((1, true, false), (calls, group.CatchesPointer, lid.animator!.Enabled));
        // A clip that is cut off, by another one or with its object, doesn't reach the event that unlocks the panel.
        lid.SetRaycastLock();
        panel.SelectPlayAnim(lid.Get<UIGroup>()!, "Close");
        Assert.True(group.CatchesPointer);
        lid.SetRaycastLock();
        lid.SetActive(false);
        lid.SetActive(true);
        Assert.Equal((true, true), (lid.animator.Enabled, group.CatchesPointer));
    }

    [Fact]
    public void A_pad_takes_one_line_and_then_clicks()
    {
        var panel = Open("Sign", """
            <Object name="Pad" rect="center 400 200"><HitArea /><UIBrush btn_link="../Btn_Done" line="Line" cam="Line" render="Show" />
              <Object name="Line"><LineRenderer /><Camera /></Object>
              <Object name="Show"><RawImage catchesPointer="false" /></Object>
            </Object>
            <Object name="Btn_Done"><ButtonExtension /><UIBtn /></Object>
            <Object name="Btn_Open" rect="center 400 0 100 100"><HitArea /><ButtonExtension /></Object>
            """, "function Functions.Sign_Btn_Done_Click() Tell('done') end");
        var pad = panel.Owner.GetBelow<UIBrush>()!;
        Assert.Same(pad.cam!.Target, pad.render!.Texture);
        Hand.MoveTo(960, 540);
        Hand.Press();
        Hand.MoveTo(1060, 590);
        Hand.Release();
        Assert.Equal([Vector3.Zero, new(100, 50, 0)], pad.line!.Points);
        Assert.Equal(2, Assert.Single(pad.allPoints).Count);
        Hand.Click();
        Assert.Equal("done", Told());
        pad.Owner.SetActive(false);
        Assert.Equal((null, false), (pad.cam.Target, pad.cam.IsActiveAndEnabled));
        Assert.Empty(pad.allPoints);
        var opener = panel.Owner.Find("Btn_Open")!.Get<ButtonExtension>()!;
        opener.Clicked += () => pad.Owner.SetActive(true);
        Hand.Click(opener.Owner);
        Frames(2);
        Assert.Equal((true, ""), (pad.Owner.Active, Told()));
    }

    [Fact]
    public void A_sprite_holds_its_picture_until_it_is_destroyed()
    {
        var thing = new SceneObject("Lamp");
        var renderer = thing.Add<SpriteRenderer>();
        thing.SetActive(false);
        thing.Add<UISpriteRenderer>().resPath = "icons/lamp";
        for (var times = 0; times < 3; times++)
        {
            thing.SetActive(true);
            thing.SetActive(false);
        }
        Board.Resources.resloader!.GCImmediate();
        var sprite = renderer.Sprite;
        Assert.True(sprite is { IsUsable: true });
        thing.DestroyNow();
        Board.Resources.resloader.GCImmediate();
        Assert.False(sprite.IsUsable);
    }
}
