/// <summary>Shows its owner's figure frozen as it was, until somebody ends it.</summary>
public class EffectFrozen : EffectSkelAlphaBase
{
    public new EffectFrozenCA ca = null!;

    public EffectFrozen(EffectFrozenCA ca) : base(ca) { }

    protected override string matResUrl => "Shader/Skel/FrozenMat";

    public override void Init()
    {
        base.Init();
        ca = (EffectFrozenCA)base.ca;
    }

    public override void ExcutePrivate()
    {
        base.ExcutePrivate();
        if (TakeFigure())
            Values!.Set("_Alpha", (float)ca.alpha);
        else
            Recycle();
    }

    public override void UpdatePrivate() => Sort();
}

/// <summary>The record of a frozen figure.</summary>
public class EffectFrozenCA : EffectCA
{
    public double alpha = 1;
}
