namespace Simple.BehaviorTree;

/// <summary>Asks whether furniture is good for one of some things.</summary>
public class CheckFurnitureTag : Question<CheckFurnitureTagCA>
{
    protected override bool Test(CheckFurnitureTagCA cfg) =>
        GetValue(cfg.furniture)?.skinCA?.tagList.Exists(tag => cfg.attrTags.Contains(tag.id.id)) == true;
}
