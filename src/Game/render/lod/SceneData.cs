/// <summary>A scene's scenery, cut into the cells of a grid. The game doesn't use this.</summary>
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

/// <summary>Marks where a scene's cells are while it is being laid out. The game doesn't use this.</summary>
public class SceneGizmos : Component;

/// <summary>One cell: things with levels of detail, and meshes that always look the same.</summary>
public class SceneChunk
{
    public Engine.Bounds bounds;
    public string[] lodGroupsName = [];
    public LodGroupData[] lodGroups = [];
    public string[] meshGroupsName = [];
    public MeshData[] meshGroups = [];
}

/// <summary>A thing with its levels of detail.</summary>
public class LodGroupData
{
    public Vector3 position;
    public Vector3 eugler;
    public Vector3 scale;
    public LodData[] lod = [];
}

/// <summary>One of these levels; the height is the least share of the screen's.</summary>
public class LodData
{
    public int Index;
    public float screenRelativeTransitionHeight;
    public string[] meshGroupsName = [];
    public MeshData[] meshGroups = [];
}

/// <summary>A mesh in its place; the rest is as in <see cref="KXMeshLoader"/>.</summary>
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
