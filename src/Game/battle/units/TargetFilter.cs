/// <summary>Finds the target candidates of an action or a shot, by the name of an <see cref="Enum_Unit.TargetType"/>.</summary>
internal static class TargetFilter
{
    /// <summary>Half the height of the area for searches around a unit.</summary>
    public const long AroundHalfHeightSN = 100000;

    private static readonly List<Unit> Only = [];

    /// <summary>The mask of the sides that a type refers to, or null for other types.</summary>
    public static int? CountMask(string targetType, Unit owner) => targetType switch
    {
        "Self" or "Ally" or "AllyExceptSelf" => owner.selfMask,
        "Enemy" or "EnemyExceptSelf" => owner.hitMask,
        "Every" or "ExceptSelf" => (int)Enum_Unit.HitMask.Every,
        "OnlyTeam1" => (int)Enum_Unit.HitMask.OnlyTeam1,
        "OnlyTeam2" => (int)Enum_Unit.HitMask.OnlyTeam2,
        "OnlyTeam3" => (int)Enum_Unit.HitMask.OnlyTeam3,
        _ => null,
    };

    /// <summary>Whether a unit matches the type, as a side and one of its units see it.</summary>
    /// <param name="aimed">The enemy that "EnemyExceptSelf" leaves out.</param>
    public static bool Includes(string targetType, Unit unit, Enum_Unit.Side? side, Unit? self, Unit? aimed) => targetType switch
    {
        "Ally" => unit.Side == side,
        "AllyExceptSelf" => unit.Side == side && unit != self,
        "Self" => unit == self,
        "Enemy" => unit.Side != side,
        "EnemyExceptSelf" => unit.Side != side && unit != aimed,
        "Every" => true,
        "OnlyTeam1" => unit.Side == Enum_Unit.Side.Team1,
        "OnlyTeam2" => unit.Side == Enum_Unit.Side.Team2,
        "OnlyTeam3" => unit.Side == Enum_Unit.Side.Team3,
        "ExceptSelf" => unit != self,
        _ => false,
    };

    /// <summary>All units in the rectangle that match the type. The next call reuses the returned list.</summary>
    public static List<Unit> FindCandidates(
        HitTestManager hits, string targetType, int mask, long x_SN, long y_SN, long halfWidth_SN, long halfHeight_SN, Unit owner, Unit? target,
        bool isFindTarget = false, bool isForceSearch = false)
    {
        if (targetType == "Self")
        {
            Only.Clear();
            Only.Add(owner);
            return Only;
        }
        var found = hits.HitTestRectReturnAll(x_SN, y_SN, halfWidth_SN, halfHeight_SN, mask, owner.Side, null, isFindTarget, isForceSearch);
        if (targetType is "AllyExceptSelf" or "ExceptSelf")
            found.Remove(owner);
        else if (targetType == "EnemyExceptSelf" && target is not null)
            found.Remove(target);
        return found;
    }
}
