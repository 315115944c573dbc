using Plume;

namespace Game.Tests.ui;

public class GridTests : ScriptedPanelTest
{
    private const string Fill = """
        function Functions.Bag_ScrollGrid_Items_SetGrid(cell, index)
          cell.Txt_Name:SetText('item ' .. index)
          Tell(index)
        end
        function Functions.Bag_NewScrollGrid_Items_SetGrid(cell, index) Tell(index) end
        """;

    /// <summary>A window of 430 × 330 with room for four columns and three rows of 100 × 100.</summary>
    private static string Grid(string kind = "ScrollGrid", string controller = "GridController", int cells = 20, string settings = "", string place = "left top") => $"""
        <Object name="{kind}_Items" rect="center 430 330">
          <ScrollView content="Viewport/Grid" viewport="Viewport" />
          <{controller} cellSize="100 100" spacing="10 10" {settings} />
          <UI{kind.Replace("NewScrollGrid", "ScrollGridNew")} />
          <Object name="Viewport" rect="fill"><HitArea />
            <Object name="Grid" rect="{place} 430 330" pivot="0 1">
              {string.Concat(Enumerable.Range(1, cells).Select(cell => $"<Object name='Item_{cell:000}' rect='{place} 100 100'><UIGroup /><Object name='Txt_Name'><Label /><UITxt /></Object></Object>"))}
            </Object>
          </Object>
        </Object>
        """;

    private static string Shown(RecyclingGrid grid) => string.Join(" ", grid.Cells!.Where(cell => cell.Active)
        .Select(cell => (cell.Get<UIGridItemIndex>()!.Index, cell.Rect!.AnchoredPosition))
        .OrderBy(cell => cell.Index).Select(cell => $"{cell.Index}@{cell.AnchoredPosition.x},{cell.AnchoredPosition.y}"));

    private GridController Open(string grid)
    {
        var widget = Open("Bag", grid, Fill).Owner.GetBelow<UIScrollGrid>()!;
        return widget.gridController;
    }

    [Fact]
    public void Fills_only_what_enters_the_window()
    {
        var grid = Open(Grid());
        grid.SetDataCount(10000);
        Assert.Equal("", Told());
        grid.RefreshAllElement();
        Assert.True(Logged.Count == 0, string.Join("\n", Logged));
        Assert.Equal(string.Join(", ", Enumerable.Range(1, 20)), Told());
        Assert.Equal("item 5", grid.GetChildByIndex(4)!.GetBelow<Label>()!.Text);

        var view = grid.ScrollRect!;
        grid.RectTransform.AnchoredPosition = new(0, 109);
        Frames();
        Assert.Equal("", Told());
        grid.RectTransform.AnchoredPosition = new(0, 111);
        Frames();
        Assert.Equal("21, 22, 23, 24", Told());
        Assert.Equal("item 24", grid.GetChildByIndex(23)!.GetBelow<Label>()!.Text);
        Assert.StartsWith("4@0,-110 5@110,-110", Shown(grid));

        view.Position = new(0, 0);
        Assert.Equal(9999, grid.Cells!.Where(cell => cell.Active).Max(cell => cell.Get<UIGridItemIndex>()!.Index));
        grid.SetDataCount(3);
        Assert.Equal("0@0,0 1@110,0 2@220,0", Shown(grid));
        grid.SetDataCount(0);
        grid.RefreshAllElement();
        Assert.Equal("", Shown(grid));
    }

    [Fact]
    public void A_refresh_near_the_end_leaves_no_cell_behind()
    {
        var grid = Open(Grid());
        grid.SetDataCount(30);
        grid.RefreshAllElement();
        grid.MoveToPos(30);
        grid.RefreshAllElement();
        Frames(60);
        Told();
        grid.SetDataCount(2);
        Frames(60);
        Assert.Equal("0@0,0 1@110,0", Shown(grid));
        Assert.Equal("1, 2", Told());
    }

