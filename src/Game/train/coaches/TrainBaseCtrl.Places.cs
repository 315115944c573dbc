namespace Plume;

// The positions of the coaches, and their distance from the end.
public abstract partial class TrainBaseCtrl
{
    /// <summary>Creates a coach for each skin and places them on the road, the head at this distance from the piece's end.</summary>
    public virtual void LoadTrainsBasic(int[] skinIds, float remainingDistance, int pathIndex)
    {
        InnerIdx = 0;
        TrainTotalLength = Length = 0;
        for (var index = 0; index < CarLength; index++)
        {
            var train = Trains![index] = GenerateTrain()!;
            train.PathIndex = pathIndex;
            train.Init(index, skinIds[index]);
            train.SetPosition(remainingDistance);
            var length = LengthOf(train) + (float)Owner.TrainCA!.trainGap;
            TrainTotalLength += length;
            if (index == 0)
                FirstTrain = train;
            else
                train.SetOffset(Length += length);
            LastTrain = train;
        }
    }

    /// <summary>Moves the same coaches to another position.</summary>
    public virtual void SetTrainInfo(int pathIndex, float remainingDistance)
    {
        var behind = 0f;
        foreach (var train in Trains ?? [])
        {
            train.PathIndex = pathIndex;
            train.SetPosition(remainingDistance);
            if (train != Trains![0])
                train.SetOffset(behind += LengthOf(train) + (float)Owner.TrainCA!.trainGap);
        }
    }

    /// <summary>The distance from the head coach to the end of the road.</summary>
    public virtual float RemainDistance => RemainFrom(FirstTrain);

    public virtual float LastTrainRemainDistance => RemainFrom(LastTrain);

    internal float LengthOf(Train train) => (float)((CoachSkinFactory?.GetCA(train.SkinId, false) as HomeCoachSkinCA)!.skinSize * Owner.TrainCA!.trainScale);

    /// <summary>Moves a train that would begin before its piece of the road on by its own length.</summary>
    protected void KeepOnPath()
    {
        if (FirstTrain is not { Controller.Spline: { } spline } first)
            return;
        var isForward = first.Direction == SplineDirection.Forward;
        if ((isForward ? first.Position : spline.Length - first.Position) >= Length)
            return;
        // The coaches behind the head were all put at the beginning, so each is placed anew.
        var (head, behind) = (first.Position + (isForward ? Length : -Length), 0f);
        foreach (var train in Trains!)
        {
            train.Position = head;
            if (train != first)
                train.SetOffset(behind += LengthOf(train) + (float)Owner.TrainCA!.trainGap);
        }
    }

    private float RemainFrom(Train? train)
    {
        var paths = Owner.PathInfos;
        if (train is null || paths.Count == 0 || train.PathIndex < 0 || train.PathIndex >= paths.Count)
            return 0;
        var sum = paths[train.PathIndex].Remaining(train.Position);
        for (var index = train.PathIndex + 1; index < paths.Count; index++)
            sum += paths[index].length;
        return sum;
    }
}
