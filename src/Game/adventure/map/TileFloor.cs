namespace Adv;

/// <summary>The ground tiles by set, type and number.</summary>
public class TileFloor : Component
{
    public const int BRUSH_TYPE_COUNT = 20;
    public const int BRUSH_TYPE_OFFSET = 20;

    public static List<Dictionary<TileType, Template[]>> floorMaterials = [];
    public static List<Dictionary<TileType, Texture[]>> floorTexture = [];
    public static Template? voidSceneObject;

    public static void InitStatic(MapDrawCore core)
    {
        (floorMaterials, floorTexture) = ([], []);
        foreach (var brush in core.brushs)
        {
            var floors = BattleMap.brushTileType.ToDictionary(type => type, type => Load($"Adv/Art/Tile/{brush}/{type}_"));
            floorMaterials.Add(floors);
            floorTexture.Add(floors.ToDictionary(floor => floor.Key, floor => floor.Value.Select(TextureOf).OfType<Texture>().ToArray()));
        }
        voidSceneObject = Find("Adv/Art/Tile/Void");
    }

    public static Template? GetSceneObject(int typeID, TileType tileType, int typeIndex) =>
        typeID < BRUSH_TYPE_COUNT ? floorMaterials[typeID][tileType][typeIndex] : voidSceneObject;

    public static Texture? GetTexture(int typeID, TileType tileType, int typeIndex) =>
        typeID < BRUSH_TYPE_COUNT ? floorTexture[typeID][tileType][typeIndex] : null;

    private static Template[] Load(string path)
    {
        var found = new List<Template>();
        while (Partner.Manager<ResManager>().HasRes<Template>(path + found.Count))
            found.Add(Find(path + found.Count)!);
        return [.. found];
    }

    private static Template? Find(string path) => Partner.Manager<ResManager>().GetRes<Template>(path);

    private static Texture? TextureOf(Template template) => template.Root.Get<MeshRenderer>()?.Material?.Values.GetTexture("_MainTex");
}
