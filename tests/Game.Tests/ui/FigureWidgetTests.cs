using Plume;

namespace Game.Tests.ui;

public class FigureWidgetTests : ScriptedPanelTest
{
    private (UISkel Widget, SkeletonGraphic Graphic) Show(string settings = "resPath='skeletons/wren'")
    {
        var panel = Open("Crew", $"<Object name='Skel_Wren'><SkeletonGraphic /><UISkel {settings} /></Object>");
        panel.LoadDefaultRes();
        return (panel.Owner.GetBelow<UISkel>()!, panel.Owner.GetBelow<SkeletonGraphic>()!);
    }

    [Fact]
    public void Plays_what_it_is_told_from_its_first_frame()
    {
        var (widget, graphic) = Show("resPath='skeletons/wren' defaultAction='wave'");
        Assert.Equal("wave", graphic.Skeleton!.Animation!.Name);
        widget.SetAction("attack", false, true);
        Frames();
        Assert.Equal(("attack", false), (graphic.Skeleton.Animation!.Name, graphic.Skeleton.IsLooping));
        widget.SetAction("attack", false, true);
        widget.SetAction("sit", true, false);
        widget.SetAction("fly", true, true);
        Frames(30);
        Assert.Equal("attack", graphic.Skeleton.Animation.Name);
        Frames(30);
        Assert.Equal("sit", graphic.Skeleton.Animation.Name);
        var figure = graphic.Skeleton;
        widget.SetData("skeletons/wren", "stand");
        Assert.Equal((figure, "stand"), (graphic.Skeleton, graphic.Skeleton.Animation.Name));
        widget.SetData("skeletons/tam", "wave");
        Assert.Equal(("tam", "wave"), (graphic.Data!.Name, graphic.Skeleton.Animation!.Name));
    }

    [Fact]
    public void Loads_and_lets_go_with_its_panel_or_its_object()
    {
        var (widget, graphic) = Show();
        Assert.Equal("stand", graphic.Skeleton!.Animation!.Name);
        widget.ReleaseRes();
        Assert.Null(graphic.Data);
        widget.LoadDefaultRes();
        Assert.NotNull(graphic.Data);

        (widget, graphic) = Show("resPath='skeletons/tam' loadFormat='Node'");
        Assert.NotNull(graphic.Data);
        widget.SetActive(false);
        Assert.Null(graphic.Data);
        widget.SetActive(true);
        Assert.NotNull(graphic.Data);
    }

    [Fact]
    public void A_figure_stays_while_another_widget_of_the_panel_shows_it()
    {
        var panel = Open("Crew", "<Object name='Skel_First'><SkeletonGraphic /><UISkel /></Object><Object name='Skel_Second'><SkeletonGraphic /><UISkel /></Object>");
        var (first, second) = (panel.Owner.Children[0].Get<UISkel>()!, panel.Owner.Children[1].Get<UISkel>()!);
        first.SetData("skeletons/wren", "stand");
        second.SetData("skeletons/tam", "stand");
        // A list that loses its first entry moves the others up, one after the other.
        first.SetData("skeletons/tam", "stand");
        second.SetData("", "stand");
        Board.Resources.resloader!.GCImmediate();
        Assert.True(Alive(first.Owner.Get<SkeletonGraphic>()!.Data));
        first.SetData("", "stand");
        Board.Resources.resloader.GCImmediate();
        Assert.Null(Bundle.Get("skeletons/tam.asset"));
    }

    [Fact]
    public void Fades_and_moves_tell_when_they_are_over()
    {
        var (widget, graphic) = Show();
        Assert.True(widget.GetTweenStatus());
        widget.SetColorFadeIn();
        Assert.False(widget.GetTweenStatus());
        Frames();
        Assert.True(widget.GetTweenStatus());
        Assert.Equal(Color.White, graphic.Fill);
        widget.SetColorFadeOut();
        Frames(45);
        Assert.False(widget.GetTweenStatus());
        Frames();
        Assert.True(widget.GetTweenStatus());
        widget.SetMove(-1000, 0);
        Assert.Equal(-1000, widget.GetAnchoredPositionX());
        Frames(10);
        Assert.False(widget.GetTweenStatus());
        Frames(4);
        Assert.Equal((true, 0), (widget.GetTweenStatus(), widget.GetAnchoredPositionX()));
    }

    private (UISkelAnimation Widget, SkeletonRenderer Figure) ShowTold(string settings = "")
    {
        var panel = Open("Crew", $"<Object name='SkelAnimation_Wren' rect='center 10 10'><SkeletonRenderer scale='0.5' /><UISkelAnimation resPath='skeletons/wren' {settings} /></Object>");
        panel.LoadDefaultRes();
        return (panel.Owner.GetBelow<UISkelAnimation>()!, panel.Owner.GetBelow<SkeletonRenderer>()!);
    }

