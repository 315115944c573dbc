namespace Simple.BehaviorTree;

/// <summary>Lets the owner walk or wait in the background of a scene.</summary>
public class MoveInBg : Deed<MoveInBgCA>
{
    private const int MostDelay = 15;
    private const float Leisure = 1.5f;

    // Not in the record, which all owners share.
    private double _waitEnd;

    protected override enNodeState Do(MoveInBgCA cfg)
    {
        if (Me is not { movePart: { } movePart, view: { } view } me)
            return enNodeState.failure;
        if (GetValue(cfg.wait))
            return Wait(cfg, me, movePart);
        if (!movePart.moveInBg)
        {
            if (movePart.animDelayFrameNum == 0)
                Begin(cfg, movePart, view);
            return enNodeState.running;
        }
        var rest = movePart.moveInBgTarget.x - view.LocalPosition.x;
        if (movePart.enter ? rest <= 0 : rest >= 0)
            return enNodeState.running;
        movePart.moveInBg = false;
        me.needRecycle = true;
        return enNodeState.success;
    }

    private enNodeState Wait(MoveInBgCA cfg, HomeCharacter me, MovePart movePart)
    {
        var seconds = GetValue(cfg.waitTime);
        if (!movePart.waitInBg)
        {
            me.animePart?.Play(GetValue(cfg.anim)!, true);
            _waitEnd = Clock.Now + seconds;
            movePart.waitInBg = true;
            return enNodeState.running;
        }
        if (seconds == -1 || Clock.Now <= _waitEnd)
            return enNodeState.running;
        movePart.waitInBg = false;
        return enNodeState.success;
    }

    private void Begin(MoveInBgCA cfg, MovePart movePart, SceneObject view)
    {
        movePart.moveInBgTarget = view.LocalPosition + new Vector3((movePart.enter ? -1 : 1) * GetValue(cfg.moveDistance), 0, 0);
        movePart.framNum = 0;
        movePart.animDelayFrameNum = KX.Basic.Random.Range(1, MostDelay);
        movePart.moveInBgAnim = GetValue(cfg.anim)!;
        movePart.moveInBgSpeed = GetValue(cfg.walk) ? KX.Basic.Random.Range(Math.Max(1, GetValue(cfg.walkSpeed) / Leisure), GetValue(cfg.walkSpeed)) : GetValue(cfg.runSpeed);
    }
}

/// <summary>A walk or a wait in the background of a scene.</summary>
public class MoveInBgCA : NodeCA
{
    public Value<int> moveDistance = new(30, enValueRegion.constant);
    public Value<float> walkSpeed = new(1.5f, enValueRegion.constant);
    public Value<float> runSpeed = new(4, enValueRegion.constant);
    public Value<bool> walk = new(false, enValueRegion.constant);
    public Value<string> anim = new("", enValueRegion.constant);
    public Value<bool> wait = new(false, enValueRegion.constant);
    public Value<float> waitTime = new(5, enValueRegion.constant);
}
