/// <summary>Whoever holds resources by being alive: as long as the object is, so are they.</summary>
public interface IResGCKey;
