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
        if (Me is not { movePart: { } steps, view: { } view } me)
            return enNodeState.failure;
        if (GetValue(cfg.wait))
            return Wait(cfg, me, steps);
        if (!steps.moveInBg)
        {
            if (steps.animDelayFrameNum == 0)
                Begin(cfg, steps, view);
            return enNodeState.running;
        }
        var rest = steps.moveInBgTarget.x - view.LocalPosition.x;
        if (steps.enter ? rest <= 0 : rest >= 0)
            return enNodeState.running;
        steps.moveInBg = false;
        me.needRecycle = true;
        return enNodeState.success;
    }

    private enNodeState Wait(MoveInBgCA cfg, HomeCharacter me, MovePart steps)
    {
        var seconds = GetValue(cfg.waitTime);
        if (!steps.waitInBg)
        {
            me.animePart?.Play(GetValue(cfg.anim)!, true);
            _waitEnd = Clock.Now + seconds;
            steps.waitInBg = true;
            return enNodeState.running;
        }
        if (seconds == -1 || Clock.Now <= _waitEnd)
            return enNodeState.running;
        steps.waitInBg = false;
        return enNodeState.success;
    }

    private void Begin(MoveInBgCA cfg, MovePart steps, SceneObject view)
    {
        steps.moveInBgTarget = view.LocalPosition + new Vector3((steps.enter ? -1 : 1) * GetValue(cfg.moveDistance), 0, 0);
        steps.framNum = 0;
        steps.animDelayFrameNum = KX.Basic.Random.Range(1, MostDelay);
        steps.moveInBgAnim = GetValue(cfg.anim)!;
        steps.moveInBgSpeed = GetValue(cfg.walk) ? KX.Basic.Random.Range(GetValue(cfg.walkSpeed) / Leisure, GetValue(cfg.walkSpeed)) : GetValue(cfg.runSpeed);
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
