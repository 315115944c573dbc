namespace tarn.home;

/// <summary>Lets the screens reach the arena, and ends it as soon as another scene is on its way.</summary>
public class AdvManager : ManagerBase
{
    /// <summary>Puts that many more digs on the map.</summary>
    public void RefreshMapMine(int cnt) => Adv.GameManager.Inst?.mapCreator?.InitMineCount(cnt);

    // What stands in the arena moves on until the other scene is there, while foes, panels and sounds have gone.
    public override void Clear()
    {
        base.Clear();
        EndlessManager.Inst?.End();
    }
}
