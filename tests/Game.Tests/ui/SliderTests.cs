namespace Game.Tests.ui;

public class SliderTests : GameTest
{
    private readonly UISlider widget;
    private readonly List<string> told = [];

    public SliderTests()
    {
        var place = new SceneObject("Slider_Speed");
        place.Add<RectLayout>();
        place.Add<Slider>();
        widget = place.Add<UISlider>();
        widget.SetSliderEvent((_, value) => told.Add($"{value:0.##}"), _ => told.Add("down"), _ => told.Add("up"));
    }

    private float LetGoAt(float value)
    {
        widget.SetSliderValue(value);
        widget.OnPointerUp(null);
        GameLoop.RunFor(0.3);
        return widget.slider!.Value;
    }

    [Fact]
    public void It_falls_back_to_the_stop_below()
    {
        (widget.SliderType, widget.ScrollTime) = (SliderType.Engine, 0.1f);
        widget.values = [0, 0.5f, 1];
        Assert.Equal([0.5f, 0, 1], new[] { 0.7f, 0.3f, 1 }.Select(LetGoAt));
        widget.values = [0.2f, 0.5f];
        Assert.Equal([0.1f, 0.8f], new[] { 0.1f, 0.8f }.Select(LetGoAt));
        widget.SliderType = SliderType.Normal;
        Assert.Equal((0.3f, true), (LetGoAt(0.3f), widget.IsUp));
    }

    [Fact]
    public void A_cleared_one_still_tells_of_presses()
    {
        widget.SetMinAndMaxValue(0, 10, true);
        widget.SetSliderValue(3.4f);
        widget.Clear();
        widget.SetSliderValue(5);
        widget.OnPointerDown(null);
        widget.OnPointerUp(null);
        Assert.Equal(["3", "down", "up"], told);
    }
}
