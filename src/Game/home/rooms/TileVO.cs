using System.Runtime.CompilerServices;

namespace tarn.home;

/// <summary>A cell of a room's floor or wall: furniture stands on it, people walk over it.</summary>
public class TileVO : IHeapItem<TileVO>
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    public const string resetImgPath = "Home/Grid/Grid01";
    public const string selectImgPath = "Home/Grid/Grid02";
    public const string errorImgPath = "Home/Grid/Grid03";
    public const string resetImgWallPath = "Home/Grid/WallGrid01";
    public const string selectImgWallPath = "Home/Grid/WallGrid02";
    public const string errorImgWallPath = "Home/Grid/WallGrid03";

    private static readonly ConditionalWeakTable<Sprite, Sprite> Cells = [];

    private string _spriteRenderPath = "";
    private string _gridPath = "";

    public int x, y;

    /// <summary>The estimated cost to the destination, and the cost from the start.</summary>
    public int hCost, gCost;
    public TileVO? parent;

    public Vector3 localPosition;
    public Vector3 position;

    /// <summary>Where a character stands on the cell.</summary>
    public Vector3 centerPosition;
    public TileVO? parentTile;
    public bool isWalkable = true;

    /// <summary>Whether a character is on the way here.</summary>
    public bool isTarget;

    /// <summary>Whether pieces of furniture block each other here.</summary>
    public bool isError;
    public List<HomeFurniture> homeFurniture = [];
    public HomeCharacter? homeCharacter;
    public bool isOverlay;
    public int roomIdx, viewIdx;
    public TileType tileType;
    public string walkAnimName = "dorm_walk";

    /// <summary>The cell's marker while a room is arranged, and the faint grid under it.</summary>
    public SpriteRenderer? spriteRender, grid;

    public float fCost => hCost + gCost;

    public int HeapIndex { get; set; }

    public HomeManager homeManager => Partner.Manager<HomeManager>();

    /// <summary>Whether nothing is in the way, on one layer or on all.</summary>
    public bool isEmpty(string? layer)
    {
        foreach (var furniture in homeFurniture)
            if (furniture.ca.hasCollision && (string.IsNullOrEmpty(layer) || furniture.ca.sortingLayer == layer))
                return false;
        return true;
    }

    /// <summary>Cheaper paths come first.</summary>
    public int CompareTo(TileVO? other)
    {
        var order = fCost.CompareTo(other!.fCost);
        return -(order != 0 ? order : hCost.CompareTo(other.hCost));
    }

    public void ResetShow(bool isWall) => SetSpriteRender(isWall ? resetImgWallPath : resetImgPath);

    public void SelectShow(bool isWall) => SetSpriteRender(isWall ? selectImgWallPath : selectImgPath);

    public void ErrorShow(bool isWall) => SetSpriteRender(isWall ? errorImgWallPath : errorImgPath);

    public void ResetGridShow(bool isWall) => SetGridSprite(isWall ? resetImgWallPath : resetImgPath);

    public void SetSpriteRender(string path)
    {
        if (!Alive(spriteRender) || path == _spriteRenderPath)
            return;
        spriteRender.Sprite = Load(path);
        _spriteRenderPath = path;
    }

    public void SetGridSprite(string path)
    {
        if (!Alive(grid) || path == _gridPath)
            return;
        Resources.UnloadRes(_gridPath, false, (IResGCKey?)null);
        grid.Sprite = Load(path);
        _gridPath = path;
    }

    public void Destroy()
    {
        SetSpriteRender("");
        SetGridSprite("");
        _spriteRenderPath = _gridPath = "";
    }

    private Sprite? Load(string path) =>
        path != "" && Resources.GetRes<Sprite>(path, homeManager) is { } picture ? Cells.GetValue(picture, AtCorner) : null;

    // A cell's place is its corner: the lower left one on the wall, the one at the wall on the floor.
    private Sprite AtCorner(Sprite picture) =>
        new(picture.Texture, picture.Area, picture.Border, picture.PixelsPerUnit) { Pivot = new(0, tileType == TileType.wall ? 0 : 1) };
}
