public partial class BattleControlManager
{
    private const int ChainPointMax = 10;

    private LinkHead<ChainPoint> _chainPointLink = null!;

    /// <summary>The number of rolls since the last success of each buff, including the next one.</summary>
    private Dictionary<int, int> _rollCounts = null!;

    /// <summary>Adds an action to the chain; a full chain drops its oldest one.</summary>
    public void AddChainPoint(SkillActiveCA? skillCA, int skillLv, int actionId, Unit owner)
    {
        if (_chainPointLink.count >= ChainPointMax)
            _chainPointLink.first!.DropAndRecycle();
        var point = new ChainPoint { skillCA = skillCA, skillLv = skillLv, actionId = actionId, owner = owner };
        _chainPointLink.AddLast(point, point.Destroy);
    }

    /// <summary>Runs the oldest actions of the chain.</summary>
    public void BreakChain(int count)
    {
        for (; count > 0 && _chainPointLink.first is { } node; count--)
        {
            // The action may change the chain, or remove its owner.
            var point = node.item!;
            node.Drop();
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
                node.DropAndRecycle();
            node = next;
        }
    }

    public void ClearChain() => _chainPointLink.Clear();

    /// <summary>Pseudo-random distribution: the probability grows with each miss. The nominal one is given in hundredths of a percent.</summary>
    public bool PRDRandom(long percent, int buffId)
    {
        var tries = _rollCounts.GetValueOrDefault(buffId, 1);
        var roll = SafeMath.RandomSN();
        var isHit = roll < SafeMath.prd[Math.Clamp(percent / 100, 0, 100)] * (long)tries;
        _rollCounts[buffId] = isHit ? 1 : tries + 1;
        return isHit;
    }
}
