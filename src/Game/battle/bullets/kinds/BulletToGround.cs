/// <summary>Flies straight to a position on the ground and hits all units around it, once or several times.</summary>
public partial class BulletToGround(BulletToGroundCA ca) : BulletBase(ca)
{
    private const float InFront = 0.2f;

    /// <summary>The remaining steps until it lands.</summary>
    protected int _durationIndex;

    private int _hitSum;
    private int _hitTimes;
    private int _intervalFrame;

    public new BulletToGroundCA ca => (BulletToGroundCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        _hitTimes = _intervalFrame = 0;
        _hitSum = ca.hitTimes;
    }

    public override void SetSnapshot(Snapshot snapshot)
    {
        base.SetSnapshot(snapshot);
        if (_snapshot.GetSkillParamSN(ca.hitTimesCustomTag) is > 0 and var times)
            _hitSum = SafeMath.SafeNumberToInt(times);
    }

    public override void UpdatePrivate()
    {
        _durationIndex--;
        if (_durationIndex > 0)
        {
            UpdateSpeed();
            Move();
        }
        else if (_durationIndex == 0 ? Land() : IsTimeToHit())
            Hit();
        base.UpdatePrivate();
    }

    public override void HitTest()
    {
        if (!ca.isHitTargetOnly)
        {
            HitAround(x_SN, ca.damageRadius_SN, null);
            return;
        }
        HitTargetOnly();
        if (_hitTargetList.Count > 0 && !Target!.HitTest(x_SN, y_SN, ca.damageRadius_SN, HalfHeight_SN, Owner!.Side, false, false))
            _hitTargetList.Clear();
    }

    /// <summary>The direction of the hit points away from the landing point.</summary>
    public override void HandleBuff(Unit target)
    {
        if (buffId < 1 || isRecycled)
            return;
        if (MakeBuff(buffId, target) is { } buff)
        {
            buff.snapshot!.direction = target.x_SN < x_SN ? Enum_Unit.Direction.left : Enum_Unit.Direction.right;
            target.AddBuff(buff);
        }
        RecordFoundTarget();
    }

    /// <summary>Lands; false if that ends the bullet.</summary>
    private bool Land()
    {
        (x_SN, y_SN, z_SN) = (_targetXSN, _targetYSN, _targetZSN);
        SetGroundEffect();
        PlaySound(ca.groundSoundId);
        AddZoneBuff();
        if (!ca.isDoBuffOnly)
            return true;
        if (Owner is { } owner)
            HandleBuff(owner);
        Recycle();
        return false;
    }

    private bool IsTimeToHit()
    {
        if (++_intervalFrame < ca.intervalFrame)
            return false;
        _intervalFrame = 0;
        if (ca.isGroundEffectUseHitTimes)
            SetGroundEffect();
        if (ca.isGroundSoundUseHitTimes)
            PlaySound(ca.groundSoundId);
        return true;
    }

    private void Hit()
    {
        HitTest();
        HandleHitTarget();
        if (++_hitTimes >= _hitSum)
            Recycle();
    }

    // Slightly in front of the units at that position.
    private void SetGroundEffect()
    {
        var place = new PointSN(x_SN, y_SN, z_SN).ExchangeToVector3();
        foreach (var row in ca.groundEffectList)
        {
            if (MakeEffect(row.effectId.id) is not { } effect)
                continue;
            effect.SetLocalPosition(place.x, place.y, place.z - InFront);
            effect.Excute();
        }
    }

    private void AddZoneBuff()
    {
        if (ca.envBuffId.id < 1 || Owner is not { } owner || MakeBuff(ca.envBuffId.id, null) is not { } buff)
            return;
        buff.snapshot!.direction = Enum_Unit.Direction.right;
        (owner.teamData ?? _battleControlManager.GetTeamData(owner.GetTeamNO()))?.AddBuff(buff);
    }
}

/// <summary>The record of a bullet that lands on the ground. The landing point is moved by an offset and a random part of a range.</summary>
public class BulletToGroundCA : BulletBaseCA
{
    /// <summary>The minimum duration of the flight in steps.</summary>
    [Property("最小持续时间帧数")] public int durationMin = 1;

    /// <summary>Half the width of the area that it hits.</summary>
    [Property("伤害半径")] public long damageRadius_SN;

    /// <summary>Lands in the centre of the fight, whatever its target.</summary>
    [Property("固定目标位置，基于当前战斗场景中心")] public bool isFixedPosition;

    [Property("X轴偏移起始位置")] public long xOffSetStart_SN;
    [Property("X轴偏移")] public long xOffSet_SN;
    [Property("Y轴偏移起始位置")] public long yOffSetStart_SN;
    [Property("Y轴偏移")] public long yOffSet_SN;
    [Property("Z轴偏移起始位置")] public long zOffSetStart_SN;
    [Property("Z轴偏移")] public long zOffSet_SN;

    [Summary(typeof(BulletFactory), nameof(BulletFactory.EffectNameOf))]
    [References<EffectFactory>("落地特效", "特效")] public List<BuffEffectFVO> groundEffectList = [];

    /// <summary>Plays the effects again for every later hit.</summary>
    [Property("落地特效多次释放|数量和击中次数相同")] public bool isGroundEffectUseHitTimes;

    [Reference<SoundFactory>("落地音效")] public FactoryOrder groundSoundId = new();
    [Property("落地音效多次释放|数量和击中次数相同")] public bool isGroundSoundUseHitTimes;

    /// <summary>The buff that the owner's side gets when the bullet lands.</summary>
    [Reference<BuffFactory>(" 落地产生环境|需要配产生环境Buff")] public FactoryOrder envBuffId = new();

    [Property("击打次数")] public int hitTimes;

    /// <summary>The skill parameter that sets the number of hits.</summary>
    [Property("击打自定义参数")] public string hitTimesCustomTag = "";

    [Property("间隔帧数")] public int intervalFrame;

    /// <summary>Only gives its owner the buff, and hits nothing.</summary>
    [Property("不造成伤害，只对自身执行挂载buff")] public bool isDoBuffOnly;

    /// <summary>Hits only its target, if that is within the radius.</summary>
    [Property("只尝试击中目标")] public bool isHitTargetOnly;
}
