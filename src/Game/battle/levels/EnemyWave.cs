/// <summary>A wave of foes. Battles read its record alone.</summary>
public class EnemyWave(EnemyWaveCA ca) : Product(ca)
{
    public new EnemyWaveCA ca = ca;
}
