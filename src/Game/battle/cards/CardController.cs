/// <summary>The controller of a unit that acts when its cards are played.</summary>
public class CardController(CardControllerCA ca) : AIController(ca)
{
    private LinkHead<ControllerActionListVO> _actionWaitLink = null!;

    public new CardControllerCA ca => (CardControllerCA)base.ca;

    /// <summary>The remaining cooldown of played cards, in frames. It doesn't delay anything.</summary>
    public int CardCDFrame { get; private set; }

    public int CardCDFrameTotal { get; private set; }

    public override void Init()
    {
        base.Init();
        _actionWaitLink = new();
    }

    public override void InitParams()
    {
        base.InitParams();
        CardCDFrame = CardCDFrameTotal = 0;
    }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        _actionWaitLink.Clear();
    }

    /// <summary>Queues an action that starts at its frame, or later when the unit is free. For equal frames the newest runs first.</summary>
    public void SetAction(
        UnitAction action, SkillBaseCA? skillCA, int skillLv, Unit? target, long targetXSN, long targetYSN, long targetZSN, bool isAddFirst, int startFrame)
    {
        CardCDFrame += action.ca.cdFrame;
        CardCDFrameTotal = CardCDFrame;
        var entry = new ControllerActionListVO
        {
            action = action,
            skillCA = skillCA,
            skillLevel = skillLv,
            target = target,
            targetX_SN = targetXSN,
            targetY_SN = targetYSN,
            targetZ_SN = targetZSN,
            excuteFrame = startFrame,
        };
        var place = 0;
        for (var node = _actionWaitLink.first; node is not null && node.item!.excuteFrame < startFrame; node = node.next)
            place++;
        _actionWaitLink.AddByIndex(entry, entry.Destroy, place);
        RunNextAction();
    }

    public override void Update()
    {
        base.Update();
        RunNextAction();
        CardCDFrame = Math.Max(0, CardCDFrame - 1);
    }

    public override void AfterActionStop(UnitAction action)
    {
        base.AfterActionStop(action);
        RunNextAction();
    }

    public override void FightEnd()
    {
        _actionWaitLink.Clear();
        base.FightEnd();
    }

    public void ClearSkillCD() => CardCDFrame = 0;

    public float GetCDPercent() => 0;

    public bool IsCardCDing() => false;

    // A running action that is about to end gives way to one of at least the same level.
    private void RunNextAction()
    {
        if (_actionWaitLink.first is not { item: { } next } node || next.excuteFrame > _battleControlManager.GetBattleFrame())
            return;
        if (setAction is { } running && (!running.IsInBackShake() || next.action!.actionLevel < running.actionLevel))
            return;
        node.Drop();
        SetAction(next.action!, next.target, next.targetX_SN, next.targetY_SN, next.targetZ_SN);
        next.action!.SetSkillLv(next.skillCA, next.skillLevel);
    }
}

/// <summary>The record of a controller for cards.</summary>
public class CardControllerCA : AIControllerCA;
