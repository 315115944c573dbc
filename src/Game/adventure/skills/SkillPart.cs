namespace Adv;

/// <summary>The skills of the player, in the order in which they were learned.</summary>
public class SkillPart(AdvPlayer player) : PartBase
{
    public AdvSkillCardFactory advSkillCardFactory = Partner.Factory<AdvSkillCardFactory>();
    public AdvPlayer master = player;
    public List<AdvSkillBase> skills = [];

    /// <summary>Used-up skills: they stay in the list above, but the run's data has to forget them.</summary>
    public List<AdvSkillBase> removeSkill = [];

    public void Init() { }

    /// <summary>Learns a card, or upgrades its skill if the player still has it.</summary>
    public void AddSkill(int id)
    {
        var card = advSkillCardFactory.GetCA<AdvSkillCardCA>(id)!;
        if (FindSkill(id) is { } known)
            known.Upgrade();
        else
            Learn(card);
        // Only balls that are recreated get changed modifiers and levels.
        foreach (var skill in GetSkillAryByType(enSkillType.meetle))
            skill.Cast();
    }

    public bool CheckSkillByID(int id) => skills.Exists(skill => skill.skillid == id);

    public bool CheckSkillUseableByID(int id) => skills.Exists(skill => skill.skillid == id && skill.useAble);

    public AdvSkillBase? CastSkillByID(int id)
    {
        AdvSkillBase? last = null;
        for (var index = 0; index < skills.Count; index++)
            if (skills[index].skillid == id && !skills[index].IsSpent)
                (last = skills[index]).Cast();
        return last;
    }

    public void CastSkillByID(int id, Enemy target)
    {
        for (var index = 0; index < skills.Count; index++)
            if (skills[index].skillid == id)
                skills[index].Cast(target);
    }

    public bool CheckSkill(Type type) => skills.Exists(skill => skill.GetType() == type);

    public AdvSkillBase[] GetSkillAryByType(enSkillType type) => [.. skills.Where(skill => skill.GetSkillType() == type)];

    public bool CheckSkillLevelMax(int id) => FindSkill(id) is { } skill && skill.lv >= skill.ca.levelMax;

    public int CheckSkillLevel(int id) => FindSkill(id)?.lv ?? 0;

    public string GetAllSkill() => string.Concat(skills.Select(skill => $"{skill.ca.name}:{skill.lv}|"));

    public void RemoveSkill(AdvSkillBase skill) => removeSkill.Add(skill);

    public void Update()
    {
        for (var index = 0; index < skills.Count; index++)
            skills[index].Update();
    }

    private void Learn(AdvSkillCardCA card)
    {
        var type = typeof(SkillPart).Assembly.GetType("Adv." + card.codeName) ?? throw new InvalidDataException($"{card.idCN} names no skill.");
        if (!type.IsSubclassOf(typeof(AdvSkillBase)))
        {
            Log.Warning($"{card.idCN} names {card.codeName}, which is no skill.");
            return;
        }
        var skill = (AdvSkillBase)Activator.CreateInstance(type)!;
        skill.Init(master, card);
        skills.Add(skill);
    }

    private AdvSkillBase? FindSkill(int card) => skills.Find(skill => skill.ca.id == card && !skill.IsSpent);
}
