/// <summary>A bombardment: plays one effect repeatedly at random positions around its own. Effects that have started don't depend on it.</summary>
public class EffectBomb(EffectBombCA ca) : EffectBase(ca)
{
    private static EffectFactory Effects => Partner.Factory<EffectFactory>();

    private int _intervalIndex;
    private int _playTimeIndex;

    public new EffectBombCA ca => (EffectBombCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        (_intervalIndex, _playTimeIndex) = (0, ca.playTime);
    }

    public override void UpdatePrivate()
    {
        if (--_intervalIndex >= 0)
            return;
        PlayEffect();
        _intervalIndex = ca.intervalFrame;
        if (--_playTimeIndex <= 0)
            OnEnd();
    }

    private void PlayEffect()
    {
        if (Effects.Produce(ca.effectId.id) is not EffectBase drop)
            return;
        if (drop is SkelEffect figure)
            ca.Style(figure);
        var (place, more) = (EffectVariation.Of(ca), EffectVariation.Of(ca));
        var point = new Vector3(_container.Position.x + place.OffsetX, _view.Position.y + place.OffsetY, _container.Position.z) + Scatter();
        var scale = _view.LocalScale;
        drop.SetLocalPosition(point.x, point.y, point.z);
        drop.SetScale(scale.x * place.ScaleX * more.ScaleX, scale.y * place.ScaleY * more.ScaleY, scale.z * scale.z);
        drop.SetRotation(place.Rotation + more.Rotation);
        drop.SetOwner(_owner);
        drop.Excute();
    }

    // Either a horizontal circle with a random height, or a vertical one in the view plane with a random depth.
    private Vector3 Scatter()
    {
        var vertical = EffectVariation.Draw(0, ca.radiusVertical);
        var horizontal = EffectVariation.Draw(0, ca.radiusHorizontal);
        var (x, second) = ca.isHorizontal ? Circle(horizontal, ca.isOnlyZ) : Circle(vertical, ca.isOnlyY);
        var third = (ca.isHorizontal ? vertical : horizontal) * Sine(EffectVariation.Draw(0, 360));
        return ca.isHorizontal ? new(x, third, second) : new(x, second, third);
    }

    private (float X, float Other) Circle(float radius, bool isOnlyOther)
    {
        var random = EffectVariation.Draw(0, 1);
        var side = random > 0.5f ? radius : -radius;
        if (ca.isOnlyX)
            return (side, 0);
        return isOnlyOther ? (0, side) : (radius * Sine(random * 360 + 90), radius * Sine(random * 360));
    }

    private static float Sine(float angle) => SafeMath.SafeNumberToFloat(SafeMath.GetSinSN(angle));
}

/// <summary>The record of a bombardment. The colours and tweens apply to the repeated effect.</summary>
public class EffectBombCA : StyledEffectCA
{
    [Reference<EffectFactory>("特效", After = nameof(isFollowByFootPoint))] public FactoryOrder effectId = new();

    /// <summary>Scatters the effects over the ground, otherwise in the view plane.</summary>
    [Property("以水平半径分布为主")] public bool isHorizontal;

    [Property("只随机X轴|随机分布在X轴上")] public bool isOnlyX;
    [Property("只随机Y轴|随机分布在Y轴上")] public bool isOnlyY;
    [Property("只随机Z轴|随机分布在Z轴上")] public bool isOnlyZ;
    [Property("垂直半径")] public double radiusVertical;
    [Property("水平半径")] public double radiusHorizontal;

    /// <summary>The frames between two effects.</summary>
    [Property("特效间隔")] public int intervalFrame = 1;

    /// <summary>The number of effects; at least one.</summary>
    [Property("出现次数")] public int playTime;
}
