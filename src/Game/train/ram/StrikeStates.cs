namespace Plume;

/// <summary>A state of the ram.</summary>
public abstract class StrikeBase(InnerTrainCtrl owner) : InnerTrainBase(owner)
{
    /// <summary>The next fight.</summary>
    protected TrainLevelEventCA? Target => States.GetData<TrainBaseEventCA>("CurrBaseEventCA") as TrainLevelEventCA;

    protected StrikeStateCtrl Ram => Owner.StrikeStateCtrl;

    protected int LineId => Owner.CurrInfo?.lineId ?? 0;

    protected void Change(StrikeState state) => Ram.ChangeState(state, false);
}

/// <summary>The ram is too weak or too worn.</summary>
public class StrikeFail(InnerTrainCtrl owner) : StrikeBase(owner)
{
    internal const int Worn = 80601502;
    internal const int Weak = 80601983;

    public override void OnEnter()
    {
        base.OnEnter();
        var id = Ram.TakeData<int>("FailId");
        Lua?.OpenStrikeTip?.Invoke(id == 0 ? Worn : id, null!, true);
    }
}

/// <summary>The ram has hit.</summary>
public class StrikeFinish(InnerTrainCtrl owner) : StrikeBase(owner);

/// <summary>A ram would help, but there is none.</summary>
public class StrikeNoHave(InnerTrainCtrl owner) : StrikeSteps(owner)
{
    private static readonly int[] Texts = [80601501, 80601977];

    protected override int Count => Texts.Length;

    protected override void Say(int step) => Lua?.OpenStrikeTip?.Invoke(Texts[step], null!, step == Texts.Length - 1);
}

/// <summary>The ram is of no use here.</summary>
public class StrikeNoUse(InnerTrainCtrl owner) : StrikeBase(owner)
{
    public override void OnEnter()
    {
        base.OnEnter();
        if (Target is { } target)
            Lua?.TrainStrikeFail?.Invoke(target.id, false);
    }
}

/// <summary>There is nothing to ram.</summary>
public class StrikeNone(InnerTrainCtrl owner) : StrikeBase(owner);

/// <summary>The ram can be used; the player is told how.</summary>
public class StrikeReady(InnerTrainCtrl owner) : StrikeSteps(owner)
{
    protected override int Count => 3;

    protected override void Say(int step)
    {
        var say = step switch { 0 => Lua?.TrainStrikeReadyStep1, 1 => Lua?.TrainStrikeReadyStep2, _ => Lua?.TrainStrikeReadyStep3 };
        if (Target is { } target)
            say?.Invoke(target.id, LineId);
    }
}
