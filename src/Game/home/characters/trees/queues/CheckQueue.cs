namespace Simple.BehaviorTree;

/// <summary>Waits in a queue, moves up with it, and is served at its head.</summary>
public class CheckQueue : Deed<CheckQueueCA>
{
    private double _startTime;
    private bool _hasServed;

    // What was handed out is for this round of the behaviour. A character that was called away before its meal would carry it forever.
    protected override void OnReUpdate() => TakeBack();

    protected override void OnDestroyNode() => TakeBack();

    // Also a character that is called away leaves the queue, so that it holds up no other.
    protected override void OnPop()
    {
        if (Me is not { } me)
            return;
        me.queueTurnToSelf = me.queueInteractive = false;
        me.LowerHand();
        if (CfgEx.behaviourType == enBehaviourType.takePhoto)
            me.view?.Child(0)?.SetActive(true);
        if (GetValue(CfgEx.furniture) is { } counter)
            new Line(counter, CfgEx.behaviourType).Leave(me);
    }

    protected override enNodeState Do(CheckQueueCA cfg)
    {
        if (Me is not { movePart: { } movePart } me || GetValue(cfg.furniture) is not { } counter)
            return enNodeState.failure;
        if (movePart.IsMoving)
        {
            movePart.MovePos();
            return enNodeState.running;
        }
        // Furniture may stand between two places of the line.
        if (movePart.IsError)
        {
            me.Halt();
            return enNodeState.failure;
        }
        // Otherwise it would slide on to its next place.
        if (me.IsIn(enCharacterStates.move))
            me.Halt();
        var line = new Line(counter, cfg.behaviourType);
        line.Leave(null);
        if (me.queueTurnToSelf)
            return Serve(cfg, me);
        if (line.People.TryPeek(out var head) && head == me && line.Places is [var first, ..] && first == me.curTile)
            (me.queueTurnToSelf, me.queueInteractive) = (true, false);
        else
            Wait(cfg, me, movePart, line);
        return enNodeState.running;
    }

    private void Wait(CheckQueueCA cfg, HomeCharacter me, MovePart movePart, Line line)
    {
        if (!me.queueInteractive)
        {
            me.queueInteractive = true;
            me.animePart?.Play(GetValue(cfg.waitAniName)!, true);
            me.flipPart?.SetDir(-1);
        }
        var people = line.People.ToArray();
        var place = Math.Max(Array.IndexOf(people, me), 0);
        if (place >= line.Places.Length)
            return;
        if (me.curTile != line.Places[place])
            movePart.MovePos(line.Places[place]);
        else if (place > 0 && line.Places[place - 1] is var next && !Array.Exists(people, member => member != me && member.curTile == next))
        {
            line.Swap(place, place - 1);
            movePart.MovePos(next);
        }
    }

    private enNodeState Serve(CheckQueueCA cfg, HomeCharacter me)
    {
        if (!me.queueInteractive)
        {
            me.queueInteractive = true;
            _startTime = Clock.Now;
            // Until the node ends, the picture shows the character instead.
            if (cfg.behaviourType == enBehaviourType.takePhoto)
                me.view?.Child(0)?.SetActive(false);
            else
                me.animePart?.Play(GetValue(cfg.interactAnimName)!, true);
        }
        if (Clock.Now - _startTime < GetValue(cfg.time))
            return enNodeState.running;
        if (cfg.behaviourType == enBehaviourType.takeOrder)
            HandOut(cfg, me.pickPart!);
        return enNodeState.success;
    }

    private void HandOut(CheckQueueCA cfg, PickPart pickPart)
    {
        _hasServed = true;
        Value<string>[] choice = [cfg.orderPath1, cfg.orderPath2, cfg.orderPath3];
        var path = GetValue(choice[KX.Basic.Random.Range(0, choice.Length)]) ?? "";
        if (cfg.orderType == enOrderFoodType.drink)
            pickPart.SetOrderDrink(path, GetValue(cfg.skipCheckBone));
        else
        {
            pickPart.SetOrderFood(path, GetValue(cfg.skipCheckBone));
            pickPart.followBone = true;
        }
    }

    private void TakeBack()
    {
        if (!_hasServed)
            return;
        _hasServed = false;
        if (CfgEx.orderType == enOrderFoodType.drink)
            Me?.pickPart?.ReleaseOrderDrink();
        else
            Me?.pickPart?.ReleaseOrderFood();
    }
}

/// <summary>A queue to wait in, and what happens at its head.</summary>
public class CheckQueueCA : NodeCA
{
    public static readonly string[] behaviourName = ["点餐", "取餐", "拍照"];
    public static readonly string[] foodTypeName = ["饮料", "炸鸡套餐"];

    public enBehaviourType behaviourType;
    public enOrderFoodType orderType = enOrderFoodType.chicken;
    public ValueFurniture furniture = new(enValueRegion.tree);
    public Value<string> waitAniName = new("dorm_stand", enValueRegion.constant);
    public Value<string> interactAnimName = new("dorm_interact", enValueRegion.constant);
    public Value<float> time = new(0, enValueRegion.constant);
    public Value<string> orderPath1 = new("", enValueRegion.constant);
    public Value<string> orderPath2 = new("", enValueRegion.constant);
    public Value<string> orderPath3 = new("", enValueRegion.constant);
    public Value<bool> skipCheckBone = new(true, enValueRegion.constant);
}
