namespace tarn.home;

/// <summary>Lets the screens reach the arena, and ends it as soon as another scene is on its way.</summary>
public class AdvManager : ManagerBase
{
    /// <summary>Adds mines with so many digs to the map.</summary>
    public void RefreshMapMine(int cnt) => Adv.GameManager.Inst?.mapCreator?.InitMineCount(cnt);

    // The arena's objects keep running until the other scene is there, though foes, panels and sounds are gone already.
    public override void Clear()
    {
        base.Clear();
        EndlessManager.Inst?.End();
    }
}
