namespace Game.Tests.ui;

public class SliderTests : GameTest
{
    private readonly UISlider _widget;
    private readonly List<string> _told = [];

    public SliderTests()
    {
        var place = new SceneObject("Slider_Speed");
        place.Add<RectLayout>();
        place.Add<Slider>();
        _widget = place.Add<UISlider>();
        _widget.SetSliderEvent((_, value) => _told.Add($"{value:0.##}"), _ => _told.Add("down"), _ => _told.Add("up"));
    }

    private float LetGoAt(float value)
    {
        _widget.SetSliderValue(value);
        _widget.OnPointerUp(null);
        GameLoop.RunFor(0.3);
        return _widget.slider!.Value;
    }

    [Fact]
    public void It_falls_back_to_the_stop_below()
    {
        (_widget.SliderType, _widget.ScrollTime) = (SliderType.Engine, 0.1f);
        _widget.values = [0, 0.5f, 1];
        Assert.Equal([0.5f, 0, 1], new[] { 0.7f, 0.3f, 1 }.Select(LetGoAt));
        _widget.values = [0.2f, 0.5f];
        Assert.Equal([0.1f, 0.8f], new[] { 0.1f, 0.8f }.Select(LetGoAt));
        _widget.ScrollTime = 1;
        LetGoAt(0.45f);
        _widget.OnPointerDown(null);
        _widget.SetSliderValue(0.4f);
        GameLoop.RunFor(0.3);
        Assert.Equal(0.4f, _widget.slider!.Value);
        _widget.SliderType = SliderType.Normal;
        Assert.Equal((0.3f, true), (LetGoAt(0.3f), _widget.IsUp));
    }

    [Fact]
    public void A_press_ends_also_when_the_slider_is_hidden()
    {
        _widget.slider!.OnPointer(PointerKind.Down, PointerEvents.Pointer);
        _widget.SetActive(false);
        _widget.slider.OnPointer(PointerKind.Up, PointerEvents.Pointer);
        Assert.Equal(["down", "up"], _told);
    }

    [Fact]
    public void A_cleared_one_still_tells_of_presses()
    {
        _widget.SetMinAndMaxValue(0, 10, true);
        _widget.SetSliderValue(3.4f);
        _widget.Clear();
        _widget.SetSliderValue(5);
        _widget.OnPointerDown(null);
        _widget.OnPointerUp(null);
        Assert.Equal(["3", "down", "up"], _told);
    }
}
