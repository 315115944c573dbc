/// <summary>A weapon of the player in the arena.</summary>
public class AdvWeaponCA : CABase
{
    public double speed = 20;
    public int bulletMax = 6;
    public FactoryOrder bullet = new();
    public string modelUrl = "";
    public string animeUrl = "";

    /// <summary>The player fires at foes that are nearer.</summary>
    public double atkRange;
}
