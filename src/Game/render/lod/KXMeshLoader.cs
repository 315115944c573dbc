/// <summary>Whether a mesh is a resource of its own or a part of a model.</summary>
public enum MeshType { FBX, Mesh }

/// <summary>Names an object's mesh and materials, which are streamed.</summary>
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

/// <summary>A level of detail: its minimum height as a share of the screen's, and its meshes.</summary>
public class KXMeshLodData
{
    public float screenRelativeTransitionHeight;
    public KXMeshLoader?[] loaders = [];
}

/// <summary>A component that waits for the mesh of the loader on the same object.</summary>
public interface IKXMMeshLoaderBehavior
{
    bool isKXMLoaded { get; set; }

    void OnKXMLoaded();
}
