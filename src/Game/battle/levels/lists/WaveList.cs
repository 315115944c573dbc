/// <summary>Waves to draw from. Battles read its record alone.</summary>
public class WaveList(WaveListCA ca) : Product(ca)
{
    public new WaveListCA ca = ca;
}
