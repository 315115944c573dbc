using Plume;

namespace Game.Tests.ui;

/// <summary>Panels without scripts, put under the manager as if their templates had been loaded.</summary>
public class PanelTests : GameTest
{
    private readonly UIManager _manager;
    private readonly SceneObject _panels;

    public PanelTests()
    {
        var canvas = new SceneObject("Canvas");
        canvas.Add<Canvas>();
        _panels = new SceneObject("UICanvas", canvas);
        _panels.Add<RectLayout>().Fill();
        _manager = new();
        CBus.Instance.RegManager("UIManager", _manager, Enum_System.OperationType.Clear);
        CBus.Instance.RegManager("EventManager", new EventManager(), Enum_System.OperationType.None);
        _manager.GetCanvas();
    }

    private LuaBehaviour Panel(string path, Action<LuaBehaviour>? change = null)
    {
        var thing = new SceneObject(path, _panels);
        thing.SetActive(false);
        thing.Add<RectLayout>();
        thing.Add<Canvas>();
        var panel = thing.Add<LuaBehaviour>();
        panel.IsHaveLua = false;
        panel.isCloseOtherPanel = false;
        panel.url = path;
        change?.Invoke(panel);
        _manager.Keep(path, panel);
        return panel;
    }

    private string Shown() => string.Join(" ", _panels.Children.Where(panel => panel.Active).Select(panel => panel.Name));

    [Fact]
    public void Closing_the_current_panel_brings_back_the_one_before()
    {
        Panel("A");
        Panel("B");
        _manager.Open("A");
        _manager.Open("B");
        Assert.Equal(("A B", "B"), (Shown(), _manager.GetCurrentPanelURL()));
        _manager.ClosePanel();
        Assert.Equal(("A", "A"), (Shown(), _manager.GetCurrentPanelURL()));
    }

    [Fact]
    public void A_panel_that_closes_others_brings_them_all_back()
    {
        Panel("A");
        Panel("B");
        Panel("C", panel => panel.isCloseOtherPanel = true);
        _manager.Open("A");
        _manager.Open("B");
        _manager.Open("C");
        Assert.Equal("C", Shown());
        _manager.GoBack();
        Assert.Equal("A B", Shown());
    }

    [Fact]
    public void Tips_lie_above_all_panels_and_close_with_the_next()
    {
        var (a, b) = (Panel("A"), Panel("B"));
        var tip = Panel("T", panel => panel.isTip = true);
        _manager.Open("A");
        _manager.Open("B");
        _manager.Open("T");
        Assert.Equal((500, 510, 520), (a.CurrOrder, b.CurrOrder, tip.CurrOrder));
        Assert.Equal("B", _manager.GetCurrentPanelURL());
        _manager.Open("A");
        Assert.False(_manager.IsTipOpened("T"));
        Assert.False(tip.Owner.Active);
    }

    [Fact]
    public void A_tip_may_be_all_that_shows()
    {
        Panel("T", panel => panel.isTip = true);
        _manager.Open("T");
        _manager.ClosePanel(false, "T");
        Assert.Equal("", Shown());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Panels_that_queue_show_one_after_another(bool isTip)
    {
        foreach (var path in new[] { "P", "Q", "R" })
            Panel(path, panel => (panel.isInQueue, panel.isTip) = (true, isTip));
        _manager.Open("P");
        _manager.Open("P");
        _manager.Open("Q");
        _manager.Open("R");
        foreach (var next in new[] { "P", "P", "Q", "R" })
        {
            Assert.Equal(next, Shown());
            _manager.CloseTip(next);
        }
    }

    [Fact]
    public void Each_panel_closes_the_tip_that_came_from_the_queue()
    {
        Panel("A");
        foreach (var path in new[] { "P", "Q", "R" })
            Panel(path, panel => (panel.isInQueue, panel.isTip) = (true, true));
        foreach (var path in new[] { "P", "Q", "R", "A" })
            _manager.Open(path);
        Assert.Equal(("Q A", true), (Shown(), _manager.IsTipOpened("Q")));
        _manager.Open("A");
        Assert.Equal("R A", Shown());
    }

    [Fact]
    public void Cells_of_a_grid_share_the_names_of_their_callbacks()
    {
        var place = new SceneObject("UIBag(Clone)", _panels);
        foreach (var name in new[] { "ScrollGrid_Items", "Viewport", "Grid", "Item_003", "Btn_Use" })
            place = new SceneObject(name, place);
        Assert.Equal("UIBag_ScrollGrid_Items_Item_Btn_Use_Click", StringUtility.GetCurrTransformCallBackName(place, "Click"));
        Assert.Equal("UIBag_ScrollGrid_Items_Viewport_Grid_Item_003_Click", StringUtility.GetCurrTransformCallBackName(place.Parent, "Click"));
        Assert.Equal("Click", StringUtility.GetCurrTransformCallBackName(_panels, "Click"));
    }

    [Fact]
    public void A_panel_apart_is_as_large_as_its_canvas()
    {
        // Templates that fill their parent are made with the screen's size on top of that.
        var panel = Panel("A", panel => panel.Owner.Rect!.Fill());
        panel.Owner.Rect!.SizeDelta = new(1920, 1080);
        _manager.OpenSpecialUI("A");
        Assert.Equal(_panels.Rect!.Size, panel.Owner.Rect.Size);
    }
}
