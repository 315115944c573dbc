using tarn.home;

/// <summary>A fish that swims about in its tank, and darts off when the player knocks.</summary>
public partial class HomeFish(HomeFishCA ca) : HomeCreature(ca)
{
    /// <summary>A body with this in its name is a side of the tank.</summary>
    public static string WallName = "Wall";

    private const float Margin = 0.1f;
    private const int Waiting = 1;
    private const int Swimming = 2;

    private float _boundLeft, _boundRight, _boundTop, _boundBottom, _boundForward, _boundBack;
    private Vector3 _tankLocalCenter, _targetForward, _boundMax, _boundMin;
    private float _elapsed, _swimTime, _waitTime, _fastElapsed;
    private float _halfFishHeadOffset, _halfFishHeight;
    private int _moveState = Waiting;
    private bool _isFast;
    private Tween? _tween;
    private SceneObject? _picture;
    private CapsuleCollider? _capsuleCollider;
    private Body? _rigidbody;

    public float ySpeed;
    public float speed = 0.4f, rotateRatio = 20, waitProbability = 0.5f, waitMinTime = 1.5f, waitMaxTime = 10, moveTime = 5;

    public new HomeFishCA ca => (HomeFishCA)base.ca;

    private protected override bool IsTemplate => true;

    public override void InitParams()
    {
        base.InitParams();
        _moveState = Waiting;
    }

    public override void LoadRes()
    {
        if (isLoaded)
            return;
        isLoaded = true;
        if (!Alive(_view))
            Make();
        else if (_isFast)
            speed = (float)ca.speed;
        (_elapsed, _fastElapsed, _isFast) = (0, 0, false);
    }

    public override void SetOwner(HomeFurniture furniture)
    {
        base.SetOwner(furniture);
        _view!.SetActive(true);
        if (furniture.BoxColliders.Count > 0)
            Measure(furniture);
        _targetForward = Chance(0.5f) ? -Vector3.Right : Vector3.Right;
        _view.Rotation = Quaternion.LookRotation(_targetForward);
        RandomMoveState(false);
    }

    /// <summary>Starts at a random position in the tank.</summary>
    public override void SetLocalPostion(Vector3 pos) =>
        _view!.LocalPosition =
            new(RandomBetween(_boundLeft, _boundRight), RandomBetween(_boundBottom, _boundTop), RandomBetween(_boundBack, _boundForward));

    public Vector3 GetCenterPos() => _view?.GetBelow<Renderer>()?.Bounds.Centre ?? _view?.Position ?? default;

    public bool IsStop() => _moveState == Waiting;

    public override void RecyclePrivate()
    {
        _walls.Clear();
        _others.Clear();
        base.RecyclePrivate();
    }

    private void Make()
    {
        resPath = ca.resDir;
        _view = _resManager.GetRes<Template>(resPath, this)?.Instantiate() ?? new SceneObject("model");
        var picture = _view.GetBelow<Renderer>(includeInactive: true);
        if (picture is not null)
        {
            _picture = picture.Owner;
            _capsuleCollider = picture.Get<CapsuleCollider>();
            _boundMax = picture.Bounds.Extents;
            _boundMin = -_boundMax;
        }
        if (_capsuleCollider is { } body)
        {
            _halfFishHeadOffset = MathF.Max(body.Height, 2 * body.Radius) * _view.LocalScale.x / 2;
            _halfFishHeight = body.Radius * _view.LocalScale.y;
        }
        (speed, rotateRatio, waitProbability) = ((float)ca.speed, (float)ca.rotateRatio, (float)ca.waitProbability);
        (waitMinTime, waitMaxTime, moveTime) = ((float)ca.waitMinTime, (float)ca.waitMaxTime, (float)ca.moveTime);
        _collisionCheckInterval = Clock.Step * rotateRatio;
        _rigidbody = _view.GetOrAdd<Body>();
        (_rigidbody.UsesGravity, _rigidbody.KeepsRotation) = (false, true);
        var contacts = _view.GetOrAdd<CollisionHandler>();
        (contacts.beginAction, contacts.endAction) = (Meet, Part);
    }

    private void Measure(HomeFurniture tank)
    {
        var size = tank.BoxBounds.Size;
        var (height, space) = (size.y, size);
        if (tank.skinCA?.creaturePosList is [var inner, ..])
            space = new((float)inner.x, (float)inner.y, (float)inner.z);
        space *= tank.view!.LocalScale;
        _boundRight = space.x / 2 - _halfFishHeadOffset - Margin;
        _boundLeft = -_boundRight;
        _boundBottom = height / 2 - space.y / 2 + Margin;
        _boundTop = height / 2 + space.y / 2 - 2 * _halfFishHeight - Margin;
        _boundForward = space.z / 2 - _halfFishHeadOffset - Margin;
        _boundBack = -_boundForward;
        _tankLocalCenter = new(0, height / 2, 0);
    }

    private static bool Chance(float chance) => Random.Shared.NextSingle() < chance;

    private static float RandomBetween(float from, float to) => from + (to - from) * Random.Shared.NextSingle();
}

/// <summary>How a fish swims.</summary>
public class HomeFishCA : HomeCreatureCA
{
    [Property("移动速度")] public double speed = 0.4;

    /// <summary>How many frames a turn takes.</summary>
    [Property("旋转到目标角度帧时间倍数")] public double rotateRatio = 20;

    [Property("执行等待动作概率")] public double waitProbability = 0.5;
    [Property("等待最小时间")] public double waitMinTime = 1.5;
    [Property("等待最大时间")] public double waitMaxTime = 10;
    [Property("每次移动持续时间")] public double moveTime = 5;
    [RegisteredByScripts] public double fastSpeed = 1.2;
    [RegisteredByScripts] public double fastMoveTime = 1.5;
}
