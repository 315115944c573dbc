namespace Adv;

/// <summary>Leaves a bomb behind from time to time.</summary>
public class TimeBombSkill : AdvSkillBase
{
    private const float Fuse = 3;

    private SkillTimer _timer;

    public float time = 5;
    public float damage = 50;
    public float distance = 5;

    public override int skillid => 10;

    public override void Init(AdvPlayer player, AdvSkillCardCA data)
    {
        base.Init(player, data);
        (time, damage, distance) = ((float)data.value1, (float)data.value2, (float)data.value3);
        Cast();
    }

    public override void Cast()
    {
        base.Cast();
        var effect = MakeEffect(resId);
        var place = effect.go_fx!;
        (place.Position, place.Rotation) = (master.Owner.Position, master.Owner.Rotation);
        var bomb = place.GetOrAdd<TimeBoomer>();
        bomb.effect = effect;
        bomb.damage = damage;
        bomb.distance = distance;
        bomb.timer = Fuse;
        bomb.Arm();
    }

    public override void Upgrade()
    {
        base.Upgrade();
        time -= (int)ca.level1;
    }

    public override void Update()
    {
        if (_timer.Passes(time))
            Cast();
    }
}
