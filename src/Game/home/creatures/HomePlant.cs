/// <summary>An animated plant.</summary>
public class HomePlant(HomePlantCA ca) : HomeCreature(ca)
{
    public new HomePlantCA ca => (HomePlantCA)base.ca;

    public override void LoadRes()
    {
        var wasLoaded = isLoaded;
        base.LoadRes();
        if (!wasLoaded)
            _animation?.Skeleton?.Play(ca.animationName, true);
    }
}

/// <summary>An animated plant.</summary>
public class HomePlantCA : HomeCreatureCA
{
    [Property("动画名称")] public string animationName = "Home_Plant_01";
}
