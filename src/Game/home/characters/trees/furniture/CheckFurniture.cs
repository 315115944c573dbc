namespace Simple.BehaviorTree;

/// <summary>Asks whether somebody uses a piece of furniture.</summary>
public class CheckFurniture : Question<CheckFurnitureCA>
{
    protected override bool Test(CheckFurnitureCA cfg) =>
        GetValue(cfg.furniture) is { } furniture && (GetValue(cfg.isReception) ? furniture.trainman : furniture.user).Count > 0;
}