    [Fact]
    public void Tells_the_end_of_what_it_was_asked_for()
    {
        var (widget, figure) = ShowTold();
        var told = new List<string>();
        Assert.Equal("stand", figure.Skeleton!.Animation!.Name);
        Frames();
        widget.SetAction("hit", false, true);
        widget.SetAction("attack", false, false, () => told.Add("attack"));
        Frames(40);
        Assert.Empty(told);
        Frames(50);
        Assert.Equal(["attack"], told);
        // A repeating action calls back once more, and then never again.
        widget.SetAction("move", true, true);
        Frames(200);
        Assert.Equal(["attack", "attack"], told);

        Assert.True(widget.SetClickAction("hit", () => told.Add("click")));
        Assert.False(widget.SetClickAction("hit", null));
        Frames(30);
        Assert.Equal("click", told[^1]);
        Assert.True(widget.SetClickAction("fly", null));
        widget.SetPrepareAniAction("hit", () => told.Add("prepared"));
        Frames(30);
        Assert.Equal("prepared", told[^1]);
        // What is queued behind a click doesn't delay its end; stopping it ends it, too.
        widget.SetClickAction("hit", () => told.Add("click"));
        widget.SetAction("move", true, false);
        Frames(30);
        Assert.Equal("click", told[^1]);
        widget.SetClickAction("attack", () => told.Add("stopped"));
        widget.StopAction();
        Assert.Equal("stopped", told[^1]);
        widget.SetAction("hit", false, true);
        widget.SetPrepareAniAction("nothing", () => told.Add("prepared"));
        Frames(30);
        Assert.Equal("prepared", told[^1]);

        // Another figure doesn't end what this one has begun.
        widget.SetClickAction("hit", () => told.Add("cut off"));
        widget.SetData("skeletons/tam", "hit", false);
        Frames(60);
        Assert.Equal("prepared", told[^1]);
    }

    [Fact]
    public void A_request_for_a_figure_to_come_is_kept_for_the_next_ones()
    {
        var (widget, figure) = ShowTold();
        Frames();
        var calls = 0;
        widget.SetData("skeletons/tam", "sit", true);
        widget.SetAction("hit", false, true, () => calls++);
        Frames(30);
        Assert.Equal(("hit", 1), (figure.Skeleton!.Animation!.Name, calls));
        widget.SetData("skeletons/ilse", "", true);
        Frames();
        Assert.Equal("hit", figure.Skeleton.Animation!.Name);
        widget.SetOrder(500);
        Assert.Equal(500, figure.SortingOrder);
        widget.SetColor("#ff0000");
        Assert.Equal(Color.FromBits(0xff0000ff), widget.color);
    }

    [Fact]
    public void A_figure_drawn_as_one_picture_covers_the_same_place()
    {
        var (widget, figure) = ShowTold("useSkel2RawImg='true' maxRenderTextureSize='1024'");
        Frames();
        var picture = widget.Owner.Parent!.GetBelow<SpriteRenderer>()!;
        Assert.Equal("RenderTexture SkelAnimation_Wren", picture.Name);
        Assert.True(figure.IsHidden);
        Assert.Equal(figure.Bounds.Size.x, picture.Bounds.Size.x, 0.01f);
        Assert.Equal(figure.Bounds.Min.y, picture.Bounds.Min.y, 0.01f);
        var (area, texture) = (picture.Sprite!.Area, picture.Sprite.Texture);
        Assert.Equal(MathF.Ceiling(figure.Bounds.Size.x), area.width, 1f);
        Assert.True(System.Numerics.BitOperations.IsPow2(texture.Width) && texture.Width < area.width * 2);
        widget.SetActive(false);
        Assert.False(picture.Owner.Active);
        widget.ReleaseRes();
        Assert.Null(picture.Sprite);
    }

    [Fact]
    public void A_figure_may_bring_its_effects_in_its_template()
    {
        Stages.PanelBoard.AddTemplate("UI/Test/Wren", """
            <Object name="Wren">
              <Object name="Body"><SkeletonRenderer /></Object>
              <Object name="Body_effect"><SortingGroup /></Object>
            </Object>
            """);
        var panel = Open("Crew", "<Object name='SkelSecondMode_Wren' rect='center 10 10'><UISkelSecondMode resPath='UI/Test/Wren' /></Object>");
        var widget = panel.Owner.GetBelow<UISkelSecondMode>()!;
        widget.SetOrder(510);
        widget.LoadDefaultRes();
        var group = panel.Owner.GetBelow<SortingGroup>()!;
        Assert.Equal((510, 510), (panel.Owner.GetBelow<SkeletonRenderer>()!.SortingOrder, group.SortingOrder));
        widget.SetActiveAllEffects(false);
        Assert.False(group.Owner.Active);
        panel.ReleaseRes();
        Frames();
        Assert.Equal(0, widget.Owner.ChildCount);
    }
}
