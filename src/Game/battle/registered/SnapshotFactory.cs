/// <summary>The records of: snapshot.</summary>
public class SnapshotFactory : FactoryBase;
