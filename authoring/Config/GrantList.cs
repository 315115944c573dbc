using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Authoring.Config;

/// <summary>Lists by category the records that testers can give a player.</summary>
internal static class GrantList
{
    public const string Name = "Resources/GMTool/Data/GMToolData.json";

    private static readonly JsonSerializerOptions Options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    private static readonly (string Category, string Factory)[] Categories =
    [
        ("角色", "UnitFactory"), ("装备", "EquipmentFactory"), ("关卡", "LevelFactory"), ("章节", "ChapterFactory"), ("道具", "ItemFactory"),
        ("材料", "SourceMaterialFactory"), ("车厢武器", "HomeWeaponFactory"), ("家具", "HomeFurnitureFactory"), ("货物", "HomeGoodsFactory"), ("冰箱物品", "FridgeItemFactory"),
    ];

    public static byte[] Write(IEnumerable<WrittenRecord> records)
    {
        var known = records.OrderBy(record => record.Id).ToLookup(record => record.Factory.alias);
        var lists = Categories.ToDictionary(row => row.Category, row => known[row.Factory].Select(record => new { cellId = record.Id, cellName = record.IdCN }));
        return Encoding.UTF8.GetBytes(JsonSerializer.Serialize(lists, Options));
    }
}
