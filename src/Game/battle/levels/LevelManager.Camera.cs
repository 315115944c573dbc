public partial class LevelManager
{
    private const float FightSlack = 0.5f, FightSmoothTime = 1.2f, FightMaxSpeed = 4;

    private bool _isCameraStartBattle;
    private Vector3 _cameraSpeed;

    /// <summary>Shows the lane from the side, then moves the camera to the crew; only once per battle.</summary>
    public void CameraStartBattle()
    {
        if (_isCameraStartBattle)
            return;
        _isCameraStartBattle = true;
        if (Partner.ManagerOrNone<CameraManager>() is not { } camera)
            return;
        var home = camera.mainCameraOriginPosition;
        var turn = camera.mainCameraOriginRotation;
        camera.SetPosition(-22.08f, 7.62f, -21.25f, false, 0);
        camera.SetPosition(SafeMath.SafeNumberToFloat(currentLevel!.GetFightAreaCenter(0)), home.y, home.z, true, 2.6f);
        camera.SetRotation(18.98f, 24.85f, 2.32f, false, 0, null, false);
        camera.isSystemRotating = true;
        camera.SetRotation(turn.x, turn.y, turn.z, true, 2, Units.SetUnitViewRotation, true);
        OEF.Instance.AddUnscalable(this, FollowFight);
    }

    /// <summary>Moves the camera close to the winning crew.</summary>
    public void CameraBattleWin()
    {
        if (Partner.ManagerOrNone<CameraManager>() is not { } camera)
            return;
        camera.SetPosition(SafeMath.SafeNumberToFloat(MiddleOfCrew()) + 6.9f, 4.3f, -20.52f, true, 2.6f);
        camera.isSystemRotating = true;
        camera.SetRotation(10, -23, 0, true, 2.6f, Units.SetUnitViewRotation, false);
    }

    // Foes may leap behind the crew, which would otherwise be fought at the edge of the picture. A card that is being aimed needs firm ground.
    private void FollowFight()
    {
        if (Battle.currentState != BattleControlManager.State.Fight || Battle.isBulletTime || Partner.ManagerOrNone<CameraManager>() is not { HasFocus: false } camera)
        {
            _cameraSpeed = default;
            return;
        }
        var (place, middle) = (camera.GetPosition(), SafeMath.SafeNumberToFloat(MiddleOfFight()));
        var goal = place with { x = Math.Clamp(place.x, middle - FightSlack, middle + FightSlack) };
        place = Damping.Step(place, goal, ref _cameraSpeed, FightSmoothTime, FightMaxSpeed, Clock.Delta);
        camera.SetPosition(place.x, place.y, place.z, false, 0);
    }

    private long MiddleOfFight()
    {
        var (first, last) = (long.MaxValue, long.MinValue);
        foreach (var side in (ReadOnlySpan<Enum_Unit.SelfMask>)[Enum_Unit.SelfMask.Team1, Enum_Unit.SelfMask.Team2])
            foreach (var unit in Units.GetUnitList((int)side))
                if (unit.isAlive)
                    (first, last) = (Math.Min(first, unit.x_SN), Math.Max(last, unit.x_SN));
        return first > last ? GetFightAreaCenterX_SN() : (first + last) / 2;
    }

    private long MiddleOfCrew()
    {
        var living = Battle.GetTeamData(1)!.roleList.FindAll(role => role.isAlive);
        return living.Count == 0
            ? currentLevel!.GetFightAreaCenter(Math.Max(0, _currentEnemyWave - 2))
            : (living.Min(role => role.x_SN) + living.Max(role => role.x_SN)) / 2;
    }
}
