/// <summary>Whether a mesh is a resource of its own or a part of a model.</summary>
public enum MeshType { FBX, Mesh }

/// <summary>Says which mesh and materials belong on an object; they come when they are needed.</summary>
public class KXMeshLoader : Component
{
    public MeshType meshType = MeshType.Mesh;

    /// <summary>The mesh's name inside the model.</summary>
    public string objName = "";

    public string meshPath = "";
    public string[] matPath = [];
    public bool castsShadow = true;
    public bool reveiveShadow = true;
}

/// <summary>A level of detail: its least share of the screen's height, and what it shows.</summary>
public class KXMeshLodData
{
    public float screenRelativeTransitionHeight;
    public KXMeshLoader?[] loaders = [];
}

/// <summary>Something beside a loader that waits for the loader's mesh.</summary>
public interface IKXMMeshLoaderBehavior
{
    bool isKXMLoaded { get; set; }

    void OnKXMLoaded();
}
