using Plume;

namespace Game.Tests.ui;

public class PageTests : ScriptedPanelTest
{
    private const string Script = """
        function Functions.Book_Page_Leaves_SetPage(cell, index) Tell('fill', index) end
        function Functions.Book_Page_Leaves_PageDragBegin(way) Tell('begin', way) end
        function Functions.Book_Page_Leaves_PageDragComplete(page) Tell('page', page) end
        """;

    private static string Pages(string kind, string controller, string settings, string layers = "") => $"""
        <Object name="{kind}_Leaves" rect="center 300 300">
          <UI{kind.Replace("NewPage", "PageNew")} />
          <{controller} cellSize="300 300" isSnap="true" canvasGroup="." {settings} />
          <CanvasGroup />
          <ScrollView content="Viewport/Grid" viewport="Viewport" horizontal="{(settings.Contains("Horizontal") ? "true" : "false")}" vertical="{(settings.Contains("Horizontal") ? "false" : "true")}" />
          <Object name="Viewport" rect="fill"><HitArea />
            <Object name="Grid" rect="left top 300 300" pivot="0 1">
              <Object name="Item" rect="left top 300 300" repeat="3"><UIGroup /><Object name="Leaf" rect="center 300 300">{layers}</Object></Object>
            </Object>
          </Object>
        </Object>
        """;

    private PageController Open(string settings = "scrollDirect='Horizontal'", int count = 10)
    {
        var pages = Open("Book", Pages("Page", "PageController", settings), Script).Owner.GetBelow<UIPage>()!.pageController;
        pages.SetDataCount(count);
        pages.RefreshAllElement();
        Told();
        return pages;
    }

    /// <summary>Drags from the middle of the screen and lets go without a throw.</summary>
    private static void Drag(float x, float y)
    {
        Hand.MoveTo(960, 540);
        Hand.Press();
        Hand.MoveTo(960 + MathF.Sign(x) * 11, 540 + MathF.Sign(y) * 11);
        Hand.MoveTo(960 + MathF.Sign(x) * 11 + x, 540 + MathF.Sign(y) * 11 + y);
        Frames(30);
        Hand.Release();
    }

    [Theory]
    [InlineData("scrollDirect='Horizontal'", -200, 0, 1, -300, 0)]
    [InlineData("scrollDirect='Horizontal'", -100, 0, 0, 0, 0)]
    [InlineData("scrollDirect='Horizontal'", 150, 0, 0, 0, 0)]
    [InlineData("scrollDirect='Vertical'", 0, 200, 1, 0, 300)]
    public void Comes_to_rest_on_the_nearest_page(string settings, float x, float y, int page, float restX, float restY)
    {
        var pages = Open(settings);
        Drag(x, y);
        Assert.False(pages.CanvasGroup!.CatchesPointer);
        Frames(90);
        Assert.Equal((page, new Vector2(restX, restY)), (pages.Index, pages.RectTransform.AnchoredPosition));
        Assert.True(pages.CanvasGroup.CatchesPointer);
        Assert.EndsWith($"page {page}", Told());
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(10, true)]
    [InlineData(0, false)]
    [InlineData(10, false)]
    public void Shows_the_page_that_is_asked_for_while_another_comes_to_rest(int frames, bool isSoft)
    {
        var pages = Open();
        Drag(-200, 0);
        Frames(frames);
        if (isSoft)
            pages.LocatElement(7);
        else
            pages.LocatElementImmediate(7);
        Frames(90);
        Assert.Equal((-2100, true), (pages.RectTransform.AnchoredPosition.x, pages.CanvasGroup!.CatchesPointer));
    }

    [Fact]
    public void Stops_at_the_last_page()
    {
        var pages = Open(count: 2);
        pages.LocatElementImmediate(1);
        Drag(-100, 0);
        Frames(60);
        Assert.Equal((1, -300), (pages.Index, pages.RectTransform.AnchoredPosition.x));
    }

    [Theory]
    [InlineData("scrollDirect='Horizontal'", -2100, 0)]
    [InlineData("scrollDirect='Vertical'", 0, 2100)]
    public void Goes_to_any_page_at_once_or_softly(string settings, float x, float y)
    {
        var pages = Open(settings);
        pages.LocatElementImmediate(7);
        Assert.Equal("fill 8, fill 9, fill 10, page 7", Told());
        Assert.Equal(new(x, y), pages.RectTransform.AnchoredPosition);
        pages.LocatElement(0);
        Frames(60);
        Assert.Equal(Vector2.Zero, pages.RectTransform.AnchoredPosition);
        pages.LocatElement(7);
        Frames(60);
        Assert.Equal(new(x, y), pages.RectTransform.AnchoredPosition);
        pages.LocatElementImmediate(10);
        Assert.Contains("page 10 of 10", Assert.Single(Logged, line => line.StartsWith("Warning")));
        pages.SetDataCount(0);
        pages.RefreshAllElement();
        Assert.DoesNotContain(pages.Cells!, cell => cell.Active);
    }

    [Fact]
    public void Pages_shrink_fade_and_lie_under_the_present_one()
    {
        var pages = Open("scrollDirect='Horizontal' scaleCurve='0 1, 1 0.5' alphaCurve='-1 0, 0 1, 1 0'");
        pages.RectTransform.AnchoredPosition = new(-75, 0);
        Frames();
        var leaves = pages.Cells!.Take(2).Select(cell => cell.Children[0]).ToArray();
        Assert.Equal((0.875f, 0.625f), (leaves[0].LocalScale.x, leaves[1].LocalScale.x));
        Assert.Equal((0.75f, 0.25f), (leaves[0].Get<CanvasGroup>()!.Alpha, leaves[1].Get<CanvasGroup>()!.Alpha));
        Drag(-10, 0);
        Assert.Same(pages.Cells![0], pages.GridTransform!.Children[^1]);
    }

    [Fact]
    public void Layers_of_the_second_pager_move_against_each_other()
    {
        var panel = Open("Book", Pages("NewPage", "PageControllerNew", "scrollDirect='Horizontal'", "<Object name='Layer' repeat='3' />"), Script);
        var pages = panel.Owner.GetBelow<UIPageNew>()!.pageNewController;
        pages.SetDataCount(3);
        pages.RefreshAllElement();
        pages.UpdateScale();
        Assert.Equal([0, 22.5f, 120], pages.Cells![1].Children[0].Children.Select(layer => layer.LocalPosition.x));
    }
}