    [Theory]
    [InlineData("ScrollGrid", "GridController")]
    [InlineData("NewScrollGrid", "GridControllerNew")]
    public void A_list_may_grow_while_it_is_filled(string kind, string controller)
    {
        var panel = Open("Bag", Grid(kind, controller), $"""
            function Functions.Bag_{kind}_Items_SetGrid(cell, index)
              cell.Txt_Name:SetText('item ' .. index)
              if index == 6 then View.{kind}_Items.grid.self:SetDataCount(30) end
            end
            """);
        Frames();
        var grid = panel.Owner.GetBelow<RecyclingGrid>()!;
        for (var round = 0; round < 2; round++)
        {
            panel.Owner.GetBelow<GridController>()?.SetDataCount(8);
            panel.Owner.GetBelow<GridControllerNew>()?.SetDataCount(8);
            Frames();
            grid.RefreshAllElement();
            Frames();
            Assert.Equal(Enumerable.Range(1, 20).Select(index => $"item {index}"), Enumerable.Range(0, 20).Select(index => grid.GetChildByIndex(index)?.GetBelow<Label>()!.Text));
            Assert.Equal(20, grid.Cells!.Count(cell => cell.Active));
        }
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData(28, 0)]
    [InlineData(12, 1)]
    public void A_wrong_number_of_cells_leaves_none_in_a_wrong_place(int cells, int lines)
    {
        var grid = Open(Grid(cells: cells));
        grid.SetDataCount(1000);
        grid.RefreshAllElement();
        grid.RectTransform.AnchoredPosition = new(0, 120);
        Frames();
        Assert.All(grid.Cells!.Where(cell => cell.Active), cell =>
        {
            var index = cell.Get<UIGridItemIndex>()!.Index;
            Assert.Equal(new(index % 4 * 110, -110 * (index / 4)), cell.Rect!.AnchoredPosition);
        });
        Assert.Equal(lines, Logged.Count(line => line.Contains("too few")));
    }

    [Theory]
    [InlineData("startCorner='Left'", 6, "0@0,0 1@110,0 2@220,0 3@330,0 4@0,-110 5@110,-110")]
    [InlineData("padding='5 6 7 8'", 5, "0@5,-7 1@115,-7 2@225,-7 3@5,-117 4@115,-117")]
    [InlineData("startCorner='Center'", 3, "0@105,0 1@215,0 2@325,0")]
    [InlineData("startCorner='Center'", 2, "0@160,0 1@270,0")]
    public void Lays_cells_out_from_its_corner(string settings, int count, string wanted)
    {
        var grid = Open(Grid(settings: settings));
        grid.SetDataCount(count);
        grid.RefreshAllElement();
        Assert.Equal(wanted, Shown(grid));
    }

