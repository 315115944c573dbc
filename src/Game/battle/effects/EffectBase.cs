/// <summary>Something that is seen for a while. So far none can be made.</summary>
public class EffectBase : Product
{
    /// <summary>
    /// Hides the base's field under the narrower type. It is null until Init has run, so code that
    /// runs before Init must not read it.
    /// </summary>
    public new EffectCA ca = null!;

    public EffectBase(EffectCA ca) : base(ca) { }

    public int direction => 1;

    public bool isEnd { get; private set; }

    public override void Init()
    {
        base.Init();
        // Must follow base.Init and takes the same record the constructor handed to the base, only
        // cast to EffectCA.
        ca = (EffectCA)base.ca;
    }

    public virtual void ExcutePrivate() { }

    public virtual void UpdatePrivate() { }

    public virtual void UpdateUIEffectPrivate() { }

    public virtual void SetLocalPosition(float x, float y, float z) { }

    public virtual void SetPosition(float x, float y, float z) { }

    public virtual void SetDirection(Enum_Unit.Direction direction) { }

    public virtual void SetScale(float x, float y, float z) { }

    /// <summary>
    /// Narrows the doubles that records hold and passes them on, so a subclass that overrides only
    /// the float overload is reached from here too.
    /// </summary>
    public virtual void SetScale(double x, double y, double z) => SetScale((float)x, (float)y, (float)z);

    public virtual void SetRotation(float rotation) { }

    public virtual void SetOwner(Unit? owner) { }

    public virtual void SetParent(SceneObject? parent) { }

    public void Excute() { }

    public void SetActive(bool isActive) { }

    /// <summary>Lets the effect begin so many steps after <see cref="Excute"/>.</summary>
    public void SetDelayFrame(int iDelayFrame) { }

    public Unit? GetOwner() => null;

    public void SetOffsetX(float x) { }

    public void SetOffsetY(float y) { }

    public void AddOffsetX(float x) { }

    public void AddOffsetY(float y) { }

    /// <summary>
    /// Subclasses report their end through this, as the setter is private; nothing here sets isEnd
    /// back to false.
    /// </summary>
    protected void OnEnd() => isEnd = true;
}
