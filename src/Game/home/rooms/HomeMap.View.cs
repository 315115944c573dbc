using KX.Basic;

namespace tarn.home;

public partial class HomeMap
{
    private bool _isViewInit;

    public Map<TileVO, SceneObject> tileMap = NewTiles();
    public List<SceneObject> backMap = [];
    public HomeManager? homeManager;

    private bool IsWall => _vo.mapType == MapType.wall;

    /// <summary>Creates the sprites of all cells, hidden at first.</summary>
    public void InitView(SceneObject? parent)
    {
        if (GameSetting.Instance.useDynamicGrid && _isViewInit)
            return;
        parent ??= World.Find("HomeMain");
        ClearView();
        _isViewInit = true;
        homeManager ??= Partner.Manager<HomeManager>();
        foreach (var tile in _vo.grid)
            AddView(tile, parent);
    }

    public void ClearView()
    {
        _vo?.Destroy();
        foreach (var back in backMap)
            back.DestroyNow();
        backMap.Clear();
        tileMap.ForEachPairs((_, shown) => shown.DestroyNow());
        tileMap = NewTiles();
        _isViewInit = false;
    }

    public void ForechTiles(Action<TileVO, SceneObject> action) => tileMap.ForEachPairs(action);

    public bool IsTileError() => tileMap.Exists((tile, _) => tile.isError);

    private void AddView(TileVO tile, SceneObject? parent)
    {
        var shown = AddPicture(tile, parent, IsWall ? HomeOrder.WallGrid : HomeOrder.FloorGrid);
        tile.spriteRender = shown;
        tile.ResetShow(IsWall);
        if (!GameSetting.Instance.useDynamicGrid)
            Centre(tile, shown);
        tileMap[tile] = shown.Owner;
        tile.grid = AddPicture(tile, parent, IsWall ? HomeOrder.WallGridBack : HomeOrder.FloorGridBack);
        tile.ResetGridShow(IsWall);
        backMap.Add(tile.grid.Owner);
    }

    private SpriteRenderer AddPicture(TileVO tile, SceneObject? parent, int order)
    {
        var home = homeManager!;
        var made = new SceneObject($"{index}{_vo.mapType}{tile.x}_{tile.y}", parent) { Position = tile.position };
        made.LocalScale = IsWall ? new(home.CellX, home.CellY, home.CellX) : new(home.CellX, home.CellZ, home.CellX);
        if (!IsWall)
            made.LocalEulerAngles = new(home.TileAngleX, 0, 0);
        made.SetActive(false);
        var picture = made.Add<SpriteRenderer>();
        // Fits the sprite to one cell, whatever its resolution.
        picture.Size = Vector2.One;
        picture.SortingOrder = order;
        return picture;
    }

    private void Centre(TileVO tile, SpriteRenderer shown)
    {
        var scale = shown.Owner.LocalScale;
        var (x, y) = (shown.Size.x * scale.x / 2, shown.Size.y * scale.y / 2);
        tile.centerPosition = tile.position + (IsWall ? new Vector3(x, y, 0) : new Vector3(x, 0, -y));
    }
}