    [Theory]
    [InlineData("Vertical", 4, 3)]
    [InlineData("Horizontal", 3, 4)]
    public void Follows_a_new_shape_from_the_same_line_on(string direction, int across, int fitting)
    {
        var grid = Open(Grid(cells: 28, settings: $"scrollDirect='{direction}'"));
        var (view, line) = (grid.ScrollRect!, direction == "Vertical" ? new Vector2(0, 110) : new(110, 0));
        (view.Horizontal, view.Vertical) = (line.x > 0, line.y > 0);
        grid.SetDataCount(100);
        grid.RefreshAllElement();
        grid.MoveToPos(41);
        var first = Shown(grid).Split(' ')[0];
        foreach (var (more, isHidden) in new[] { (-1, false), (2, false), (-1, true), (2, true) })
        {
            grid.Owner.SetActive(!isHidden);
            var size = grid.Rect!.Size = new Vector2(430, 330) + line * more;
            grid.Owner.SetActive(true);
            if (isHidden)
                grid.SetDataCount(grid.DataCount - 1);
            Frames();
            Assert.Equal((size, first, across * (fitting + more + 2)), (grid.Rect.Size, Shown(grid).Split(' ')[0], grid.Cells!.Count(cell => cell.Active)));
        }
        view.Position = new(1, 0);
        Assert.NotNull(grid.GetChildByIndex(grid.DataCount - 1));
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_centred_grid_stays_as_long_as_its_content()
    {
        var grid = Open(Grid(settings: "startCorner='Center'"));
        grid.SetDataCount(8);
        Frames();
        Assert.Equal(210, grid.Rect!.Height);
        grid.Rect.Size = new(330, 500);
        Frames();
        Assert.Equal((320, "7@110,-220"), (grid.Rect.Height, Shown(grid).Split(' ')[^1]));
    }

    [Fact]
    public void An_enlarged_item_pushes_the_others_away()
    {
        var grid = Open(Grid(settings: "scrollDirect='Horizontal'"));
        grid.SetSacleIndex(3, 1.4f);
        grid.SetDataCount(9);
        grid.RefreshAllElement();
        Assert.Equal("0@0,0 1@0,-110 2@0,-220 3@130,0 4@150,-150 5@150,-260 6@260,0 7@260,-150 8@260,-260", Shown(grid));
    }

    [Fact]
    public void Goes_to_an_item_at_once_or_softly()
    {
        var grid = Open(Grid());
        grid.SetDataCount(10000);
        grid.RefreshAllElement();
        grid.MoveToPos(0);
        Assert.Equal(0, grid.RectTransform.AnchoredPosition.y);
        grid.MoveToPos(4);
        Assert.Equal(0, grid.RectTransform.AnchoredPosition.y);
        grid.MoveToPos(4001);
        Assert.Equal(1000, (int)MathF.Round(grid.RectTransform.AnchoredPosition.y / 110));
        grid.MoveToTop();
        Assert.Equal(0, grid.Cells!.Min(cell => cell.Get<UIGridItemIndex>()!.Index));
        Hand.MoveTo(960, 540);
        grid.LocateElement(5000);
        grid.LocateElement(0);
        Frames();
        Input.TurnWheel(-1);
        Frames(60);
        Assert.NotNull(grid.GetChildByIndex(5000));
        grid.LocateElement(0);
        Frames(60);
        Assert.Equal(0, grid.RectTransform.AnchoredPosition.y);
    }

    [Fact]
    public void A_horizontal_grid_finds_its_items_from_the_left()
    {
        var grid = Open(Grid(settings: "scrollDirect='Horizontal'"));
        grid.ScrollRect!.Horizontal = true;
        grid.SetDataCount(300);
        grid.RefreshAllElement();
        grid.LocateElement(299);
        Frames(60);
        Assert.NotNull(grid.GetChildByIndex(299));
        grid.LocateElement(0);
        Frames(60);
        Assert.Equal(0, grid.RectTransform.AnchoredPosition.x);
        Assert.Equal(100, grid.GetRow());
    }

    [Fact]
    public void Cells_may_appear_one_after_another()
    {
        var grid = Open(Grid(settings: "isSort='true'"));
        grid.SetDataCount(3);
        grid.RefreshAllElement();
        Assert.Equal("1", Told());
        Frames(13);
        Assert.Equal("2", Told());
        Assert.Equal("0@0,0 1@110,0", Shown(grid));
        grid.IsSort = false;
        Frames(13);
        Assert.Equal("3", Told());
    }

    [Fact]
    public void The_second_grid_fills_its_whole_window_each_time()
    {
        var widget = Open("Bag", Grid("NewScrollGrid", "GridControllerNew"), Fill).Owner.GetBelow<UIScrollGridNew>()!;
        var grid = widget.gridController;
        grid.SetDataCount(100);
        grid.RefreshAllElement();
        Assert.Equal("", Shown(grid));
        Frames();
        grid.SetDataCount(100, true);
        Assert.Equal(string.Join(", ", Enumerable.Range(1, 20)), Told());
        grid.SetDataCount(3, true);
        Assert.Equal("", Told());
        Frames();
        grid.SetDataCount(100);
        Assert.Equal(string.Join(", ", Enumerable.Range(1, 20)), Told());
        grid.RectTransform.AnchoredPosition = new(0, 120);
        Frames();
        Assert.Equal(string.Join(", ", Enumerable.Range(5, 20)), Told());
        widget.SetActive(false);
        grid.SetDataCount(10);
        Frames();
        grid.SetDataCount(2);
        widget.SetActive(true);
        grid.RefreshAllElement();
        Assert.Equal("0@0,0 1@110,0", Shown(grid));
        Assert.All([0, 1], index => Assert.True(grid.GetChildByIndex(index)!.Active));
    }

    [Fact]
    public void A_fill_that_fails_is_told_once_and_stops_nothing()
    {
        var widget = Open("Bag", Grid(), "function Functions.Bag_ScrollGrid_Items_SetGrid(cell, index) cell.Missing:SetText('') end").Owner.GetBelow<UIScrollGrid>()!;
        widget.gridController.SetDataCount(8);
        widget.gridController.RefreshAllElement();
        Assert.Equal(8, widget.gridController.Cells!.Count(cell => cell.Active));
        var line = Assert.Single(Logged);
        Assert.Contains("Bag_ScrollGrid_Items", line);
        Assert.Contains("UIBagLuaBehaviour", line);
    }

    [Fact]
    public void While_the_player_is_led_only_the_awaited_grid_scrolls()
    {
        var widget = Open("Bag", Grid(), Fill).Owner.GetBelow<UIScrollGrid>()!;
        var panel = widget.root!;
        panel.SetAllGuideFunction("Bag_Btn_Close_Click", static () => { });
        Assert.False(widget.gridController.ScrollRect!.Enabled);
        panel.SetAllGuideFunction(widget.CallBackName, static () => { });
        Assert.True(widget.gridController.ScrollRect.Enabled);
    }

    [Fact]
    public void A_static_grid_shows_as_many_children_as_it_is_told()
    {
        var cells = string.Concat(Enumerable.Range(1, 5).Select(cell => $"<Object name='Item_{cell:000}'><UIGroup /></Object>"));
        var grid = Open("Bag", $"<Object name='StaticGrid_Stars'><UIStaticGrid />{cells}</Object>", "function Functions.Bag_StaticGrid_Stars_SetGrid(cell, index) Tell(index) end")
            .Owner.GetBelow<UIStaticGrid>()!;
        grid.RefreshAllElement();
        Assert.Equal("1, 2, 3, 4, 5", Told());
        grid.SetDataCount(3);
        grid.RefreshAllElement();
        Assert.Equal("1, 2, 3", Told());
        grid.SetDataCount(6);
        Assert.Contains("静态grid", Assert.Single(Logged));
        Assert.Equal(3, grid.Owner.Children.Count(cell => cell.Active));
    }

    [Fact]
    public void Free_scroll_views_stay_in_their_limits()
    {
        var widget = Open("Map", """
            <Object name="Group_Window" rect="center 400 300">
              <UIScrollView yLimitMax="0.8" />
              <ScrollView content="Content" />
              <Object name="Content" rect="left top 400 1300" />
            </Object>
            """).Owner.GetBelow<UIScrollView>()!;
        widget.SetVerticalNormalizedPosition(0);
        widget.SetVerticalNormalizedPosition(1);
        Assert.Equal(0.8f, widget.ScrollRect!.Position.y, 0.001f);
        var heard = 0f;
        widget.SetContentAncoredPosValueChanged(place => heard = place.y);
        widget.SetVerticalNormalizedPosition(1);
        Assert.Equal(1, widget.ScrollRect.Position.y);
        Assert.Equal(widget.ScrollRect.Content!.AnchoredPosition.y, heard);
        widget.SetContentAncoredPosValueChanged(null);
        widget.SetVerticalNormalizedPosition(0);
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception"));
    }
}
