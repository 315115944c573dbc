/// <summary>A kind of bullet.</summary>
public class AdvBulletCA : CABase
{
    public string name = "";
    public string modelUrl = "";
    public double speed;

    /// <summary>Seconds until it ends by itself.</summary>
    public double destoryTime;

    public FactoryOrder audio = new();
    public FactoryOrder hit = new();
}
