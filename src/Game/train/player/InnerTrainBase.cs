namespace Plume;

/// <summary>A state of the player's train or of its ram.</summary>
public abstract class InnerTrainBase(InnerTrainCtrl owner) : TrainBase<InnerTrainCtrl>(owner)
{
    /// <summary>The increase in speed per step.</summary>
    protected float Acceleration => Owner.AccelerationRatio * Journey.SpeedAdd * GameSetting.Instance.frameTime;

    /// <summary>The decrease in speed per step.</summary>
    protected float Braking => Owner.AccelerationRatio * Journey.SpeedReduce * GameSetting.Instance.frameTime;

    protected LuaManager? Lua => Journey.LuaManager;

    protected InnerStateCtrl States => Owner.StateCtrl;

    /// <summary>Reduces the speed by a step; true once the target speed is reached.</summary>
    protected bool Brake(float step)
    {
        if (Owner.CurrSpeed < Owner.TargetSpeed)
        {
            Owner.CurrSpeed = Owner.TargetSpeed;
            return true;
        }
        Owner.CurrSpeed -= step;
        return false;
    }

    /// <summary>The next fight on the road, or the next pin when there is none.</summary>
    protected PathEvent? NextEvent => States.GetData<PathEvent>("CurrEvent") ?? States.GetData<PathEvent>("NeedleEvent");

    /// <summary>Continues as before the train braked for an event that is over now.</summary>
    protected void DriveOn()
    {
        Owner.TargetSpeed = Journey.TempTargetSpeed;
        States.ChangeState(Owner.CurrSpeed < Owner.TargetSpeed ? TrainState.AddSpeed : TrainState.ReduceSpeed, false);
    }

    /// <summary>Calls the callback that a script has set for this state, once.</summary>
    protected void CallBack(TrainState state) => States.TakeData<ScriptFunction>(state.ToString())?.Call();

    /// <summary>Tells the scripts that the train has stopped, and its distance from the end of the piece.</summary>
    protected void TellStop(bool isAstern)
    {
        if (Owner.FirstTrain is { CurrInfo: { } path } first)
            Lua?.TrainStop?.Invoke(path.targetId, MathF.Abs(first.TargetPosition - first.Position), isAstern);
    }

    /// <summary>Mutes the sound of stopping if a script has requested that, once.</summary>
    protected void ReadSilence()
    {
        IsPlayMusic = !States.GetData<bool>("IsNotPlayMusic");
        if (!IsPlayMusic)
            States.SetData("IsNotPlayMusic", false);
    }

    protected static bool IsMainPanelOpen => Partner.Manager<UIManager>().IsPanelOpened("UI/MainUI/MainUI");
}
