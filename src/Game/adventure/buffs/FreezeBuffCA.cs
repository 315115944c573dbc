/// <summary>Slows for some seconds.</summary>
public class FreezeBuffCA : AdvBuffCA
{
    public double downEvery;
    public double downMax;
    public double stillTime;
}
