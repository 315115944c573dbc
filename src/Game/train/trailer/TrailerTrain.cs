namespace Plume;

/// <summary>A coach of the train behind the player's.</summary>
public class TrailerTrain : Train
{
    private int _pathIndex;

    public override int PathIndex
    {
        get => _pathIndex;
        internal set
        {
            _pathIndex = value;
            Enter(value);
        }
    }

    /// <summary>Follows the player's train on to its piece of the road.</summary>
    public override void OnEndReach(SplineFollower follower)
    {
        if (Journey.InnerTrainCtrl.LastTrain is not { } ahead || ahead.PathIndex <= _pathIndex)
            return;
        PathIndex++;
        SwitchSpline();
    }
}
