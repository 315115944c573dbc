/// <summary>A battle that keeps the line safe.</summary>
public class SecurityLevelCA : LevelRandWaveCA;
