namespace Plume;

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
