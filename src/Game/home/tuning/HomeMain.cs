using tarn.home;

/// <summary>A test scene for the framing of the home: backgrounds, characters and the camera.</summary>
public partial class HomeMain : Component
{
    private const float PixelsPerUnit = -250;
    private const float Beyond = 4;

    private readonly Dictionary<TestRole, Vector3> _originPlace = [];
    private Camera? _camera;
    private float _bgHeight, _cameraHeight, _cameraX, _currentMouseX;
    private int _bgIndex, _shakeCountdown;
    private bool _isDrag, _isShakeOpen;

    public float roleScale = 1, bgScale = 1;
    public int _shakeInterval = 20;
    public float _shakeDuration = 0.2f;
    public List<SceneObject> roleList { get; set; } = [];
    public List<SceneObject> bgList { get; set; } = [];

    private IEnumerable<TestRole> Roles => roleList.Select(role => role.Get<TestRole>()).OfType<TestRole>();

    public void RefreshBG()
    {
        for (var index = 0; index < bgList.Count; index++)
        {
            var background = bgList[index];
            background.SetActive(index == _bgIndex);
            if (index != _bgIndex)
                continue;
            background.LocalScale = new(bgScale, bgScale, 1);
            background.LocalPosition = background.LocalPosition with { y = _bgHeight };
            foreach (var role in Roles)
                (role.leftBorder, role.rightBorder) = (Limits.left - Beyond, Limits.right + Beyond);
        }
    }

    public void RefreshCamera() => _camera!.Owner.LocalPosition = new(_cameraX, -_cameraHeight, _camera.Owner.LocalPosition.z);

    public void RefreshRole()
    {
        foreach (var role in Roles)
        {
            role.scale = roleScale;
            role.RefreshScale();
        }
    }

    public void ResetPosition()
    {
        foreach (var role in Roles)
        {
            role.Owner.LocalPosition = _originPlace[role];
            role.Init();
        }
        _cameraX = 0;
    }

    /// <summary>Shakes the camera a little now and then, as the rails do.</summary>
    public void Shake()
    {
        if (--_shakeCountdown >= 0)
            return;
        var strength = Random.Shared.Next(4, 10) * -0.04f / 10;
        Tweens.Shake(_camera!.Owner, new(0, strength, 0), _shakeDuration, 1, 0);
        _shakeCountdown = _shakeInterval;
    }

    protected override void OnStarted()
    {
        foreach (var role in Roles)
        {
            _originPlace[role] = role.Owner.LocalPosition;
            // In the train, figures walk and don't run.
            (role.speed, role.moving) = (2, "walk");
        }
        _camera = Camera.Main;
        FindPanel();
        RefreshBG();
    }

    protected override void OnFrame()
    {
        if (_configPanel is { Active: true })
            return;
        if (_isShakeOpen)
            Shake();
        if (Input.ButtonPressed() && !_isDrag)
            (_isDrag, _currentMouseX) = (true, Input.Pointer.x);
        if (Input.ButtonReleased())
            _isDrag = false;
        else if (_isDrag)
        {
            var x = _cameraX + (Input.Pointer.x - _currentMouseX) / PixelsPerUnit;
            _currentMouseX = Input.Pointer.x;
            _cameraX = MathF.Max(Limits.left, MathF.Min(Limits.right, x));
            RefreshCamera();
        }
    }

    private (int left, int right) Limits => bgList[_bgIndex].Get<BGTest>() is { } limits ? (limits.left, limits.right) : (0, 0);
}
