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
}
