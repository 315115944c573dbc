/// <summary>Chooses what the viewer of units shows, and steps through it.</summary>
public class UnitStatePanel : GuiPanel
{
    private static readonly GuiOption[] Column = [GuiOption.Width(320), GuiOption.Height(1020)];

    private UnitStateEditor viewer = null!;
    private UnitCA[] units = [];
    private UnitCA shown = null!;
    private UnitActionCA[] actions = [];
    private Vector2 unitPlace, actionPlace;
    private string frame = "";

    protected override void OnStarted()
    {
        viewer = World.FindFirst<UnitStateEditor>()!;
        var factory = Partner.Factory<UnitFactory>();
        units = [.. factory.GetFactoryData().dataDic.Keys.Order().Select(factory.GetCA<UnitCA>).OfType<UnitCA>().Where(unit => unit.viewId.id > 0 && viewer.ActionsOf(unit).Any())];
        Choose(units[0]);
    }

    protected override void OnGui()
    {
        using (new AutoFontSize(20))
        {
            using (new AutoBeginArea(new Rect(20, 30, 320, 1020)))
                unitPlace = ListUnits();
            using (new AutoBeginArea(new Rect(Size.x - 340, 30, 320, 1020)))
                actionPlace = ListActions();
        }
        using (new AutoBeginArea(new Rect(Size.x / 2 - 480, Size.y - 110, 960, 100)))
        using (new AutoBeginHorizontal())
            ShowSteps();
    }

    private Vector2 ListUnits()
    {
        using var scroll = new AutoBeginScrollView(unitPlace, Column);
        foreach (var unit in units)
            if (Row(unit.idCN, unit == shown, 290))
                Choose(unit);
        return scroll.Scroll;
    }

    private Vector2 ListActions()
    {
        using var scroll = new AutoBeginScrollView(actionPlace, Column);
        foreach (var action in actions)
        {
            if (Row(NameOf(action), action.id == viewer.ActionOwner?.currentAction?.ca.id, 290))
                viewer.ChangeAction(action.id);
            // One state is the whole action.
            foreach (var row in action.stateIdList.Count > 1 ? action.stateIdList : [])
                if (Row("· " + NameOf(row.stateId.GetCA<UnitStateCA>()!), false, 250))
                    viewer.ChangeState(action.id, row.stateId.id);
        }
        return scroll.Scroll;
    }

    private void ShowSteps()
    {
        if (Gui.Button(viewer.IsPaused ? "播" : "停"))
            viewer.Pause();
        if (Gui.Button("下一帧"))
            viewer.NextFrame();
        Gui.Label($"{viewer.CurrentFrame} / {viewer.MaxFrame}", GuiOption.Width(140), GuiOption.Height(46));
        frame = Gui.TextField(frame, GuiOption.Width(120));
        if (Gui.Button("跳转") && int.TryParse(frame, out var wanted))
        {
            frame = "";
            viewer.SetFrame(wanted);
        }
        if (Gui.Button("返回"))
            CBus.Instance.ChangeScene("Login");
    }

    private void Choose(UnitCA unit)
    {
        (shown, actions, actionPlace) = (unit, [.. viewer.ActionsOf(unit)], Vector2.Zero);
        viewer.ChangeUnit(unit.id);
    }

    private static bool Row(string text, bool isChosen, float width)
    {
        using (new AutoChangeContentColor(isChosen ? Color.FromBits(0xffcf73ff) : Color.White))
            return Gui.Button(text, GuiOption.Width(width), GuiOption.Height(44));
    }

    private string NameOf(CABase record) => record.idCN[(shown.idCN.Length + 1)..];
}
