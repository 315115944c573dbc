/// <summary>A battle between two players.</summary>
public class ArenaLevelCA : LevelCA;
