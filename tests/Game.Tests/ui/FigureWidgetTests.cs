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
        Assert.Equal(("attack", true), (graphic.Skeleton.Animation!.Name, graphic.Skeleton.IsLooping));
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
}
