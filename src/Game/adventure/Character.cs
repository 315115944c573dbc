/// <summary>A fighter in the arena: the player, a foe or a friend.</summary>
public class Character : Component
{
    /// <summary>No fighter has more health than this after a hit.</summary>
    protected const float HpCap = 10_000;

    private readonly List<(Renderer Shown, Material? Own)> _covered = [];

    /// <summary>What <see cref="AddMaterial"/> covers.</summary>
    public Renderer[] skinnedMeshes = [];

    public float speed = 20;
    public float hp;
    public float hpMax;
    public Adv.HpBarControl? hpControl;

    /// <summary>The fighter neither acts nor fires.</summary>
    public bool unCtrlable;

    /// <summary>The tint that comes back after the flash of a hit.</summary>
    public Color norColor = Color.Black;

    public Animator? ani;

    /// <summary>How fast it walks when nothing slows it.</summary>
    public virtual float OwnSpeed => speed;

    /// <summary>No fighter is hurt while the arena is paused or closed, whatever still burns or flies.</summary>
    protected static bool IsSafe => OEF.Instance.isSysPause || Adv.GameManager.Inst is null;

    /// <summary>Hurts the fighter; negative damage heals.</summary>
    public virtual void Hit(float damage, enHitType hitType) { }

    public virtual void SetColor(Color color) { }

    public virtual void SetSpeed(float s) { }

    public virtual void ResetSpeed() { }

    /// <summary>Covers the figure, for instance with ice. A picture has one material for each part, so its own waits until <see cref="RemoveMaterial"/>.</summary>
    public void AddMaterial(Material mat)
    {
        RemoveMaterial();
        foreach (var renderer in skinnedMeshes)
        {
            _covered.Add((renderer, renderer.Material));
            renderer.Material = mat;
        }
    }

    public void RemoveMaterial()
    {
        foreach (var (renderer, own) in _covered)
            if (Alive(renderer))
                renderer.Material = own;
        _covered.Clear();
    }

    /// <summary>The flash of a hit.</summary>
    public System.Collections.IEnumerator ShowDamage()
    {
        SetColor(Color.White);
        yield return Wait.For(0.1f);
        SetColor(norColor);
    }

    /// <summary>The number that rises from the bar, and the flash.</summary>
    protected void ShowHurt(float damage)
    {
        if (!IsActiveAndEnabled)
            return;
        if (Alive(hpControl))
            StartRoutine(hpControl.ShowDamage(damage));
        StartRoutine(ShowDamage());
    }
}
