using System.Diagnostics;
using Engine;
using Plume;
using Stages;

namespace Bench;

/// <summary>How long panels take to open, to answer a click and to scroll a long list, and what they leave behind.</summary>
public sealed class WidgetsArea : Area
{
    private const int Frames = 600;
    private const int Groups = 50;
    private const int Openings = 100;
    private const string Path = "UI/Many/Many";

    // With the group itself four widgets.
    private static readonly string Many = string.Concat(Enumerable.Range(0, Groups).Select(static index => $"""
        <Object name="Group_{index}" rect="left top {index % 10 * 190} {index / 10 * 200} 180 190">
          <UIGroup />
          <Object name="Btn_Use" rect="fill"><Image kind="Sliced" /><ButtonExtension /><UIBtn resPath="ui/panel_plain" /></Object>
          <Object name="Img_Icon" rect="center 96 96"><Image catchesPointer="false" /><UIImg resPath="icons/lamp" /></Object>
          <Object name="Txt_Name" rect="stretch bottom 0 10 0 40"><Label text="Lamp {index}" /><UITxt /></Object>
        </Object>
        """));

    private PanelBoard _board = null!;

    private static UIManager Panels => (UIManager)CBus.Instance.GetManager("UIManager")!;

    protected override void Measure()
    {
        _board = new();
        MeasureScrolling();
        MeasureOpening();
    }

    private void MeasureScrolling()
    {
        var panel = _board.Open("Bag", BagPanel.Parts, BagPanel.Script);
        GameLoop.RunFor(1);
        var grid = panel.Owner.GetBelow<UIScrollGrid>()!.gridController;
        var best = double.MaxValue;
        for (var round = 0; round < 8; round++)
            best = Math.Min(best, Scroll(grid));
        AtMost("widgets.grid_10000_scrolls", best, "ms", 0.5);
        // Does the same work as the script, without the script's own allocations.
        var cells = grid.Cells!.ToDictionary(cell => cell.Get<UIGridItemIndex>()!.element!, cell => (cell.GetBelow<UIImg>()!, cell.GetBelow<UITxt>()!));
        grid.SetElement((table, index) =>
        {
            var (icon, name) = cells[table!];
            icon.SetSprite(index % 2 == 0 ? "icons/lamp" : "icons/oil");
            name.SetText(index % 2 == 0 ? "Lamp" : "Oil");
        });
        AtMost("widgets.grid_10000_scrolls_allocated", Allocated(() => Scroll(grid)), "bytes", 0);
        panel.Owner.DestroyNow();
    }

    /// <summary>Milliseconds for a frame in which the list moves on by a sixth of a line.</summary>
    private static double Scroll(RecyclingGrid grid)
    {
        grid.MoveToTop();
        var start = Stopwatch.GetTimestamp();
        for (var frame = 0; frame < Frames; frame++)
        {
            grid.RectTransform.AnchoredPosition = new(0, frame * 32);
            GameLoop.Frame(Clock.Step);
            CanvasTree.Paint();
        }
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }

    private void MeasureOpening()
    {
        _board.AddPanel("Many", Many, "function Functions.Many_Group_0_Btn_Use_Click() end");
        GameSetting.Instance.WIP_PANEL_POOL_CAP = 0;
        Open();
        AtMost("widgets.click_reaches_script", Nanoseconds(1000, MeasureClicks) / 1000, "us", 20);
        Close();
        var best = double.MaxValue;
        for (var time = 0; time < 20; time++)
        {
            best = Math.Min(best, Open());
            Close();
        }
        AtMost("widgets.panel_of_200_opens_anew", best, "ms", 8);
        // Lists and tables find their size in the first round.
        OpenOften();
        var before = LiveMemory();
        OpenOften();
        AtMost("widgets.left_by_100_openings", LiveMemory() - before, "KB", 16);
    }

    private static void OpenOften()
    {
        for (var time = 0; time < Openings; time++)
        {
            Open();
            Close();
        }
    }

    private static double LiveMemory()
    {
        // Objects with a finalizer are only freed by the collection after it has run.
        for (var round = 0; round < 3; round++)
        {
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: true, compacting: true);
            GC.WaitForPendingFinalizers();
        }
        var memory = GC.GetGCMemoryInfo(GCKind.FullBlocking);
        return (memory.HeapSizeBytes - memory.FragmentedBytes) / 1024.0;
    }

    private static void MeasureClicks(int count)
    {
        var button = Panels.GetPanel(Path)!.Owner.GetBelow<UIBtn>()!;
        for (var click = 0; click < count; click++)
            button.BtnClick();
    }

    /// <summary>Milliseconds until the panel is ready to be drawn.</summary>
    private static double Open()
    {
        var start = Stopwatch.GetTimestamp();
        Panels.Open(Path);
        GameLoop.Frame(Clock.Step);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static void Close()
    {
        Panels.GetPanel(Path)!.Close(true);
        GameLoop.RunFor(0.1);
    }
}
