/// <summary>A battle of the battle centre.</summary>
public class BattleCenterLevel(BattleCenterLevelCA ca) : Level(ca)
{
    public new BattleCenterLevelCA ca = ca;
}
