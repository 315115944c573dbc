namespace Plume;

/// <summary>Checks whether the ram can be used in the next fight.</summary>
public class StrikeTrigger(InnerTrainCtrl owner) : StrikeBase(owner)
{
    public override void OnEnter()
    {
        base.OnEnter();
        if (Target is not { } target)
        {
            Change(StrikeState.NoUse);
            return;
        }
        Lua?.TrainStrikeDisTrigger?.Invoke(target.id);
        Change(Judge(target));
    }

    private StrikeState Judge(TrainLevelEventCA target)
    {
        if (!target.isStrike)
            return StrikeState.NoUse;
        if (Owner.FirstTrain is not { IsHaveStrike: true, Strike: { } ram })
            return StrikeState.NoHave;
        if (!ram.ca.hitEventType.Exists(kind => kind.id.id == target.tag.id))
            return StrikeState.NoUse;
        var speed = Owner.TargetSpeed * Journey.SpeedRatio;
        var toughness = Lua?.GetCA?.Invoke(LineId, "HomeLineFactory")?.Get<float>("eventHpRatio") ?? 1;
        if (speed + ram.ca.power < toughness * target.hp)
            return Fail(StrikeFail.Weak);
        // The extra speed of a rush doesn't reduce the wear of the ram.
        if (Journey.CurrTrainState == TrainState.Rush)
            speed -= Owner.RushSpeed * Journey.SpeedRatio;
        return (Lua?.GetCurrentDurable?.Invoke() ?? 0) <= Wear(ram.ca, speed) ? Fail(StrikeFail.Worn) : StrikeState.Ready;
    }

    private StrikeState Fail(int text)
    {
        Ram.SetData("FailId", text);
        return StrikeState.Fail;
    }

    /// <summary>The wear of the ram after a hit at this speed.</summary>
    private static float Wear(HomeStrikeCA ca, float speed)
    {
        float Extra(string key) => (float)(double)ca.GetValue(key)!;
        return Extra("configNumMax") * ca.hp * Extra("configNumPer") * (1 - Extra("configWinPercent") - (speed + ca.power - ca.hp) / ca.hp);
    }
}
