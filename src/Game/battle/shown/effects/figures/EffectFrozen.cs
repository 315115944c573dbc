/// <summary>Shows its owner's view frozen until the effect is removed.</summary>
public class EffectFrozen(EffectFrozenCA ca) : EffectSkelAlphaBase(ca)
{
    public new EffectFrozenCA ca => (EffectFrozenCA)base.ca;

    protected override string matResUrl => "Shader/Skel/FrozenMat";

    public override void ExcutePrivate()
    {
        base.ExcutePrivate();
        if (!TakeFigure())
        {
            Recycle();
            return;
        }
        Values!.Set("_Alpha", (float)ca.alpha);
        StayInPlace();
    }

    public override void UpdatePrivate()
    {
        FollowForm();
        Sort();
    }
}

/// <summary>The record of a frozen view.</summary>
public class EffectFrozenCA : EffectCA
{
    [Property("透明度")] public double alpha = 1;
}
