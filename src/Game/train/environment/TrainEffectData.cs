/// <summary>An effect beside the road.</summary>
public class TrainEffectData
{
    public int id;
    public string path = "";
    public Vector3 position;

    /// <summary>How near the train must be for it to be there.</summary>
    public float distance;

    /// <summary>The effect itself while it is there.</summary>
    public SceneObject? go;

    public string fatherName = "";

    /// <summary>Called each time the effect was loaded.</summary>
    public Action<TrainEffectData>? callback;
}
