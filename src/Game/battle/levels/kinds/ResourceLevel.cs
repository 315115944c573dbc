/// <summary>A battle for materials.</summary>
public class ResourceLevel(ResourceLevelCA ca) : Level(ca)
{
    public new ResourceLevelCA ca = ca;
}
