/*
 * Loads the records that testers can choose from and shows them as a grid. ReadLists fills the
 * lists when the panel is created; ButtonEvent then hands one of them to SetGrid, which shows it
 * in reused cells. A click on a cell leads to OnSelectCell, which tells the kind of record by the
 * last button pressed, not by the cell.
 */
using Newtonsoft.Json;
using QV.Core.Utils;

// The lists of records to choose from.
public partial class GMTool
{
    /// <summary>
    /// The closing cell adds one, so the rows are (count + 5) / 5 in whole numbers: 9 records give
    /// 2 rows and a height of 450, 10 give 3 rows and 650.
    /// </summary>
    private const int CellsInRow = 5;
    private const float RowHeight = 200, Margin = 50, EmptyHeight = 1080;

    public static string dataPath = "GMTool/Data/GMToolData.json";

    private static readonly (ButtonType Type, string Category, string Factory)[] Categories =
    [
        (ButtonType.GetRole, "角色", FactoryName.UnitFactory),
        (ButtonType.GetEquipment, "装备", FactoryName.EquipmentFactory),
        (ButtonType.GetLevel, "关卡", FactoryName.LevelFactory),
        (ButtonType.GetChapter, "章节", FactoryName.ChapterFactory),
        (ButtonType.GetProp, "道具", FactoryName.ItemFactory),
        (ButtonType.GetMaterial, "材料", FactoryName.SourceMaterialFactory),
        (ButtonType.GetBattery, "车厢武器", FactoryName.HomeWeaponFactory),
        (ButtonType.GetFurniture, "家具", FactoryName.HomeFurnitureFactory),
        (ButtonType.GetGoods, "货物", FactoryName.HomeGoodsFactory),
        (ButtonType.GetFridgeItems, "冰箱物品", FactoryName.FridgeItemFactory),
    ];

    private readonly Dictionary<ButtonType, List<CellData>> _lists = [];
    private readonly List<GMToolCell> _cells = [];

    private SceneObject Grid => Owner.Find("Select")!;

    private void ReadLists()
    {
        var text = UtilsSAssets.BuiltInResources?.LoadText(Path.ChangeExtension(dataPath, null)) ?? "{}";
        var found = JsonConvert.DeserializeObject<Dictionary<string, List<CellData>>>(text)!;
        // A record is dropped if its factory is missing or doesn't have its id. A category that
        // the text lacks gives an empty list.
        foreach (var (type, category, factory) in Categories)
            _lists[type] = [.. found.GetValueOrDefault(category, []).Where(cell => CBus.Instance.GetFactory(factory, allowNull: true)?.HasRecord(cell.cellId) == true)];
        // Keeps only PlayerCA records, and the first cell of a repeated id. This must come before
        // the next loop, which shares the finished list.
        _lists[ButtonType.GetRole] = [.. _lists[ButtonType.GetRole].Where(cell => RoleOf(cell) is not null).DistinctBy(cell => cell.cellId)];
        foreach (var type in (ReadOnlySpan<ButtonType>)[ButtonType.GetAllTuPo, ButtonType.GetAllJueXing, ButtonType.GetAllVelocrest])
            _lists[type] = _lists[ButtonType.GetRole];
        var close = Grid.Get<ScrollView>()!.Content!.Owner.Children[0];
        close.Get<Button>()!.Clicked += HideGrid;
        close.Find("Text")!.Get<Label>()!.Text = "关闭";
    }

    private static PlayerCA? RoleOf(CellData cell) => Partner.Factory<UnitFactory>().GetCA(cell.cellId, false) as PlayerCA;

    private void SetGrid(List<CellData> list)
    {
        Grid.SetActive(true);
        var content = Grid.Get<ScrollView>()!.Content!;
        while (_cells.Count < list.Count)
        {
            // The first child is the closing cell and also the template, so it must stay first.
            // The clone's click handlers are cleared before Bind adds its own.
            var cell = content.Owner.Children[0].Clone(content.Owner);
            cell.Get<Button>()!.ClearClicked();
            _cells.Add(cell.Get<GMToolCell>()!);
            _cells[^1].Bind(this);
        }
        for (var index = 0; index < _cells.Count; index++)
            if (index < list.Count)
                _cells[index].Show(list[index]);
            else
                _cells[index].Owner.SetActive(false);
        // The cell that closes the list counts too.
        content.Height = list.Count == 0 ? EmptyHeight : (list.Count + CellsInRow) / CellsInRow * RowHeight + Margin;
        content.AnchoredPosition = Vector2.Zero;
    }

    private void HideGrid() => Grid.SetActive(false);
}
