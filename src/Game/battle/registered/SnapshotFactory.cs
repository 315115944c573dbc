/// <summary>The records of what a hit remembers of its sender.</summary>
public class SnapshotFactory : FactoryBase;
