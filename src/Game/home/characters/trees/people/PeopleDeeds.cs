namespace Simple.BehaviorTree;

/// <summary>Stores a character under another name.</summary>
public class SetCharacterValue : Deed<SetCharacterValueCA>
{
    protected override enNodeState Do(SetCharacterValueCA cfg)
    {
        SetValue(cfg.roleB, GetValue(cfg.roleA));
        return enNodeState.success;
    }
}

/// <summary>The value to read a character from, and the one to store it in.</summary>
public class SetCharacterValueCA : NodeCA
{
    public ValueCharacter roleA = new(enValueRegion.tree);
    public ValueCharacter roleB = new(enValueRegion.tree);
}

/// <summary>Stores a character; when watched, interrupts as soon as it finds another one. No behaviour can name this kind yet.</summary>
public class SetRole : Question<SetRoleCfg>
{
    protected override bool Test(SetRoleCfg cfg)
    {
        if (IsKept(cfg))
            return true;
        var found = GetValue(cfg.find);
        SetValue(cfg.targetVal, found);
        return found is not null;
    }

    protected override bool OnCustomInterupt()
    {
        if (IsKept(CfgEx) || GetValue(CfgEx.find) is var found && found == GetValue(CfgEx.targetVal))
            return false;
        SetValue(CfgEx.targetVal, found);
        return true;
    }

    private bool IsKept(SetRoleCfg cfg) => GetValue(cfg.notRefindIfExist) && GetValue(cfg.targetVal) is not null;
}

/// <summary>The character to store, and whether to keep one that is stored already.</summary>
public class SetRoleCfg : ConditionalCA
{
    public ValueCharacter find = new(enValueCharacter.none);
    public ValueCharacter targetVal = new(enValueRegion.tree);
    public Value<bool> notRefindIfExist = new(false, enValueRegion.constant);
}

/// <summary>Sets the character with which the owner interacts.</summary>
public class SetTarget : Deed<SetTargetCA>
{
    protected override enNodeState Do(SetTargetCA cfg)
    {
        if (Me is not { } me || GetValue(cfg.target) is not { } target)
            return enNodeState.failure;
        me.targetCharacter = target;
        return enNodeState.success;
    }
}

/// <summary>The character to interact with.</summary>
public class SetTargetCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.constant);
}

/// <summary>Stores whether a character is of the crew. No behaviour can name this kind yet.</summary>
public class SetTrainman : Deed<SetTrainmanCA>
{
    protected override enNodeState Do(SetTrainmanCA cfg)
    {
        if (Me is null)
            return enNodeState.failure;
        SetValue(cfg.isTrainman, GetValue(cfg.tar) is { pro: enHomeProType.trainman });
        return enNodeState.success;
    }
}

/// <summary>The character to ask about, and where to store the answer.</summary>
public class SetTrainmanCA : NodeCA
{
    public ValueCharacter tar = new(enValueRegion.tree);
    public Value<bool> isTrainman = new(false, enValueRegion.tree);
}

/// <summary>Waits until a character does something, or stops doing it.</summary>
public class WaitRoleState : Deed<WaitRoleStateCA>
{
    protected override enNodeState Do(WaitRoleStateCA cfg)
    {
        if (Me is null || GetValue(cfg.tar) is not { } watched)
            return enNodeState.failure;
        return watched.IsIn(cfg.enCharacterStates) == cfg.isEqual ? enNodeState.success : enNodeState.running;
    }
}

/// <summary>The character to watch, and what it should do or no longer do.</summary>
public class WaitRoleStateCA : NodeCA
{
    public static readonly string[] enCharacterStatesName =
        ["空       ", "出生     ", "空闲     ", "移动     ", "操作     ", "表达情绪 ", "离去     ", "等待     "];

    public ValueCharacter tar = new(enValueRegion.tree);
    public bool isEqual = true;
    public enCharacterStates enCharacterStates = enCharacterStates.idle;
}
