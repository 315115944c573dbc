namespace R.MapEvent;

/// <summary>A panel opens.</summary>
public class MapEventUICA : MapEventCA
{
    public string prefabPath = "";
    public string uiArgs = "";
}
