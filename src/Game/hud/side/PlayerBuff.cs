/// <summary>Five lamps that light up while the player's side has a buff of their colour. They stay hidden.</summary>
public class PlayerBuff : Component
{
    private static BattleControlManager? Battle => Partner.ManagerOrNone<BattleControlManager>();

    public int redLv;
    public int greenLv;
    public int blueLv;
    public int yellowLv;
    public int purpleLv;

    /// <summary>None until <see cref="Init"/>, which the game doesn't call.</summary>
    private BattleConfigCA? _rules;
    private PlayerBuffUnit _red = null!;
    private PlayerBuffUnit _blue = null!;
    private PlayerBuffUnit _yellow = null!;
    private PlayerBuffUnit _green = null!;
    private PlayerBuffUnit _purple = null!;
    private Action? _mouseDownCallBack;
    private Action? _mouseUpCallBack;

    public void Init()
    {
        _rules = DataManager.Current.battleConfig!.ca;
        _red = Slot("Red", _rules.playerBuffEffectRedID);
        _blue = Slot("Blue", _rules.playerBuffEffectBlueID);
        _yellow = Slot("Yellow", _rules.playerBuffEffectYellowID);
        _green = Slot("Green", _rules.playerBuffEffectGreenID);
        _purple = Slot("Purple", _rules.playerBuffEffectPurpleID);
        var trigger = Owner.GetOrAdd<PointerTrigger>();
        trigger.Add(PointerKind.Down, MouseDown);
        trigger.Add(PointerKind.Up, MouseUp);
    }

    public void SetMouseDownCallBack(Action? action) => _mouseDownCallBack = action;

    public void SetMouseUpCallBack(Action? action) => _mouseUpCallBack = action;

    public void MouseDown(PointerState? pointer)
    {
        if (Input.ButtonPressed())
            _mouseDownCallBack?.Invoke();
    }

    public void MouseUp(PointerState? pointer)
    {
        if (Input.ButtonReleased())
            _mouseUpCallBack?.Invoke();
    }

    protected override void OnFrame()
    {
        if (Battle is null || _rules is null)
            return;
        if (Battle.currentPlayerTeamData?.buffSystem is { } buffs)
        {
            redLv = LevelOf(buffs, _rules.playerBuffRedID);
            greenLv = LevelOf(buffs, _rules.playerBuffGreenID);
            blueLv = LevelOf(buffs, _rules.playerBuffBlueID);
            yellowLv = LevelOf(buffs, _rules.playerBuffYellowID);
            purpleLv = LevelOf(buffs, _rules.playerBuffPurpleID);
        }
        _red.Show(redLv);
        _blue.Show(blueLv);
        _yellow.Show(yellowLv);
        _green.Show(greenLv);
        _purple.Show(purpleLv);
    }

    protected override void OnDestroyed()
    {
        if (Battle is null || _rules is null)
            return;
        foreach (var slot in (PlayerBuffUnit[])[_red, _blue, _yellow, _green, _purple])
            slot.Destory();
        _mouseDownCallBack = _mouseUpCallBack = null;
    }

    private static int LevelOf(BuffSystem buffs, FactoryOrder order) => buffs.GetSpecifiedBuff(order.id)?.Level ?? 0;

    private PlayerBuffUnit Slot(string name, FactoryOrder effect)
    {
        var slot = new PlayerBuffUnit(Owner.Part(name));
        slot.AddEffect(effect.id);
        return slot;
    }
}
