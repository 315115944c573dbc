using System.Text.Json;

namespace Adv;

/// <summary>Builds the arena from a map file: ground, buildings, foes and the walk grid.</summary>
public partial class MapCreator : Component
{
    private const int FirstMine = 72100000, LastMine = 72199999;

    public BuildCenter buildCenter = new();
    public SceneObject? tran_Environment;
    public WalkGrid? builder;
    public EnemyGroupFactory enemyGroupFactory = null!;
    public List<EnemyGroup> enemyGroups = [];
    public Vector3 playerPos;
    public List<MineData> mineTile = [];

    /// <summary>Every cell by its position.</summary>
    public Dictionary<Vector3, TileData> tileDic = [];

    public SceneObject? tran_water;

    /// <summary>The parent of everything walkable; the map itself unless the scene sets another one.</summary>
    public SceneObject? ground;

    public MapDrawConfig drawConfig => Owner.GetOrAdd<MapDrawConfig>();

    public void Init()
    {
        TileFloor.InitStatic(drawConfig.core);
        buildCenter = new();
        enemyGroupFactory = Partner.Factory<EnemyGroupFactory>();
    }

    public void LoadMap(string fileName)
    {
        var resources = Partner.Manager<ResManager>();
        var text = resources.GetRes<TextAsset>("Adv/data/" + fileName) ?? resources.GetRes<TextAsset>("Adv/data/Test1")
            ?? throw new KeyNotFoundException($"There is no map '{fileName}'.");
        Build(JsonSerializer.Deserialize(text.Text, MapJson.Default.MapData));
    }

    /// <summary>Builds a map that has been deserialised.</summary>
    public void Build(MapData map)
    {
        (enemyGroups, mineTile, tileDic) = ([], [], []);
        foreach (var (pos, tile) in map.Cells)
        {
            InitTile(pos, tile.tileType, tile.rot, tile.tileid);
            InitBuild(pos, tile.rot, tile.buildID);
            InitGroup(pos, tile.enemeyGroupID);
            tileDic.Add(pos, tile);
        }
        Measure(map.mapx, map.mapy);
        // Delayed, because the scene sets the ground only after this call.
        Tweens.After(0.1f, BuildNavigationMesh, this);
    }

    public void InitTile(Vector3 pos, TileType tileType, int rot, int tileIndex)
    {
        if (tileType == TileType.None)
            return;
        if (tileType == TileType.Random)
        {
            tileType = (TileType)KX.Basic.Random.Range(1, 3);
            tileIndex = KX.Basic.Random.Range(0, TileFloor.floorMaterials[0][tileType].Length);
            rot = KX.Basic.Random.Range(0, 4);
        }
        var tile = TileFloor.floorMaterials[0][tileType][tileIndex].Instantiate(Owner);
        tile.Name = $"{pos.x}_{pos.z}";
        Place(tile, pos, rot);
    }

    public void InitBuild(Vector3 pos, int rot, int buildID)
    {
        if (buildID != 0 && buildCenter.GetBuildInfo(buildID) is { } build)
            Place(build.template.Instantiate(tran_Environment), pos + Vector3.Up, rot);
    }

    public void InitGroup(Vector3 pos, int groupID)
    {
        switch (groupID)
        {
            case 0:
                return;
            case 1:
                playerPos = pos;
                return;
            case >= FirstMine and <= LastMine:
                mineTile.Add(new() { pos = pos, mineid = groupID });
                return;
        }
        var group = (EnemyGroup)enemyGroupFactory.Produce(groupID)!;
        group.start = pos;
        enemyGroups.Add(group);
    }

    public void BuildNavigationMesh() => builder?.Build(ground ?? Owner, Layers.Mask("Water"));

    public void Recycle()
    {
        foreach (var group in enemyGroups)
            group.Recycle();
    }

    public void ClearChild()
    {
        foreach (var child in Owner.Children.ToArray())
            child.DestroyNow();
    }

    protected override void OnDestroyed() => buildCenter.Release();

    private static void Place(SceneObject thing, Vector3 pos, int rot)
    {
        thing.LocalPosition = pos;
        thing.LocalEulerAngles = thing.LocalEulerAngles with { y = rot * 90 };
    }

    private void Measure(int width, int depth)
    {
        var (size, middle) = (new Vector3(width, 100, depth), new Vector3(width * 0.5f, 0, depth * 0.5f));
        if (Alive(builder))
            (builder.Size, builder.Owner.Position) = (size, middle);
        if (Alive(tran_water))
            (tran_water.LocalScale, tran_water.Position) = (size, middle with { y = 0.6f });
    }
}
