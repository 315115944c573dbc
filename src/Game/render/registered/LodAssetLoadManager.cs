/// <summary>Registered for: lod asset load.</summary>
public class LodAssetLoadManager : ManagerBase;
