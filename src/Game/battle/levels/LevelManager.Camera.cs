public partial class LevelManager
{
    private bool _isCameraStartBattle;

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

    private long MiddleOfCrew()
    {
        var living = Battle.GetTeamData(1)!.roleList.FindAll(role => role.isAlive);
        return living.Count == 0
            ? currentLevel!.GetFightAreaCenter(Math.Max(0, _currentEnemyWave - 2))
            : (living.Min(role => role.x_SN) + living.Max(role => role.x_SN)) / 2;
    }
}
