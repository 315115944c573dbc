public partial class BattleControlManager
{
    private const int _chainPointMax = 10;

    private LinkHead<ChainPoint> _chainPointLink = null!;

    /// <summary>For each buff: the number of its next roll since its last success, from 1 on.</summary>
    private Dictionary<int, int> _prdDic = null!;

    /// <summary>Adds an action to the chain; a full chain loses its oldest.</summary>
    public void AddChainPoint(SkillActiveCA? skillCA, int skillLv, int actionId, Unit owner)
    {
        if (_chainPointLink.count >= _chainPointMax)
            _chainPointLink.first!.Remove(true, true);
        var point = new ChainPoint { skillCA = skillCA, skillLv = skillLv, actionId = actionId, owner = owner };
        _chainPointLink.AddLast(point, point.Destroy);
    }

    /// <summary>Sets off the oldest actions of the chain.</summary>
    public void BreakChain(int num)
    {
        for (; num > 0 && _chainPointLink.first is { } node; num--)
        {
            // The action may change the chain, or remove its owner.
            var point = node.item!;
            node.Remove(false, true);
            point.Excute();
            point.Destroy();
        }
    }

    public void RemoveChainByOwner(Unit unit)
    {
        for (var node = _chainPointLink.first; node is not null;)
        {
            var next = node.next;
            if (node.item!.owner == unit)
                node.Remove(true, true);
            node = next;
        }
    }

    public void ClearChain() => _chainPointLink.Clear();

    /// <summary>A roll whose chance grows with each miss, so that luck evens out. The chance is in hundredths of a percent.</summary>
    public bool PRDRandom(long iPercent, int buffId)
    {
        var tries = _prdDic.GetValueOrDefault(buffId, 1);
        var roll = SafeMath.RandomSN();
        var isHit = roll < SafeMath.prd[Math.Clamp(iPercent / 100, 0, 100)] * (long)tries;
        _prdDic[buffId] = isHit ? 1 : tries + 1;
        return isHit;
    }
}
