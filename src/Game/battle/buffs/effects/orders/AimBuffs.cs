/// <summary>Makes its owner aim at a fixed position on the ground.</summary>
public class BuffAimGround(BuffAimGroundCA ca) : BuffSustain(ca)
{
    public new BuffAimGroundCA ca => (BuffAimGroundCA)base.ca;

    public override void Update()
    {
        base.Update();
        owner?.ActingController?.AimGround(positionSN.x_SN, ca.isNANoRange);
    }
}

/// <summary>The record of a fixed position to aim at.</summary>
public class BuffAimGroundCA : BuffSustainCA
{
    [Property("普攻无视距离")] public bool isNANoRange = true;
}

/// <summary>Makes its owner aim at its holder.</summary>
public class BuffAimTarget(BuffAimTargetCA ca) : BuffSustain(ca)
{
    public new BuffAimTargetCA ca => (BuffAimTargetCA)base.ca;

    public override void Update()
    {
        base.Update();
        owner?.ActingController?.AimTarget(target as Unit, ca.isNANoRange);
    }
}

/// <summary>The record of a fixed target.</summary>
public class BuffAimTargetCA : BuffSustainCA
{
    /// <summary>Normal attacks ignore their range.</summary>
    [Property("普攻无视距离")] public bool isNANoRange = true;
}

/// <summary>Attacks prefer its holder to other targets.</summary>
public class BuffMarkTarget(BuffMarkTargetCA ca) : BuffSustain(ca, "MarkTarget");

/// <summary>The record of a preferred target.</summary>
public class BuffMarkTargetCA : BuffSustainCA;
