/// <summary>The controls of the unit viewer.</summary>
public class UnitStatePanel : GuiPanel
{
    private static readonly GuiOption[] Column = [GuiOption.Width(320), GuiOption.Height(1020)];

    private UnitStateEditor _viewer = null!;
    private UnitCA[] _units = [];
    private UnitCA _shown = null!;
    private UnitActionCA[] _actions = [];
    private Vector2 _unitPlace, _actionPlace;
    private string _frame = "";

    protected override void OnStarted()
    {
        _viewer = World.FindFirst<UnitStateEditor>()!;
        var factory = Partner.Factory<UnitFactory>();
        var units = factory.GetFactoryData().dataDic.Keys.Order().Select(factory.GetCA<UnitCA>).OfType<UnitCA>();
        _units = [.. units.Where(unit => unit.viewId.id > 0 && _viewer.ActionsOf(unit).Any())];
        Choose(_units[0]);
    }

    protected override void OnGui()
    {
        using (new AutoFontSize(20))
        {
            using (new AutoBeginArea(new Rect(20, 30, 320, 1020)))
                _unitPlace = ListUnits();
            using (new AutoBeginArea(new Rect(Size.x - 340, 30, 320, 1020)))
                _actionPlace = ListActions();
        }
        using (new AutoBeginArea(new Rect(Size.x / 2 - 480, Size.y - 110, 960, 100)))
        using (new AutoBeginHorizontal())
            ShowSteps();
    }

    private Vector2 ListUnits()
    {
        using var scroll = new AutoBeginScrollView(_unitPlace, Column);
        foreach (var unit in _units)
            if (Row(unit.idCN, unit == _shown, 290))
                Choose(unit);
        return scroll.Scroll;
    }

    private Vector2 ListActions()
    {
        using var scroll = new AutoBeginScrollView(_actionPlace, Column);
        foreach (var action in _actions)
        {
            if (Row(NameOf(action), action.id == _viewer.ActionOwner?.currentAction?.ca.id, 290))
                _viewer.ChangeAction(action.id);
            // A single state is the same as the whole action.
            foreach (var row in action.stateIdList.Count > 1 ? action.stateIdList : [])
                if (Row("· " + NameOf(row.stateId.GetCA<UnitStateCA>()!), false, 250))
                {
                    _viewer.ChangeAction(action.id);
                    _viewer.ChangeState(row.stateId.id);
                }
        }
        return scroll.Scroll;
    }

    private void ShowSteps()
    {
        if (Gui.Button(_viewer.IsPaused ? "播" : "停"))
            _viewer.Pause();
        if (Gui.Button("下一帧"))
            _viewer.NextFrame();
        Gui.Label($"{_viewer.CurrentFrame} / {_viewer.MaxFrame}", GuiOption.Width(140), GuiOption.Height(46));
        _frame = Gui.TextField(_frame, GuiOption.Width(120));
        if (Gui.Button("跳转") && int.TryParse(_frame, out var wanted))
        {
            _frame = "";
            _viewer.SetFrame(wanted);
        }
        if (Gui.Button("返回"))
            CBus.Instance.ChangeScene("Login");
    }

    private void Choose(UnitCA unit)
    {
        (_shown, _actions, _actionPlace) = (unit, [.. _viewer.ActionsOf(unit)], Vector2.Zero);
        _viewer.ChangeUnit(unit.id);
    }

    private static bool Row(string text, bool isChosen, float width)
    {
        using (new AutoChangeContentColor(isChosen ? Color.FromBits(0xffcf73ff) : Color.White))
            return Gui.Button(text, GuiOption.Width(width), GuiOption.Height(44));
    }

    private string NameOf(CABase record) => record.idCN[(_shown.idCN.Length + 1)..];
}
