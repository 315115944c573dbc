/// <summary>The controller of a boss.</summary>
public class BossController : AIController
{
    public BossController(BossControllerCA ca) : base(ca) { }
}
