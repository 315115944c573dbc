/// <summary>The controller of a boss.</summary>
public class BossController : AIController
{
    public BossController(BossControllerCA ca) : base(ca) { }
}

/// <summary>The record of a boss's controller.</summary>
public class BossControllerCA : AIControllerCA;
