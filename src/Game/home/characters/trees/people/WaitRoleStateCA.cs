namespace Simple.BehaviorTree;

/// <summary>What somebody should do, or no longer do.</summary>
public class WaitRoleStateCA : NodeCA
{
    public static readonly string[] enCharacterStatesName =
        ["空       ", "出生     ", "空闲     ", "移动     ", "操作     ", "表达情绪 ", "离去     ", "等待     "];

    public ValueCharacter tar = new(enValueRegion.tree);
    public bool isEqual = true;
    public enCharacterStates enCharacterStates = enCharacterStates.idle;
}
