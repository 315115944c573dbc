using Plume;

/// <summary>A character beside the line. Its animator has states for being alone, for a passing train and for a train that has stopped.</summary>
public class Onlooker : Component
{
    private Animator? _animator;
    private InternalTrainManager? _journey;

    /// <summary>The distance at which it notices the train.</summary>
    public float Reach { get; set; } = 8;

    public string Alone { get; set; } = "alone";

    public string Passing { get; set; } = "alone";

    public string Halted { get; set; } = "alone";

    /// <summary>The skins of its figures, one after the other from line to line.</summary>
    public string[] Looks { get; set; } = [];

    protected override void OnStarted()
    {
        (_animator, _journey) = (Owner.Get<Animator>(), Partner.ManagerOrNone<TrainManager>()?.InternalTrainManager);
        if (Looks.Length == 0)
            return;
        var line = _journey?.PathInfos.FirstOrDefault()?.lineId ?? 0;
        foreach (var figure in Owner.GetAllBelow<SkeletonRenderer>(includeInactive: true))
            figure.Skin = Looks[line % Looks.Length];
    }

    protected override void OnFrame() => _animator?.Play(Mood());

    private string Mood()
    {
        // In a fight the train goes with the camera.
        if (_journey is not { IsInTrainMap: true })
            return Camera.Main?.Owner.Position.x + Reach > Owner.Position.x ? Passing : Alone;
        if (_journey.InnerTrainCtrl is not { FirstTrain: { } head, LastTrain: { } tail } train)
            return Alone;
        var (one, other, here) = (head.Controller.Owner.Position.x, tail.Controller.Owner.Position.x, Owner.Position.x);
        if (here < MathF.Min(one, other) - Reach || here > MathF.Max(one, other) + Reach)
            return Alone;
        return train.CurrSpeed > 0 ? Passing : Halted;
    }
}
