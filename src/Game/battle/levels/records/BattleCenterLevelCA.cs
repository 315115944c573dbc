/// <summary>A battle of the battle centre.</summary>
public class BattleCenterLevelCA : LevelCA;
