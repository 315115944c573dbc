namespace Plume;

/// <summary>An animated figure ("SkelAnimation") with callbacks at the end of animations. It can be drawn into a render texture.</summary>
public partial class UISkelAnimation : FigureWidget
{
    public string resPath = "";

    /// <summary>Draws the figure into a render texture, which uses at most <see cref="maxRenderTextureSize"/> pixels in each direction.</summary>
    public bool useSkel2RawImg;

    public int maxRenderTextureSize;

    /// <summary>The material that the render texture is shown with.</summary>
    public string quadShaderPath = "Shader/Skel/RenderQuadShader";

    /// <summary>The camera that sees the figure, and so determines the size of the render texture; null for that of the figure's canvas.</summary>
    public Camera? targetCamera;

    protected SkeletonRenderer? _skeletonAnimation;
    protected bool _isSkelChanged;
    private protected FigurePicture? picture;

    private bool _isMoving;
    private Color _color = Color.White;
    private int _order = -1;

    /// <summary>Tints the figure.</summary>
    public virtual Color color
    {
        get => _color;
        set
        {
            _color = value;
            // A colour in the template is set before there is a figure; it is applied during initialisation.
            if (isInited)
                SetColor(value);
        }
    }

    public void SetColor(Color color)
    {
        Init();
        _color = color;
        if (!useSkel2RawImg)
            _skeletonAnimation?.Values.Set("_Color", color);
    }

    public void SetColor(string colorStr)
    {
        Color.TryParse(colorStr, out var color);
        SetColor(color);
    }

    public void SetGray()
    {
        Init();
        _skeletonAnimation?.Values.Set("_Is_Gray", 1);
    }

    /// <summary>Sets the material that the render texture is shown with; an empty path means the default one.</summary>
    public void SetQuadMat(string materialPath)
    {
        if (picture is not null)
            picture.Shown.Material = LoadWidgetRes<Material>(materialPath);
    }

    public void SetPos(float posX, float posY) => SetAnchoredPosition(new(posX, posY));

    public override void SetOrder(int order)
    {
        Init();
        if (_order < 0)
            _order = order;
        Sort(order + BaseOrder);
    }

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        picture?.Shown.Owner.SetActive(isActive);
    }

    public override void LoadDefaultRes()
    {
        SetData(resPath, Rest, true);
        picture?.Clear();
        SetQuadMat(quadShaderPath);
        base.LoadDefaultRes();
    }

    public override void ReleaseRes()
    {
        SetData("", Rest, true);
        _animation = "";
        picture?.Clear();
        SetQuadMat("");
        base.ReleaseRes();
    }

    public override void Clear()
    {
        picture?.Destroy();
        picture = null;
        _isSkelChanged = false;
        _firstAction = null;
        base.Clear();
    }

    protected override void InitPrivate()
    {
        Take(Owner.Get<SkeletonRenderer>());
        BaseOrder = _skeletonAnimation?.SortingOrder ?? BaseOrder;
        base.InitPrivate();
        if (_color != Color.White)
            SetColor(_color);
    }

    /// <summary>Sets the figure that this widget controls.</summary>
    protected void Take(SkeletonRenderer? figure)
    {
        _skeletonAnimation = figure;
        if (figure is null)
            return;
        figure.IsAutomatic = false;
        if (useSkel2RawImg)
            picture = new(figure, targetCamera);
    }

    protected void Sort(int order)
    {
        if (_skeletonAnimation is not null)
            _skeletonAnimation.SortingOrder = order;
        if (picture is not null)
            picture.Shown.SortingOrder = order;
    }

    protected override void Fill(Color color) => _skeletonAnimation?.Values.Set("_FillColor", color);

    protected override void ShowFade(Color color) => SetColor(color);

    protected override void OnFixedStep()
    {
        if (_isSkelChanged)
            BeginFigure();
        if (_isPrepared)
            BeginPrepared();
        if (_isMoving && _skeletonAnimation?.Skeleton is { } skeleton)
        {
            skeleton.Advance(Clock.Delta);
            picture?.Draw(maxRenderTextureSize, _color);
        }
        StepFade();
    }
}
