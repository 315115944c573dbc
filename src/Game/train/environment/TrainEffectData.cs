/// <summary>An effect beside the road.</summary>
public class TrainEffectData
{
    public int id;
    public string path = "";
    public Vector3 position;

    /// <summary>The distance from the train within which it is loaded.</summary>
    public float distance;

    /// <summary>The object of the effect while it is loaded.</summary>
    public SceneObject? go;

    public string fatherName = "";

    /// <summary>Called each time the effect has been loaded.</summary>
    public Action<TrainEffectData>? callback;
}
