/// <summary>Gives its owner a buff with a delay after each time that a certain buff is given; at most one per frame.</summary>
public class BuffSelfTriggerResetSustain(BuffSelfTriggerResetSustainCA ca) : BuffSustain(ca)
{
    // The frames, counted from the start of this buff, in which the other buff is due.
    private readonly Queue<int> _due = [];
    private int _frame;

    public new BuffSelfTriggerResetSustainCA ca => (BuffSelfTriggerResetSustainCA)base.ca;

    protected override Enum_Event? TriggerEvent => Enum_Event.ResetSustain;

    public override void InitParams()
    {
        base.InitParams();
        _due.Clear();
        _frame = 0;
    }

    public override void AddListener() => eventManager.AddListener<int>(Enum_Event.ResetSustain, TriggerTimeById);

    public override void Update()
    {
        base.Update();
        _frame++;
        if (!_due.TryPeek(out var next) || _frame < next)
            return;
        _due.Dequeue();
        if (owner is not null)
            Give(ProduceNext(ca.backtrackBuff.id, target), owner);
    }

    private void TriggerTimeById(int buffId)
    {
        if (buffId == ca.targetBuff.id)
            _due.Enqueue(_frame + ca.frame);
    }
}

/// <summary>The record of a buff that follows another one with a delay.</summary>
public class BuffSelfTriggerResetSustainCA : BuffSustainCA
{
    [Reference<BuffFactory>("目标buff")] public FactoryOrder targetBuff = new();
    [Property("帧数")] public int frame;
    [Reference<BuffFactory>("回档buff")] public FactoryOrder backtrackBuff = new();
}
