namespace Simple.BehaviorTree;

/// <summary>Finds the nearest character, or the two nearest.</summary>
public class FindRoleByRange : Question<FindRoleByRangeCA>
{
    protected override bool Test(FindRoleByRangeCA cfg)
    {
        if (Me is not { } me || Find(cfg, me) is not { } first)
            return false;
        SetValue(cfg.character1, first);
        if (GetValue(cfg.maxNumber) <= 1)
            return true;
        if (Find(cfg, me, first) is not { } second)
            return false;
        SetValue(cfg.Character2, second);
        return true;
    }

    private static HomeCharacter? Find(FindRoleByRangeCA cfg, params HomeCharacter[] except) =>
        Characters.GetCloseRole(except[0].curTile, [.. except], cfg.attrTags, cfg.filterTags);
}

/// <summary>How many characters to find, and the tags that they must and must not have.</summary>
public class FindRoleByRangeCA : ConditionalCA
{
    public ValueCharacter character1 = new(enValueRegion.tree);
    public ValueCharacter Character2 = new(enValueRegion.tree);
    public Value<int> maxNumber = new(1, enValueRegion.tree);
    public List<string> attrTags = [];
    public List<string> filterTags = [];
}
