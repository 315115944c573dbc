namespace Simple.BehaviorTree;

/// <summary>Asks whether a character is the receptionist.</summary>
public class CheckRoleReceptionist : Deed<CheckRoleReceptionistCA>
{
    protected override enNodeState Do(CheckRoleReceptionistCA cfg) => Tell(GetValue(cfg.role) is { isReceptionist: true });
}

/// <summary>The character to ask about.</summary>
public class CheckRoleReceptionistCA : NodeCA
{
    public ValueCharacter role = new(enValueRegion.tree);
}

/// <summary>Asks whether a character has one of several traits.</summary>
public class CheckRoleTag : Deed<CheckRoleTagCA>
{
    protected override enNodeState Do(CheckRoleTagCA cfg) =>
        Tell(GetValue(cfg.role)?.ca.characteristicList.Exists(trait => cfg.attrTags.Contains(trait.id.id)) == true);
}

/// <summary>The character, and the traits to look for.</summary>
public class CheckRoleTagCA : NodeCA
{
    public ValueCharacter role = new(enValueRegion.tree);
    public List<int> attrTags = [];
}

/// <summary>Compares a character's tag with a number.</summary>
public class CheckTag : Deed<CheckTagCA>
{
    protected override enNodeState Do(CheckTagCA cfg)
    {
        if (GetValue(cfg.target) is not { tagPart: { } tags })
            return enNodeState.failure;
        cfg.showValue = tags.Find(GetValue(cfg.tagName) ?? "");
        return Tell(Compare(cfg.showValue, cfg.comp, GetValue(cfg.tagValue)));
    }
}

/// <summary>A character's tag, and a number to compare it with.</summary>
public class CheckTagCA : NodeCA
{
    public ValueCharacter target = new(enValueRegion.tree);
    public Value<string> tagName = new("", enValueRegion.constant);
    public enCompare comp;
    public Value<int> tagValue = new(0, enValueRegion.constant);

    /// <summary>Shown by the editor: the number read last, whichever character it belongs to.</summary>
    public int showValue;
}

/// <summary>Finds something to use on the owner's own cell.</summary>
public class CheckTileFurnitureInteract : Deed<CheckTileFurnitureInteractCA>
{
    protected override enNodeState Do(CheckTileFurnitureInteractCA cfg)
    {
        if (Me is not { curTile: { } here } me)
            return enNodeState.failure;
        foreach (var furniture in here.homeFurniture)
            if (furniture.CanAddUser(me) && Array.Find(furniture.GetOpTileVoAry(), place => furniture.IsOpen(place) && Places.IsFree(place, me)) is { } place)
            {
                SetValue(cfg.tile, place);
                SetValue(cfg.furniture, furniture);
                return enNodeState.success;
            }
        return enNodeState.failure;
    }
}

/// <summary>Where to store the furniture and the place to use it from.</summary>
public class CheckTileFurnitureInteractCA : NodeCA
{
    public ValueTile tile = new(enValueRegion.tree);
    public ValueFurniture furniture = new(enValueRegion.tree);
}

/// <summary>Asks whether two values are the same character.</summary>
public class CompareRole : Comparison<CompareRoleCfg>
{
    protected override enNodeState OnExecute(enExecute executeType) =>
        CfgEx.alwaysSuccess || IsThere(CfgEx.v1) && IsThere(CfgEx.v2) ? base.OnExecute(executeType) : enNodeState.failure;

    protected override bool Test(CompareRoleCfg cfg) => Compare(GetValue(cfg.v1) == GetValue(cfg.v2), cfg.comp);

    private bool IsThere(ValueCharacter value) => value.IsAlwaysNull || GetValue(value) is not null;
}

/// <summary>The two characters to compare.</summary>
public class CompareRoleCfg : ComparisonCA
{
    public ValueCharacter v1 = new(enValueCharacter.none);
    public ValueCharacter v2 = new(enValueRegion.tree);
    public enBoolCompare comp;
}

/// <summary>Asks whether a character has a flag.</summary>
public class IsRoleFlagExist : Comparison<IsRoleFlagExistCA>
{
    protected override enNodeState OnExecute(enExecute executeType) =>
        GetValue(CfgEx.r) is null ? Tell(CfgEx.alwaysSuccess) : base.OnExecute(executeType);

    protected override bool Test(IsRoleFlagExistCA cfg) => GetValue(cfg.r)!.GetFlag(cfg.flag) != 0;
}

/// <summary>The character, and the flag to look for.</summary>
public class IsRoleFlagExistCA : ComparisonCA
{
    public ValueCharacter r = new(enValueRegion.constant);
    public string flag = "";
}

/// <summary>Measures the distance between two characters in cells.</summary>
public class RoleDistance : Deed<RoleDistanceCA>
{
    protected override enNodeState Do(RoleDistanceCA cfg)
    {
        var one = GetValue(cfg.v1);
        var other = GetValue(cfg.v2);
        SetValue(cfg.ret, one is null || other is null ? 0 : Vector2.Distance(one.GetPos(), other.GetPos()));
        return Tell(one is not null && other is not null);
    }
}

/// <summary>The two characters, and where to store their distance.</summary>
public class RoleDistanceCA : NodeCA
{
    public ValueCharacter v1 = new(enValueRegion.constant);
    public ValueCharacter v2 = new(enValueRegion.constant);
    public Value<float> ret = new(0, enValueRegion.tree);
}

/// <summary>How to change a tag.</summary>
public enum enTagOpt
{
    add,
    delete,
    change,
    minus,
}
