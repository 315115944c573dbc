namespace Plume;

/// <summary>A coach of the train beside the player's.</summary>
public class DisplayTrain : Train
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    private const string TitlePath = "BigMap/DisplayUI";
    private const float SamePlace = 0.1f;

    /// <summary>Along the journey; the coach's object faces the spline's end, which may lie the other way.</summary>
    private const float Ahead = 5;

    private int _pathIndex;

    /// <summary>The title above the head coach.</summary>
    public SceneObject? UI { get; private set; }

    public override int PathIndex
    {
        get => _pathIndex;
        internal set
        {
            _pathIndex = value;
            Enter(value);
            Direction = Display.DirectionOn(CurrInfo!);
        }
    }

    private DisplayTrainCtrl Display => (DisplayTrainCtrl)Row;

    /// <summary>Here the distance is measured from where the train entered the piece.</summary>
    public override void SetPosition(float distance)
    {
        SetDirection();
        var length = CurrInfo!.length;
        var come = MathF.Min(distance, length);
        Position = Direction == SplineDirection.Forward ? come : length - come;
    }

    public override void SwitchSpline()
    {
        if (CurrInfo is null)
            return;
        _controller.SwitchTo(Spline!, Direction == SplineDirection.Forward ? 0 : 1);
        SetDirection();
        _controller.Speed = Speed;
        _controller.Refresh();
    }

    public override void SetDirectionView()
    {
        if (Skin is not { view: { } view } || CurrInfo is null)
            return;
        var isForward = CurrInfo.isForward;
        var side = isForward ? -Config.offset : Config.offset;
        view.LocalPosition = new((float)side, (float)Config.offsetY, isForward ? Ahead : -Ahead);
        view.LocalEulerAngles = new(0, isForward == Display.IsSameDirection ? 180 : 0, 0);
    }

    public override void LoadSkin()
    {
        base.LoadSkin();
        if (Index != 0)
            return;
        if (!Alive(UI))
            UI = Resources.GetRes<Template>(TitlePath)?.Instantiate();
        if (UI is null)
            return;
        UI.SetParent(Skin!.view, keepWorld: false);
        (UI.LocalPosition, UI.LocalRotation, UI.LocalScale) = (new(0, 3, 0), Quaternion.Identity, Vector3.One);
        WriteTitle();
        UI.SetActive(true);
    }

    internal void WriteTitle()
    {
        if (Alive(UI) && UI.GetBelow<TextRenderer>(includeInactive: true) is { } words)
            words.Text = Display.Title;
    }

    public override void ClearSkin()
    {
        // The title is kept when its parent, the skin, is recycled.
        if (Alive(UI))
        {
            UI.SetParent(_train, keepWorld: false);
            UI.SetActive(false);
        }
        base.ClearSkin();
    }

    public override void Dispose()
    {
        base.Dispose();
        UI?.Destroy();
        UI = null;
    }

    public override void OnEndReach(SplineFollower follower)
    {
        var (first, last) = (Display.FirstTrain!, Display.LastTrain!);
        if (first != last && first.Spline == last.Spline && MathF.Abs(first.Position - last.Position) > Display.TrainTotalLength)
            return;
        // A coach at the end of the last piece waits there for the others.
        if (last.PathIndex == Display.StopPathIndex || _pathIndex == Display.StopPathIndex)
            return;
        var end = Direction == SplineDirection.Forward ? Spline!.Length : 0;
        if (MathF.Abs(Position - end) > SamePlace)
            return;
        Journey.GetDisplayNextInfo(follower);
        SwitchSpline();
    }
}
