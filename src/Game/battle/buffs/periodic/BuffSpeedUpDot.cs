/// <summary>Ends periodic buffs, and gives out what they still had to give at a faster pace.</summary>
public class BuffSpeedUpDot(BuffSpeedUpDotCA ca) : BuffSustain(ca)
{
    public new BuffSpeedUpDotCA ca = ca;

    private readonly List<CopyBuffParam> taken = [];
    private int frame;

    public override void InitParams()
    {
        base.InitParams();
        frame = 0;
    }

    public override void RecyclePrivate()
    {
        Forget();
        base.RecyclePrivate();
    }

    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        Forget();
        foreach (var buff in target.buffSystem.Walk(isLiveOnly: true))
            if (buff is BuffDot dot && dot.ca.id == ca.buffFO.id)
            {
                var values = Partner.Factory<SnapshotFactory>().NewSnapshot();
                values.Clone(dot.snapshot!, true);
                taken.Add(new CopyBuffParam(dot.GetTimeLeft(), dot.ca, values));
                dot.Dispel(dot.Level, true);
            }
        return 1;
    }

    public override void Update()
    {
        base.Update();
        if (++frame < ca.intarval)
            return;
        frame = 0;
        var isDone = true;
        foreach (var dot in taken)
        {
            if (--dot.dotTimeLeft < 0)
                break;
            isDone = false;
            HandleBuff(dot.dotCA.dotEffectList, dot.dotSnapshot, false);
        }
        if (isDone)
            Dispel(levelMax, false);
    }

    private void Forget()
    {
        foreach (var dot in taken)
            dot.dotSnapshot.Recycle();
        taken.Clear();
    }
}
