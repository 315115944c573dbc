/// <summary>An effect of the arena.</summary>
public class AdvEffectCA : CABase
{
    /// <summary>Steps that it lasts; -1 until somebody takes it away.</summary>
    public double stillTime;

    public string modelUrl = "";

    /// <summary>What follows when it ends: a bomb's blast.</summary>
    public FactoryOrder resPath = new();
}
