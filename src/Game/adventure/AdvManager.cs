namespace tarn.home;

/// <summary>Lets the screens reach the arena.</summary>
public class AdvManager : ManagerBase
{
    /// <summary>Puts that many more digs on the map.</summary>
    public void RefreshMapMine(int cnt) => Adv.GameManager.Inst?.mapCreator?.InitMineCount(cnt);
}
