public partial class TeamData
{
    private readonly List<Player> _roleList = [];

    public List<Player> roleList => _roleList;

    public void AddRole(Player role)
    {
        role.teamData = this;
        _roleList.Add(role);
        battleData?.AddRole(role.ca);
    }

    /// <summary>Arranges the crew in rows. The spacing within a row depends on its size.</summary>
    public void SortRole()
    {
        _roleList.Sort(RoleSort);
        var setting = GameSetting.Instance;
        var front = _roleList.FindAll(role => role.ca.line is 0 or 1);
        var hasShield = front.Exists(role => role.ca.line == 0);
        PlaceRow(front, role => hasShield && role.ca.line == 1 ? setting.RoleDis0to1 : 0, 0);
        PlaceRow(_roleList.FindAll(role => role.ca.line == 2), null, setting.lineDistance_SN);
        PlaceRow(_roleList.FindAll(role => role.ca.line == 3), null, setting.lineDistance_SN * 2);
    }

    /// <summary>Converts positions relative to the front to positions on the lane.</summary>
    public void SetTeamPosition(long firstRoleXSN)
    {
        foreach (var role in _roleList)
            role.SetCoordinate(firstRoleXSN - role.x_SN, HeightOf(role), role.z_SN + GameSetting.Instance.roleOffsetZ_SN, Enum_Unit.Direction.right);
    }

    public int RoleSort(Unit a, Unit b)
    {
        var byLine = a.ca.line.CompareTo(b.ca.line);
        var bySubLine = byLine != 0 ? byLine : a.ca.subLine.CompareTo(b.ca.subLine);
        return bySubLine != 0 ? bySubLine : a.ca.id.CompareTo(b.ca.id);
    }

    public void RemoveRoleCards(Unit unit)
    {
        if (unit is Player role && _roleList.Contains(role))
            cardSystem.RemoveCardsByOwner(unit);
    }

    public int CountSurvivor()
    {
        var living = 0;
        foreach (var role in _roleList)
            if (role.isAlive)
                living++;
        return living;
    }

    /// <summary>Whether the side has a character with a job, optionally including fallen ones.</summary>
    public bool CheckJob(int jobId, bool isIncludeFall) =>
        _roleList.Exists(role => (role.isAlive || isIncludeFall) && role.ca.classifyTagList.Exists(row => row.tagId.id == jobId));

    public int GetRoleIndex(Unit role) => Math.Max(0, role is Player player ? _roleList.IndexOf(player) : 0);

    public Unit? GetRoleByIndex(int roleIndex) => _roleList.Count == 0 ? null : _roleList[Math.Clamp(roleIndex, 0, _roleList.Count - 1)];

    /// <summary>Revives the given character, or the first fallen one if it is null.</summary>
    public Unit? Revive(Unit? target)
    {
        foreach (var role in _roleList)
        {
            if (role.isAlive || target is not null && target != role)
                continue;
            role.Revive();
            return role;
        }
        return null;
    }

    public void SetTeamOrder(ControllerBase.Order order, long param1_SN, long param2_SN)
    {
        foreach (var role in _roleList)
            role.controller?.SetOrder(order, param1_SN, param2_SN);
    }

    /// <summary>Whether the whole crew has reached its positions for the line-up or the next fight.</summary>
    public bool CheckArriveDest()
    {
        if (Battle.currentState is not (BattleControlManager.State.LineUp or BattleControlManager.State.Move))
            return false;
        foreach (var role in _roleList)
            if (role.controller is { isArriveOrderDest: false })
                return false;
        return true;
    }

    /// <summary>How far the last member has to go, but little more than the first, so that both are in the picture; 0 once all have arrived.</summary>
    public long WayLeft()
    {
        const long Ahead = 8_0000;
        var (nearest, farthest) = (long.MaxValue - Ahead, 0L);
        foreach (var role in _roleList)
        {
            if (!role.isAlive || role.controller is not { } walking)
                continue;
            var way = walking.isArriveOrderDest ? 0 : Math.Abs(walking.currentOrderParam1_SN - role.x_SN);
            (nearest, farthest) = (Math.Min(nearest, way), Math.Max(farthest, way));
        }
        return Math.Min(farthest, nearest + Ahead);
    }

    /// <summary>A random living character. Always draws one random number.</summary>
    public Unit? GetSurvivorRole()
    {
        var place = SafeMath.SafeNumberToInt(CountSurvivor() * SafeMath.RandomSN());
        foreach (var role in _roleList)
            if (role.isAlive && place-- == 0)
                return role;
        return null;
    }

    /// <summary>Gives the side's own unit the average attack of the crew.</summary>
    public void CountAtk()
    {
        if (_sysUnit is null)
            return;
        _sysUnit.property.SetAttributeBase(GetTeamAtkAvg(), "Atk", "Number");
        _sysUnit.property.handleSnapshot();
    }

    public long GetTeamAtk()
    {
        var sum = 0L;
        foreach (var role in _roleList)
            sum += role.property.GetValueSN("Atk");
        return sum;
    }

    public long GetTeamAtkAvg() => SafeMath.Division(GetTeamAtk(), _roleList.Count);

    private static long HeightOf(Unit role) => role.ca.isFly ? role.y_SN : 0;

    private static void PlaceRow(List<Player> row, Func<Player, long>? extra, long start)
    {
        var places = GameSetting.Instance.roleDistanceSNList;
        if (row.Count >= places.Count)
            throw new InvalidOperationException($"A row has room for {places.Count - 1}, not for {row.Count}.");
        for (var index = 0; index < row.Count; index++)
        {
            var role = row[index];
            var place = places[row.Count][index];
            var distance = start + place.disSN;
            role.controller?.SetNormalAttackDis(distance);
            distance += extra?.Invoke(role) ?? 0;
            role.controller?.SetTeamDisSN(distance);
            role.SetCoordinate(distance, HeightOf(role), place.zSN, Enum_Unit.Direction.right);
        }
    }
}
