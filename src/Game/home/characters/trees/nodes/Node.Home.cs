namespace Simple.BehaviorTree;

public abstract partial class Node
{
    protected static HomeManager Home => Partner.Manager<HomeManager>();
    protected static HomeCharacterManager Characters => Partner.Manager<HomeCharacterManager>();

    protected HomeCharacter? Me => GetOwner<HomeCharacter>();

    protected static bool Compare(int a, enCompare comparison, int b) => comparison switch
    {
        enCompare.equal => a == b,
        enCompare.greater => a > b,
        enCompare.greaterAndEqual => a >= b,
        enCompare.less => a < b,
        enCompare.lessAndEqual => a <= b,
        enCompare.unEqual => a != b,
        _ => Unknown(comparison),
    };

    protected static bool Compare(bool isSame, enBoolCompare comparison) => comparison switch
    {
        enBoolCompare.equal => isSame,
        enBoolCompare.unEqual => !isSame,
        _ => Unknown(comparison),
    };

    protected static bool Compare<T>(T value, T left, T right, enCompRange range) where T : System.Numerics.IComparisonOperators<T, T, bool> => range switch
    {
        enCompRange.contain => value >= left && value <= right,
        enCompRange.unContain => value < left || value > right,
        _ => Unknown(range),
    };

    /// <summary>A tag's count after a change; tags are deleted elsewhere.</summary>
    protected static int Count(int now, enTagOpt change, int wanted) => change switch
    {
        enTagOpt.add => now + 1,
        enTagOpt.change => wanted,
        enTagOpt.minus => Math.Max(now - 1, 0),
        _ => now,
    };

    protected static bool Unknown(Enum choice)
    {
        Engine.Log.Error($"未知的类型:{choice}");
        return false;
    }

    protected static enNodeState Tell(bool isDone) => isDone ? enNodeState.success : enNodeState.failure;

    /// <summary>Continues a walk, or starts one; fails at once if there is no path.</summary>
    protected static enNodeState Walk(HomeCharacter character, TileVO to)
    {
        var movePart = character.movePart!;
        if (movePart.IsMoving)
            movePart.MovePos();
        else
            movePart.MovePos(to);
        if (!movePart.IsError)
            return enNodeState.running;
        character.Halt();
        return enNodeState.failure;
    }
}
