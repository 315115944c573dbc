public partial class Snapshot
{
    public long targetX_SN;
    public long targetY_SN;
    public long targetZ_SN;
    public List<Unit> targetList = [];

    /// <summary>The mask of the sides that may be hit.</summary>
    public int targetMask;

    /// <summary>The index in the list of the next bullet's target.</summary>
    public int createBulletIndex;

    private Held<Unit> _target;

    /// <summary>The target, or null once it has been recycled.</summary>
    public Unit? target
    {
        get => _target.Product;
        set => _target = new(value);
    }

    public void SetTarget(long x_SN, long y_SN, long z_SN, Unit? target, List<Unit>? list, int mask)
    {
        targetX_SN = x_SN;
        targetY_SN = y_SN;
        targetZ_SN = z_SN;
        this.target = target;
        if (list != targetList)
        {
            targetList.Clear();
            if (list is not null)
                targetList.AddRange(list);
        }
        targetMask = mask;
        createBulletIndex = 0;
    }

    /// <summary>Targets a card for one battle frame; a negative number means the current one.</summary>
    public void SetTargetCard(Card? targetCard, int currentFrame)
    {
        _targetCard = targetCard;
        _targetCardSetFrame = currentFrame < 0 ? Snapshots.Moment : currentFrame;
    }

    public void RemoveDeadTarget()
    {
        for (var index = targetList.Count - 1; index >= 0; index--)
            if (!targetList[index].isAlive)
                targetList.RemoveAt(index);
    }

    public int GetCreateBulletIndex()
    {
        if (targetList.Count > 0)
            createBulletIndex %= targetList.Count;
        return createBulletIndex;
    }

    /// <summary>Whether a node contains the snapshot's card.</summary>
    public bool IsSourceCard(LinkNode<CardProperty>? node) =>
        node?.item is { } held && targetCard?.cardProperty is { } source && held.cardUniqueId == source.cardUniqueId;
}
