namespace R.MapEvent;

/// <summary>Another record runs, with parameters.</summary>
public class MapEventApplyProductShellCA : MapEventCA
{
    public FactoryOrder callee = new();
    public string calleeArgs = "";
    public bool disableSessionCamera;
}
