/// <summary>Gives a buff to all around its holder, again and again.</summary>
public class BuffHalo(BuffHaloCA ca) : BuffSustain(ca)
{
    private readonly List<Unit> _targetList = [];

    public new BuffHaloCA ca = ca;

    private int _intervalFrame;

    public override void InitParams()
    {
        base.InitParams();
        _intervalFrame = 0;
    }

    public override void Update()
    {
        base.Update();
        if (++_intervalFrame <= ca.intervalFrame)
            return;
        _intervalFrame = 0;
        if (target is not Unit unit || owner is null || ca.buffId.id < 1)
            return;
        ca.Search.FindAround(_targetList, unit, ca.radius_SN, owner);
        foreach (var found in _targetList)
        {
            var next = _buffFactory.Produce(ca.buffId.id, unit, snapshot, action, found, positionSN, isSkill, from, fromUnitSID);
            if (next is BuffDamage damage)
                damage.isDotUpdate = true;
            Give(next, found);
        }
    }
}
