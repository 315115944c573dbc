/// <summary>A fighter in the arena: the player, a foe or a friend.</summary>
public class Character : Component
{
    /// <summary>No fighter has more health than this after a hit.</summary>
    protected const float HpCap = 10_000;

    private readonly List<(Renderer Shown, Material? Own)> _covered = [];
    private Routine? _flash;

    /// <summary>What <see cref="AddMaterial"/> covers.</summary>
    public Renderer[] skinnedMeshes = [];

    public float speed = 20;
    public float hp;
    public float hpMax;
    public Adv.HpBarControl? hpControl;

    /// <summary>The fighter neither acts nor fires.</summary>
    public bool unCtrlable;

    /// <summary>The tint to restore after the hit flash.</summary>
    public Color norColor = Color.Black;

    public Animator? ani;

    /// <summary>Its walking speed without debuffs.</summary>
    public virtual float OwnSpeed => speed;

    /// <summary>Fighters take no damage while the arena is paused or closed, even from fires and bullets that remain.</summary>
    protected static bool IsSafe => OEF.Instance.isSysPause || Adv.GameManager.Inst is null;

    /// <summary>Hurts the fighter; negative damage heals.</summary>
    public virtual void Hit(float damage, enHitType hitType) { }

    public virtual void SetColor(Color color) { }

    public virtual void SetSpeed(float newSpeed) { }

    public virtual void ResetSpeed() { }

    /// <summary>Covers the figure, for instance with ice. Each renderer has one material, so <see cref="RemoveMaterial"/> restores its own.</summary>
    public void AddMaterial(Material material)
    {
        RemoveMaterial();
        foreach (var renderer in skinnedMeshes)
        {
            _covered.Add((renderer, renderer.Material));
            renderer.Material = material;
        }
    }

    public void RemoveMaterial()
    {
        foreach (var (renderer, own) in _covered)
            if (Alive(renderer))
                renderer.Material = own;
        _covered.Clear();
    }

    // During a pause fighters stand still in the middle of a step.
    protected override void OnFrame()
    {
        if (Alive(ani))
            ani.Enabled = !OEF.Instance.isSysPause;
        // Each sets out again by itself.
        if (OEF.Instance.isSysPause && Get<Walker>() is { } walker)
            walker.IsStopped = true;
    }

    /// <summary>Flashes white after a hit.</summary>
    public System.Collections.IEnumerator ShowDamage()
    {
        SetColor(Color.White);
        yield return Wait.For(0.1f);
        SetColor(norColor);
        // More than three flashes a second can cause seizures, so the next one waits.
        yield return Wait.For(0.25f);
    }

    /// <summary>Shows the damage number above the health bar, and the hit flash.</summary>
    protected void ShowHurt(float damage)
    {
        if (!IsActiveAndEnabled)
            return;
        if (Alive(hpControl))
            StartRoutine(hpControl.ShowDamage(damage));
        if (_flash is null or { IsDone: true })
            _flash = StartRoutine(ShowDamage());
    }
}
