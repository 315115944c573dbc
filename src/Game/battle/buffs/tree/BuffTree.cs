/// <summary>
/// Gives a tree of buffs. The result of each buff selects what follows it: 0 all branches, a positive number the branch with
/// that number, a negative one nothing.
/// </summary>
public class BuffTree(BuffTreeCA ca) : BuffBase(ca)
{
    private static SnapshotFactory Snapshots => Partner.Factory<SnapshotFactory>();

    public new BuffTreeCA ca => (BuffTreeCA)base.ca;

    public override void InitParams()
    {
        base.InitParams();
        snapshot = Snapshots.NewSnapshot();
        isCloneSnapshot = true;
    }

    /// <summary>Copies the snapshot, through which the buffs of the tree pass each other values.</summary>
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

    // Trees that these attacks cause copy the flag, so that they don't add further attacks.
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
        // A missing owner is treated like a dead one.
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

/// <summary>A buff or a sound in a tree, and its target.</summary>
[ByFactory]
public class BuffTreeNodeFVO : TreeNodeBase
{
    /// <summary>The name of an <see cref="Enum_Buff.Target"/>.</summary>
    public string targetType = "";

    public FactoryOrder buffId = new();
}
