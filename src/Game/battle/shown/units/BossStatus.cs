/// <summary>The panel of a boss: its name, hit points, shield, and its energy or stagger bar.</summary>
public class BossStatus : Component
{
    private const string EnterState = "Animation_bossHp_enter";

    private Pieces? _pieces;
    private float _hpPercent = 1;
    private float _shieldPercent;
    private bool _isAnimating;

    // Created on first use, since bosses set their names while the panel is still hidden.
    private Pieces Parts => _pieces ??= new(Owner);

    /// <summary>Shows or hides the panel, which appears with full hit points. Called in every frame of a fight.</summary>
    public void SetActive(bool isActive)
    {
        if (Owner.ActiveSelf == isActive)
            return;
        Owner.SetActive(isActive);
        SetHpPercent(1, false, true);
        SetShieldPercent(0, false, true);
        if (!isActive || Parts.Animator is not { } animator)
            return;
        animator.Enabled = _isAnimating = true;
        animator.PlayFromStart(EnterState);
    }

    public void SetName(string name) => Parts.Name.Text = name;

    public void SetHead(Sprite? sprite) { }

    public void SetEnergyBarActive(bool isActive) => Parts.Energy.SetActive(isActive);

    public void SetEnergyBarPercent(float percent, bool isNeedTween) => Parts.EnergyBar.FillAmount = percent;

    public void SetHpPercent(float percent, bool isNeedTween, bool isForceRefresh)
    {
        if (percent == _hpPercent && !isForceRefresh)
            return;
        _hpPercent = percent;
        Refresh(isNeedTween);
    }

    public void SetShieldPercent(float percent, bool isNeedTween, bool isForceRefresh)
    {
        if (percent == _shieldPercent && !isForceRefresh)
            return;
        _shieldPercent = percent;
        Refresh(isNeedTween);
    }

    protected override void OnFrame()
    {
        if (_isAnimating && Parts.Animator is { NormalizedTime: >= 1 } animator)
            animator.Enabled = _isAnimating = false;
    }

    protected override void OnDestroyed() => _pieces?.Trail.Stop();

    // The bar empties towards its right end, where the shield begins.
    private void Refresh(bool isNeedTween)
    {
        var shares = BarShares.Of(_hpPercent, _shieldPercent);
        var end = Parts.Width * (1 - shares.Hp);
        Parts.HpBar.FillAmount = shares.Hp;
        Move(Parts.HpTip, end);
        Parts.ShieldBar.FillAmount = shares.Shield;
        if (shares.Shield > 0)
            Move(Parts.ShieldBar.Owner, end);
        Parts.Trail.Go(Math.Min(1, _hpPercent + _shieldPercent), isNeedTween);
    }

    private static void Move(SceneObject thing, float x) => thing.LocalPosition = new(x, thing.LocalPosition.y, thing.LocalPosition.z);

    /// <summary>The parts of the panel.</summary>
    private sealed class Pieces
    {
        public readonly Label Name;
        public readonly Image HpBar;
        public readonly SceneObject HpTip;
        public readonly Image ShieldBar;
        public readonly SceneObject Energy;
        public readonly Image EnergyBar;
        public readonly Animator? Animator;
        public readonly TrailingBar Trail;
        public readonly float Width;

        public Pieces(SceneObject panel)
        {
            T Find<T>(string path) where T : class => panel.Find(path)!.Get<T>()!;
            Name = Find<Label>("Name/Text");
            HpBar = Find<Image>("Hp/Bar");
            ShieldBar = Find<Image>("Hp/Bar/Shield");
            EnergyBar = Find<Image>("Energy/Bar");
            (HpTip, Energy) = (panel.Find("Hp/Bar/Origin")!, panel.Find("Energy")!);
            var tween = Find<Image>("Hp/Tween");
            Trail = new(share => tween.FillAmount = share);
            Width = HpBar.Owner.Rect?.Width ?? 0;
            Animator = panel.Get<Animator>();
            if (Animator is not null)
                Animator.Enabled = false;
        }
    }
}
