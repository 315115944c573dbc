namespace R.MapEvent;

/// <summary>What a pin gives.</summary>
public class MapNeedleAwardInfo
{
    public FactoryOrder id = new();
    public int num;
}

/// <summary>Something that a pin waits for.</summary>
public class MapNeedleConditionInfo
{
    public FactoryOrder id = new();
}

/// <summary>Things that the player must own before a pin shows.</summary>
public class MapNeedleConditionItemInfo
{
    public FactoryOrder id = new();
    public int num;
}

/// <summary>Names a pin.</summary>
public class MapNeedleInfo
{
    public FactoryOrder id = new();
}
