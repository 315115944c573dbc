/// <summary>A battle of the proving ground.</summary>
public class TestLevelCA : LevelCA;
