namespace Plume;

/// <summary>A state of the player's train or of its ram.</summary>
public abstract class InnerTrainBase(InnerTrainCtrl owner) : TrainBase<InnerTrainCtrl>(owner)
{
    /// <summary>What one step adds to the speed.</summary>
    protected float Acceleration => Owner.AccelerationRatio * Journey.SpeedAdd * GameSetting.Instance.frameTime;

    /// <summary>What one step takes from it.</summary>
    protected float Braking => Owner.AccelerationRatio * Journey.SpeedReduce * GameSetting.Instance.frameTime;

    protected LuaManager? Lua => Journey.LuaManager;

    protected InnerStateCtrl States => Owner.StateCtrl;

    /// <summary>Takes a step off the speed; true once the train has come down to its target.</summary>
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

    /// <summary>Calls what a script has left for this state, once.</summary>
    protected void CallBack(TrainState state) => States.TakeData<ScriptFunction>(state.ToString())?.Call();

    /// <summary>Tells the scripts that the train has stopped, and how far from the end of the piece.</summary>
    protected void TellStop(bool isAstern)
    {
        if (Owner.FirstTrain is { CurrInfo: { } path } first)
            Lua?.TrainStop?.Invoke(path.targetId, MathF.Abs(first.TargetPosition - first.Position), isAstern);
    }

    /// <summary>Lets the sound of stopping be heard unless a script has asked for silence, once.</summary>
    protected void ReadSilence()
    {
        IsPlayMusic = !States.GetData<bool>("IsNotPlayMusic");
        if (!IsPlayMusic)
            States.SetData("IsNotPlayMusic", false);
    }

    protected static bool IsMainPanelOpen => Partner.Manager<UIManager>().IsPanelOpened("UI/MainUI/MainUI");
}
