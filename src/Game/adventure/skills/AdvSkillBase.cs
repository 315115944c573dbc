namespace Adv;

/// <summary>A skill that the player has learned in this run.</summary>
public class AdvSkillBase : IWaitable
{
    private Held<AdvEffect> _effect;

    /// <summary>Whether it is in effect or armed; each skill defines that for itself.</summary>
    public bool isActive = true;

    /// <summary>Whether it can be used.</summary>
    public bool useAble = true;

    public AdvPlayer master = null!;
    public int lv = 1;
    public SceneObject? go_fx;

    /// <summary>The card that taught it.</summary>
    public AdvSkillCardCA ca = null!;

    /// <summary>The effect that it shows.</summary>
    public int resId;

    public AdvEffect? advEffect { get => _effect.Product; set => _effect = new(value); }

    /// <summary>The trigger that it reacts to; several skills may share one.</summary>
    public virtual int skillid => 0;

    protected AttackMode Mode => master.attackMode;

    /// <summary>Whether nothing is left of it, so that its card teaches it anew.</summary>
    public virtual bool IsSpent => !useAble;

    // What it holds on the player, such as his protection, ends with it.
    bool IWaitable.IsDone => !isActive;

    public virtual enSkillType GetSkillType() => enSkillType.none;

    public virtual void Init(AdvPlayer player, AdvSkillCardCA data) => (master, ca, resId) = (player, data, data.resUrl.id);

    public virtual void Cast() => isActive = true;

    public virtual void Cast(Enemy enemy) => isActive = true;

    public virtual void Cancel() => isActive = false;

    public virtual void Upgrade() => lv++;

    public virtual void Update() { }

    public virtual float GetValue() => 0;

    /// <summary>Shows an effect where the player is.</summary>
    public void ShowFX(int id, float time)
    {
        advEffect = MakeEffect(id);
        go_fx = advEffect.go_fx!;
        go_fx.Position = master.Owner.Position;
    }

    public void CloseFX()
    {
        advEffect?.Recycle();
        advEffect = null;
    }

    protected static AdvEffect MakeEffect(int id) => (AdvEffect)Partner.Factory<AdvEffectFactory>().Produce(id)!;

    /// <summary>Succeeds at random: a rate of 30 means 31 cases out of 100, which is intended.</summary>
    protected static bool Roll(int rate) => KX.Basic.Random.Range(0, 100) <= rate;

    /// <summary>Removes it from the run, so that it isn't learned again.</summary>
    protected void UseUp() => Mode.skillPart.RemoveSkill(this);
}
