namespace Plume;

/// <summary>An animated figure ("Skel") whose skeleton and animation scripts can change.</summary>
public class UISkel : FigureWidget
{
    private const string Rest = "idle";
    private const string Face = "face";

    public string resPath = "";

    /// <summary>The first animation of every new figure; "idle" when empty.</summary>
    public string defaultAction = "";

    public string materialPath = "";
    public LoadFormat LoadFormat;

    private string _currentMaterialPath = "";
    private string _currentAction = "";
    private bool _isNewFigure;
    private SkeletonGraphic? _skeletonGraphic;
    private Renderer? _mesh;

    /// <summary>Shows another figure with its default animation; an empty path shows none.</summary>
    public void SetData(string path)
    {
        Init();
        if (_skeletonGraphic is not null && !IsShown(path))
            Show(path, string.IsNullOrEmpty(defaultAction) ? Rest : defaultAction);
    }

    /// <summary>Shows another figure, or the same one, with an animation.</summary>
    public void SetData(string path, string animation)
    {
        Init();
        if (_skeletonGraphic is null)
            return;
        if (path != "" && IsShown(path))
        {
            SetAction(animation, true, true);
            return;
        }
        if (_currentResPath != "" && !IsShownElsewhere)
            _resManager?.UnloadRes(_currentResPath, false, isBattleUI ? null : root);
        Show(path, animation);
    }

    /// <summary>Plays an animation, immediately or after the present one; unknown names are ignored.</summary>
    public void SetAction(string animation, bool isLoop, bool isChangeImmediately)
    {
        Init();
        if (_skeletonGraphic?.Skeleton is not { } skeleton || !(isChangeImmediately ? skeleton.Play(animation, isLoop, 0) : skeleton.PlayNext(animation, isLoop)))
            return;
        _currentAction = animation;
        // Otherwise the next step would restart the animation that the new figure began with.
        _isNewFigure = false;
    }

    /// <summary>Keeps a face during all animations; with an empty name the animations set the face again.</summary>
    public void SetFace(string part)
    {
        Init();
        _skeletonGraphic?.Skeleton?.ReleasePart(Face);
        if (part != "")
            _skeletonGraphic?.Skeleton?.HoldPart(Face, part);
    }

    /// <summary>Tints the figure, immediately or gradually.</summary>
    public void SetColor(string colorStr, float seconds = 0)
    {
        Init();
        if (_skeletonGraphic is null)
            return;
        Color.TryParse(colorStr, out var color);
        Tweens.Kill(_skeletonGraphic);
        if (seconds > 0)
            Tweens.Color(_skeletonGraphic, color, seconds);
        else
            _skeletonGraphic.Color = color;
    }

    public void SetMaterial(string path)
    {
        Init();
        if (_skeletonGraphic is null || _resManager is null || path == _currentMaterialPath)
            return;
        _skeletonGraphic.Material = LoadWidgetRes<Material>(path);
        _currentMaterialPath = path;
    }

    public void FixedUpdate()
    {
        Init();
        if (_isNewFigure)
            SetAction(_currentAction, true, true);
        _isNewFigure = false;
        _skeletonGraphic?.Skeleton?.Advance(Clock.Delta);
        StepFade();
    }

    public override void LoadDefaultRes()
    {
        if (LoadFormat == LoadFormat.Panel)
            Load(resPath, materialPath);
        base.LoadDefaultRes();
    }

    public override void ReleaseRes()
    {
        Load("", "");
        base.ReleaseRes();
    }

    protected override void InitPrivate()
    {
        _mesh = Owner.Get<Renderer>();
        _skeletonGraphic = Owner.Get<SkeletonGraphic>();
        if (_skeletonGraphic is not null)
            _skeletonGraphic.IsAutomatic = false;
        var isKept = GameSetting.Instance.WIP_UI_RESPATH_OPTIMIZE;
        _currentResPath = isKept ? resPath : "";
        _currentMaterialPath = isKept ? materialPath : "";
        base.InitPrivate();
    }

    protected override void OnFixedStep() => FixedUpdate();

    protected override void OnEnabled()
    {
        if (LoadFormat == LoadFormat.Node)
            Load(resPath, materialPath);
    }

    protected override void OnDisabled()
    {
        if (LoadFormat == LoadFormat.Node)
            Load("", "");
    }

    protected override void Fill(Color color)
    {
        if (_skeletonGraphic is not null)
            _skeletonGraphic.Fill = color;
        _mesh?.Values.Set("_FillColor", color);
    }

    protected override void ShowFade(Color color) => Fill(color);

    private void Load(string path, string material)
    {
        SetData(path);
        SetMaterial(material);
    }

    private bool IsShown(string path) => path == _currentResPath && (path == "" || Alive(_skeletonGraphic!.Data));

    // The animation starts immediately, so that the setup pose never shows, and again at the next step.
    private void Show(string path, string action)
    {
        _skeletonGraphic!.Data = _resManager?.GetSkeletonData(path, isBattleUI ? null : root);
        _currentResPath = path;
        _currentAction = action;
        _skeletonGraphic.Skeleton?.Play(action, true, 0);
        _isNewFigure = true;
    }
}
