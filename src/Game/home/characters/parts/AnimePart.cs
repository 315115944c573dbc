namespace tarn.home;

/// <summary>The character's skeleton and animations.</summary>
public partial class AnimePart : CharacterPart
{
    /// <summary>World units per unit of the figure, so that characters fit their furniture.</summary>
    private const float FigureScale = 0.011f;

    /// <summary>Seconds of blending between two animations.</summary>
    private const float BlendTime = 0.15f;

    /// <summary>The highest playback speed of a walk.</summary>
    private const float MaxPlaybackSpeed = 2;

    private const int Lifted = 3001;
    private const int InFront = HomeOrder.Front - 30;

    private SkeletonRenderer? _animation;
    private Action? _completed;
    private bool _isOutlined;
    private float _outlineWidth;

    public SceneObject? model, shadowModel;
    public SpriteRenderer? spriteRenderer;
    public Bone? hitBone, leftHandBone, rightHandBone;
    public string resPath = "";
    public string? shadowResPath;
    public int curSort = -1;
    public string[] animationNames = [];

    public override enPart type => enPart.ani;

    public SkeletonRenderer? Renderer => _animation;

    public override bool OnInit()
    {
        var home = Partner.Manager<DataManager>().homeConfig!.ca;
        model = new SceneObject("model", master.view) { LocalEulerAngles = new((float)home.homeCharacterDefaultXAngle, 0, 0) };
        _animation = model.Add<SkeletonRenderer>();
        _animation.Scale = FigureScale;
        var lua = Partner.Manager<LuaManager>();
        var own = lua.GetRoleInCoachSkinPath?.Invoke(master.ca.id);
        Show(string.IsNullOrEmpty(own) ? master.ca.resDir : own);
        PutOn(lua.GetCharacterSkinsPath?.Invoke(master.ca.id));
        AddShadow();
        return true;
    }

    /// <summary>Replaces the skeleton. The new one continues with the same animation, whose end others may wait for.</summary>
    public void Show(string path)
    {
        var last = _animation!.Skeleton;
        resPath = path;
        _animation.Data = master.resManager.GetSkeletonData(path, master);
        animationNames = [.. _animation.Data?.AnimationNames ?? []];
        if (_animation.Skeleton is not { } skeleton)
            return;
        skeleton.MixTime = BlendTime;
        skeleton.Completed += () => _completed?.Invoke();
        if (last?.Animation is { } animation && skeleton.Play(animation.Name, last.IsLooping))
            skeleton.Speed = last.Speed;
        hitBone = skeleton.FindBone("hit");
        leftHandBone = skeleton.FindBone("handle02") ?? skeleton.FindBone("hand_l");
        rightHandBone = skeleton.FindBone("handle01") ?? skeleton.FindBone("hand_r");
    }

    /// <summary>Plays an animation; the action runs at the end of each loop.</summary>
    public void Play(string animation, bool isLoop, Action? action = null)
    {
        if (_animation?.Skeleton is not { } skeleton || !skeleton.Play(animation, isLoop))
        {
            Log.Error($"id为{master.ca.id}的角色，没有{animation}动画");
            return;
        }
        // It may have been paused.
        skeleton.Speed = 1;
        _completed = action;
    }

    /// <summary>Plays a walk, and returns its speed: the given one, or the highest at which the feet don't slide.</summary>
    public float Walk(string animation, float speed)
    {
        Play(animation, true);
        if (_animation?.Skeleton is not { Animation: { Travel: > 0 } walk } skeleton)
            return speed;
        var pace = walk.Travel * FigureScale / walk.Length;
        skeleton.Speed = MathF.Min(speed / pace, MaxPlaybackSpeed);
        return skeleton.Speed * pace;
    }

    public void Pause()
    {
        if (_animation?.Skeleton is { } skeleton)
            skeleton.Speed = 0;
    }

    public bool ContainsAnimationName(string name) => Array.IndexOf(animationNames, name) >= 0;

    public bool CheckHasBeforeAnim(HomeFurniture? furniture) => master.PlaceAt(furniture) is { } place && ContainsAnimationName(place.actionBeforeName1);

    public bool CheckHasAfterAnim(HomeFurniture? furniture) => master.PlaceAt(furniture) is { } place && ContainsAnimationName(place.actionAfterName1);

    public override void OnUpdate()
    {
        _animation?.Skeleton?.Advance(Clock.Step);
        Sort();
    }

    public override void OnDestroy()
    {
        _completed = null;
        _animation = null;
        if (Alive(model))
            model.Destroy();
        if (Alive(shadowModel))
            shadowModel.Destroy();
        spriteRenderer = null;
        leftHandBone = null;
        rightHandBone = null;
        hitBone = null;
        animationNames = [];
    }
}
