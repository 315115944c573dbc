namespace Plume;

// The road of the journey, and where the trains are on it.
public partial class InternalTrainManager
{
    private readonly List<PathInfo> _pathInfos = [];
    private int _innerPathIndex = -1;
    private int _displayPathIndex = -1;

    /// <summary>The pieces of the road in the order of the journey.</summary>
    public List<PathInfo> PathInfos => _pathInfos;

    /// <summary>The spline that the player's train is on.</summary>
    public Spline? Spline { get; set; }

    /// <summary>The piece that the player's train is on; setting it selects the first events on that piece as the next ones.</summary>
    public int InnerPathIndex
    {
        get => _innerPathIndex;
        set
        {
            var last = _innerPathIndex;
            _innerPathIndex = value;
            if (_pathInfos.Count == 0 || value >= _pathInfos.Count)
                return;
            var path = _pathInfos[value];
            var train = InnerTrainCtrl;
            (train.CurrInfo, train.Direction) = (path, path.Direction);
            Spline = RoadCtrl.GetSpline(path.name);
            (train.StartPosition, train.TargetPosition) = path.isForward ? (0f, path.length) : (path.length, 0f);
            EventCtrl.LevelCtrl.CurrEvent = null;
            EventCtrl.NeedleEventCtrl.CurrEvent = null;
            if (path.events is { Count: > 0 })
                EventCtrl.LevelCtrl.EventIndex = 0;
            if (path.needleEvents is { Count: > 0 })
                EventCtrl.NeedleEventCtrl.EventIndex = 0;
            if (value != last)
                EventCtrl.BoxCtrl.LoadAllBox();
        }
    }

    /// <summary>The piece that the train beside the player's is on.</summary>
    public int DisplayPathIndex
    {
        get => _displayPathIndex;
        set
        {
            _displayPathIndex = value;
            if (value < 0 || value >= _pathInfos.Count)
                return;
            var path = _pathInfos[value];
            var train = DisplayTrainCtrl;
            (train.CurrInfo, train.Direction) = (path, train.DirectionOn(path));
            train.TargetPosition = train.Direction == SplineDirection.Backward ? 0 : path.length;
        }
    }

    /// <summary>The distance from the head of the player's train to the end of the current piece; below 0 while only its tail is still there.</summary>
    internal float HeadRemain
    {
        get
        {
            if (InnerTrainCtrl.FirstTrain is not { Spline: { } spline } first)
                return float.MaxValue;
            var remain = first.Direction == SplineDirection.Backward ? first.Position : spline.Length - first.Position;
            for (var index = first.PathIndex; index > _innerPathIndex; index--)
                remain -= _pathInfos[index].length;
            return remain;
        }
    }

    /// <summary>Begins a journey: the road, the coaches on it, and the ram in front.</summary>
    public void InitBasicEnv(int[] skinIds, ScriptTable? strike, ScriptTable path, int pathIndex, float remainingDistance)
    {
        try
        {
            _pathInfos.Clear();
            Run();
            foreach (var piece in path.ToList<PathInfo>())
            {
                _pathInfos.Add(piece);
                // What waits on a piece is placed by the length that its line has for it.
                if (RoadCtrl.GetSpline(piece.name) is { } spline && MathF.Abs(spline.Length - piece.length) > 0.5f)
                    Log.Warning(FormattableString.Invariant($"'Path/{piece.name}' is {spline.Length:0.#} long, and its line says {piece.length}."));
            }
            // The last journey may have been left at full speed.
            InnerTrainCtrl.CurrSpeed = InnerTrainCtrl.TargetSpeed = 0;
            InnerTrainCtrl.LoadTrainsBasic(skinIds, remainingDistance, pathIndex);
            if (strike?.Get<string>("u_bid") is { Length: > 0 } uid)
                InnerTrainCtrl.LoadStrikeBasic(int.Parse(strike.Get<string>("id")!), uid);
            InnerPathIndex = pathIndex;
        }
        catch (Exception failure) when (failure is not OutOfMemoryException)
        {
            Log.Error(failure.Message + "\n" + failure.StackTrace);
        }
    }

    public PathInfo GetPathInfo(int index)
    {
        if (index >= 0 && index < _pathInfos.Count)
            return _pathInfos[index];
        var failure = new ArgumentOutOfRangeException(nameof(index), $"The road has no piece {index}.");
        Log.Error($"{_pathInfos.Count}:{index}{failure.Message}{Environment.StackTrace}");
        throw failure;
    }

    /// <summary>Moves a coach on to the next piece.</summary>
    public void GetNextInfo(SplineFollower controller) => ChangePiece(controller, 1);

    /// <summary>Moves a coach back to the previous piece.</summary>
    public void GetBeforeInfo(SplineFollower controller) => ChangePiece(controller, -1);

    /// <summary>Moves a coach of the train beside the player's on to its next piece.</summary>
    public void GetDisplayNextInfo(SplineFollower controller)
    {
        var train = DisplayTrainCtrl.GetTrainByController(controller);
        train.PathIndex += DisplayTrainCtrl.IsSameDirection ? 1 : -1;
        if (train == DisplayTrainCtrl.LastTrain)
            DisplayPathIndex = train.PathIndex;
    }

    private void ChangePiece(SplineFollower controller, int step)
    {
        var train = InnerTrainCtrl.GetTrainByController(controller);
        train.PathIndex += step;
        // The road changes when the whole train has left the piece.
        if (train == (step > 0 ? InnerTrainCtrl.LastTrain : InnerTrainCtrl.FirstTrain))
            InnerPathIndex = train.PathIndex;
    }
}
