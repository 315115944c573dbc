/// <summary>A scene's scenery, divided into the cells of a grid. The game doesn't use this.</summary>
public class SceneData : Component
{
    public float rowSize;
    public float colSize;
    public int rowCount;
    public int colCount;

    /// <summary>The column and row of each cell.</summary>
    public Vector2[] grids = [];

    public SceneChunk[] crunkData = [];
}

/// <summary>Marks a scene's cells while the scene is being edited. The game doesn't use this.</summary>
public class SceneGizmos : Component;

/// <summary>One cell: objects with levels of detail, and meshes without.</summary>
public class SceneChunk
{
    public Engine.Bounds bounds;
    public string[] lodGroupsName = [];
    public LodGroupData[] lodGroups = [];
    public string[] meshGroupsName = [];
    public MeshData[] meshGroups = [];
}

/// <summary>An object with its levels of detail.</summary>
public class LodGroupData
{
    public Vector3 position;
    public Vector3 eugler;
    public Vector3 scale;
    public LodData[] lod = [];
}

/// <summary>One of these levels; the height is the minimum as a share of the screen's.</summary>
public class LodData
{
    public int Index;
    public float screenRelativeTransitionHeight;
    public string[] meshGroupsName = [];
    public MeshData[] meshGroups = [];
}

/// <summary>A mesh at its position; the rest is as in <see cref="KXMeshLoader"/>.</summary>
public class MeshData
{
    public Vector3 position;
    public Vector3 eugler;
    public Vector3 scale;
    public MeshType meshType;
    public string objName = "";
    public string meshPath = "";
    public string[] matPath = [];
}
