namespace tarn.home;

/// <summary>Gives screens access to the arena, and closes it as soon as another scene starts to load.</summary>
public class AdvManager : ManagerBase
{
    /// <summary>Adds mines to the map until they offer the given number of digs.</summary>
    public void RefreshMapMine(int count) => Adv.GameManager.Inst?.mapCreator?.InitMineCount(count);

    // The arena's objects are updated until the next scene has loaded, though foes, panels and sounds have been cleared already.
    public override void Clear()
    {
        base.Clear();
        EndlessManager.Inst?.End();
    }
}
