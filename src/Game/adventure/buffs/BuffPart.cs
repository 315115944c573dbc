namespace Adv;

/// <summary>The buffs of a fighter. Expired buffs stay in the list and restart when their type is added again.</summary>
public class BuffPart(Character character) : PartBase
{
    public List<AdvBuffBase> buffList = [];
    public Character master = character;

    public void Add(enBuffType type)
    {
        // The hit that brings the buff may have killed the foe, whose body returns to the pool as it is.
        if (master is Enemy { isDeath: true })
            return;
        if (buffList.Find(buff => buff.type == type) is { } held)
        {
            held.Start();
            return;
        }
        if (RecordOf(type) is not { } id)
            return;
        var added = (AdvBuffBase)Partner.Factory<AdvBuffFactory>().Produce(id)!;
        added.type = type;
        added.Awake(master);
        buffList.Add(added);
    }

    public void Update()
    {
        for (var index = 0; index < buffList.Count; index++)
            buffList[index].Update();
    }

    public bool Check(enBuffType type) => buffList.Exists(buff => buff.type == type);

    public bool Check() => buffList.Exists(buff => buff.type != enBuffType.none);

    public void Cast(enBuffType type)
    {
        foreach (var buff in buffList.FindAll(buff => buff.type == type))
            buff.Cast();
    }

    public void Clear()
    {
        foreach (var buff in buffList)
            buff.Cancel();
    }

    /// <summary>Also destroys the effects, since the buffs don't return to their pool.</summary>
    public override void Recycle()
    {
        foreach (var buff in buffList)
            buff.go_fx?.Destroy();
        buffList.Clear();
    }

    // Both types of lightning share a record.
    private static int? RecordOf(enBuffType type) => type switch
    {
        enBuffType.fire => 71700001,
        enBuffType.freeze => 71700004,
        enBuffType.ele or enBuffType.ele_fire => 71700000,
        enBuffType.charge => 71700003,
        _ => null,
    };
}
