/// <summary>
/// Gives out a tree of buffs. Each node's answer says how it goes on: 0 with all branches, a number with that one, less than
/// nothing not at all.
/// </summary>
public class BuffTree(BuffTreeCA ca) : BuffBase(ca)
{
    private readonly SnapshotFactory _snapshotFactory = Partner.Factory<SnapshotFactory>();

    public new BuffTreeCA ca => (BuffTreeCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        snapshot = _snapshotFactory.NewSnapshot();
        isCloneSnapshot = true;
    }

    /// <summary>Copies the numbers, so that the buffs of the tree can leave each other something there.</summary>
    public override void SetSnapshot(Snapshot? snapshot)
    {
        if (snapshot is not null)
            this.snapshot!.Clone(snapshot, action == snapshot.action);
    }

    public override int OnStart(IBuffSystem target)
    {
        PlaySound(ca.sound.id);
        snapshot!.SetAttributeBase(0, "ExtraAttackActive", "Number");
        DoTree(ca.treeRoot, target);
        if (!snapshot.isAdditionalAttack && snapshot.GetValueSN("ExtraAttackActive", false) > 0)
            AddExtraAttacks(snapshot.additionalBuffIDs, target);
        OnEnd();
        return 0;
    }

    // Trees that these bring about copy the mark, and so have none of their own.
    private void AddExtraAttacks(List<BuffWithSkillVO> attacks, IBuffSystem target)
    {
        snapshot!.isAdditionalAttack = true;
        var count = attacks.Count;
        for (var index = 0; index < count; index++)
        {
            var (buffId, skillId, skillLv) = attacks[index];
            if (_buffFactory.FindCA(buffId) is not BuffTreeCA tree)
                continue;
            if (skillId >= 0)
                snapshot.SetSkillRateSN(skillId > 0 ? Partner.Factory<SkillFactory>().GetCA(skillId, false) as SkillBaseCA : null, skillLv);
            DoTree(tree.treeRoot, target);
        }
    }

    private void DoTree(BuffTreeNodeFVO? node, IBuffSystem target)
    {
        if (node is null)
            return;
        var branch = Act(node, target);
        if (branch == 0)
            foreach (var child in node.childList)
                DoTree((BuffTreeNodeFVO)child, target);
        else if (branch > 0 && branch <= node.childList.Count)
            DoTree((BuffTreeNodeFVO)node.childList[branch - 1], target);
    }

    private int Act(BuffTreeNodeFVO node, IBuffSystem target)
    {
        if (node.buffId.id > 0 && node.buffId.factoryName == nameof(SoundFactory))
        {
            PlaySound(node.buffId.id);
            return 0;
        }
        if (node.targetType != "Owner")
            return AddNext(node.buffId.id, target);
        // Who isn't there is like who is dead.
        return owner is null ? -1 : AddNext(node.buffId.id, owner);
    }
}

/// <summary>The record of a tree of buffs.</summary>
public class BuffTreeCA : BuffBaseCA
{
    [ByFactory] public BuffTreeNodeFVO? treeRoot;

    public override void GetBattleResPath(PreloadHandler handler)
    {
        base.GetBattleResPath(handler);
        Add(handler, treeRoot);
    }

    private static void Add(PreloadHandler handler, BuffTreeNodeFVO? node)
    {
        if (node is null)
            return;
        handler.AddId(node.buffId);
        foreach (var child in node.childList)
            Add(handler, (BuffTreeNodeFVO)child);
    }
}

/// <summary>A buff in a tree, or a sound, and who gets it.</summary>
[ByFactory]
public class BuffTreeNodeFVO : TreeNodeBase
{
    /// <summary>The name of an <see cref="Enum_Buff.Target"/>.</summary>
    public string targetType = "";

    public FactoryOrder buffId = new();
}
