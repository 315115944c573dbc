namespace Adv;

/// <summary>Lays out the adventure's map.</summary>
public class MapCreator : Component
{
    /// <summary>Deals so many mines over the map.</summary>
    public void InitMineCount(int mine) { }
}
