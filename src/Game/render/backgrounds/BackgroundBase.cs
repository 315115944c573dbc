/// <summary>The background of a battle: it may shake at intervals, and repeat its scenery endlessly.</summary>
public class BackgroundBase(BackgroundBaseCA ca) : Product(ca)
{
    private static EffectFactory? Effects => Partner.FactoryOrNone<EffectFactory>();
    private static BattleControlManager? Battle => Partner.ManagerOrNone<BattleControlManager>();
    protected static CameraManager? _cameraManager => Partner.ManagerOrNone<CameraManager>();

    private readonly List<int> _nextShakeIndexList = [];

    private SceneObject? _currentLoopGO;
    private SceneObject? _nextLoopGO;
    private Vector3 _home;
    private Action? _loadedCallback;

    protected SceneObject? _loopGO;

    public new BackgroundBaseCA ca => (BackgroundBaseCA)base.ca;

    /// <summary>The battle starts only once the background is loaded.</summary>
    public bool isLoaded { get; protected set; }

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
        _nextShakeIndexList.Clear();
        _nextShakeIndexList.AddRange(ca.shakeList.Select(shake => shake.firstDelay));
        (isLoaded, _loadedCallback) = (true, null);
    }

    public void SetLoadedCallback(Action? callback)
    {
        _loadedCallback = callback;
        if (isLoaded)
            callback?.Invoke();
    }

    public virtual void SetPosition(Vector3 position) { }

    /// <summary>Fades the sprites in front of the fight.</summary>
    public virtual void FrontFade(float endValue) { }

    public virtual void Update()
    {
        var isSlow = Battle?.isBulletTime == true;
        if (!isSlow || Battle!.isLogicalFrame)
            Shake();
        if (Alive(_loopGO))
            MoveScenery((float)ca.moveSpeed / (isSlow ? GameSetting.Instance.bulletTimeDelayFrame : 1));
    }

    public override void Destroy()
    {
        base.Destroy();
        // Only the copy is destroyed: the original belongs to its scene, which may be kept for another fight.
        (_currentLoopGO == _loopGO ? _nextLoopGO : _currentLoopGO)?.Destroy();
        if (Alive(_loopGO))
            _loopGO.LocalPosition = _home;
        (_loopGO, _currentLoopGO, _nextLoopGO) = (null, null, null);
    }

    protected void Loaded()
    {
        isLoaded = true;
        _loadedCallback?.Invoke();
    }

    /// <summary>Repeats an object endlessly: as the camera moves on, the object and its copy overtake each other.</summary>
    protected void Repeat(SceneObject piece)
    {
        _currentLoopGO = _loopGO = piece;
        _home = piece.LocalPosition;
        _nextLoopGO = piece.Clone(piece.Parent);
        _nextLoopGO.LocalPosition += new Vector3((float)ca.loopSceneObjectWidth, 0, 0);
    }

    private void Shake()
    {
        for (var i = 0; i < _nextShakeIndexList.Count; i++)
        {
            if (--_nextShakeIndexList[i] >= 0)
                continue;
            var shake = ca.shakeList[i];
            // Purely visual, so it must not use the battle's random numbers.
            _nextShakeIndexList[i] = shake.intervalStart + (int)(SafeMath.RandomUnsafe() * shake.intervalRandom);
            (Effects?.Produce(shake.shakeEffectId.id) as EffectBase)?.Excute();
        }
    }

    private void MoveScenery(float step)
    {
        _currentLoopGO!.LocalPosition += new Vector3(step, 0, 0);
        _nextLoopGO!.LocalPosition += new Vector3(step, 0, 0);
        if (_cameraManager is null || _cameraManager.GetPosition().x <= _nextLoopGO.LocalPosition.x)
            return;
        (_currentLoopGO, _nextLoopGO) = (_nextLoopGO, _currentLoopGO);
        _nextLoopGO.LocalPosition = _currentLoopGO.LocalPosition + new Vector3((float)ca.loopSceneObjectWidth, 0, 0);
    }
}

/// <summary>The record of a battle background.</summary>
public class BackgroundBaseCA : CABase
{
    /// <summary>The background's template, or the name of its scene.</summary>
    [Path("素材地址", For = BackgroundFactory.Flat)]
    [Path("场景名称", For = BackgroundFactory.Deep)]
    public string resStr = "";

    [Heading("震动效果")]
    [Property("震动效果", Columns = "shakeEffectId#firstDelay#intervalStart#intervalRandom")] public List<BGShakeFVO> shakeList = [];

    /// <summary>Whether an object of the scene is repeated endlessly.</summary>
    [Heading("循环场景和场景移动")]
    [Property("场景循环")] public bool isLoop;

    [Property("循环对象名称")] public string loopSceneObjectName = "";
    [Property("循环对象宽度|米")] public double loopSceneObjectWidth;

    /// <summary>The distance that this object moves per frame.</summary>
    [Property("每帧移动速度")] public double moveSpeed;

    [Heading("屏幕后处理参数,不要修改")]
    [Property("颜色混合", Columns = "type")] public List<BackgroundBlendFVO> blendList = [];

    /// <summary>Weather that never occurs here.</summary>
    [Heading("场景天气相关")]
    [Property("禁用天气列表|该场景下不会出现表中天气", Columns = "weatherId")] public List<LevelWeatherFVO> forbidWeatherList = [];
}

/// <summary>A background that is a template.</summary>
public class BackgroundCA : BackgroundBaseCA;

/// <summary>A background that is a scene of its own.</summary>
public class Background3DCA : BackgroundBaseCA;

/// <summary>A recurring shake; its times are in frames.</summary>
public class BGShakeFVO
{
    [Reference<EffectFactory>("震动特效", "基础震动")] public FactoryOrder shakeEffectId = new();
    [Property("首次播放延迟")] public int firstDelay;
    [Property("播放间隔")] public int intervalStart = 1;
    [Property("间隔随机范围")] public int intervalRandom;
}

/// <summary>A colour layer that is blended over the whole image.</summary>
public class BackgroundBlendFVO
{
    [Counted] public Enum_Blend.Enum_BlendType typeEnum;
    [Counted] public Color color = Color.White;

    [Choice<Enum_Blend.Enum_BlendType>("混合类型")] public string type = nameof(Enum_Blend.Enum_BlendType.normal);
    [Property("RGB16进制存储")] public string hexadecimalRGB = "#FFFFFF";
    [Property("透明度")] public double alpha = 1;
    [Property("正反颠倒")] public bool isUpdown;
    [Property("范围")] public double range = 1;
    [Property("渐变")] public bool gradient;

    /// <summary>Parses the colour, with "#" or without; false when it is invalid.</summary>
    public bool SetColor()
    {
        var isColor = Color.TryParse("#" + hexadecimalRGB.TrimStart('#'), out var parsed);
        if (isColor)
            color = parsed;
        return isColor;
    }

    public void SetTypeEnum()
    {
        if (type is "normal" or "multiply" or "overlay")
            typeEnum = Enum.Parse<Enum_Blend.Enum_BlendType>(type);
    }
}
