/// <summary>A battle in which the crew holds one place.</summary>
public class LevelDefenceCA : LevelCA;
