/// <summary>A battle that keeps the line safe.</summary>
public class SecurityLevel(SecurityLevelCA ca) : LevelRandWave(ca)
{
    public new SecurityLevelCA ca = ca;
}
