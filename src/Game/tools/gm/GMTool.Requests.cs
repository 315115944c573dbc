/*
 * Turns the testers' choices and typed numbers into one set of named values for the player. Ask
 * collects values in _pending, and SetPlayerData empties it into a request, or into a local answer
 * of its own. Both ways end in SetCallback. Most single picks are sent at once, while records that
 * need a number wait in _chosen until Enter is pressed.
 */
using Newtonsoft.Json;
using ServerConnect;
using ServerConnect.Protocol;

// Requests go to the game server, or are handled locally if there is none.
public partial class GMTool
{
    private const string VelocrestMaterial = "11700040:10";

    /// <summary>What testers can change, by the names that the game server knows.</summary>
    public static readonly string[] Parameters =
        ["attrs", "roles", "equips", "items", "material", "battery", "furniture", "food_material", "goods", "extend_space_num", "levels", "chapters"];

    /// <summary>What is given in a number: the tester selects the record in a list, and then types the number.</summary>
    private static readonly Grant[] Grants =
    [
        new(ButtonType.GetProp, "GetProp", "items", "获取道具"),
        new(ButtonType.GetMaterial, "GetMaterial", "material", "获取材料"),
        new(ButtonType.GetBattery, "GetBattery", "battery", "获取炮台"),
        new(ButtonType.GetFurniture, "GetFurniture", "furniture", "获取家具"),
        new(ButtonType.GetGoods, "GetGoods", "goods", "获取货物"),
        new(ButtonType.GetFridgeItems, "GetFridge", "food_material", "获取冰箱物品"),
    ];

    private static readonly (string Place, ButtonType Type)[] Buttons =
    [
        ("Middle/Enter", ButtonType.Enter),
        ("Down/GetRole", ButtonType.GetRole),
        ("Down/GetEquip", ButtonType.GetEquipment),
        ("Down/GetLevel", ButtonType.GetLevel),
        ("Down/GetChapter", ButtonType.GetChapter),
        ("Buttons/GetAllRoles", ButtonType.GetAllRoles),
        ("Buttons/GetAllMaterilas_tuPo", ButtonType.GetAllTuPo),
        ("Buttons/GetAllMaterilas_jueXing", ButtonType.GetAllJueXing),
        ("Buttons/GetAllMaterilas_velocrest", ButtonType.GetAllVelocrest),
        ("Cancel", ButtonType.Cancel),
    ];

    /// <summary>
    /// Holds one value for each parameter, so a second Ask for the same name replaces the first.
    /// Hiding the panel discards what is left.
    /// </summary>
    private readonly Dictionary<string, string> _pending = [];
    /// <summary>
    /// The id last picked for each grant. It lasts until the panel is hidden, so several kinds can
    /// be picked before Enter.
    /// </summary>
    private readonly Dictionary<Grant, int> _chosen = [];
    /// <summary>
    /// Seconds that are subtracted from the local clock to get the time sent with a request.
    /// </summary>
    private int _serverTimeOffset;

    /// <summary>
    /// Stores the offset, despite its name: Send passes this method to the scripts, which call it
    /// with the value.
    /// </summary>
    public void GetServeTimeOffset(int seconds) => _serverTimeOffset = seconds;

    /// <summary>Passes the server's answer to the scripts, which return the message to show. By then a scene change may have replaced the panel.</summary>
    public void SetCallback(string text) => Lua.ServerCallback?.Invoke(text, static said => instance?.Hint(said));

    internal void OnSelectCell(CellData cell)
    {
        // A record that needs a number is only remembered here. Nothing is pending then, so the
        // SetPlayerData call at the end returns without sending.
        if (Array.Find(Grants, grant => grant.Type == _type) is { } counted)
        {
            _chosen[counted] = cell.cellId;
            Caption(counted).Text = cell.cellName;
            HideGrid();
        }
        else if (_type == ButtonType.GetRole)
            Ask("roles", $"{cell.cellId}:1");
        else if (_type == ButtonType.GetEquipment)
            Ask("equips", $"{cell.cellId}:1");
        else if (_type == ButtonType.GetLevel)
            Ask("levels", $"{cell.cellId}");
        else if (_type == ButtonType.GetChapter)
            Ask("chapters", $"{cell.cellId}");
        else
            Ask("material", MaterialsOf(RoleOf(cell)!));
        SetPlayerData();
    }

    private Label Caption(Grant grant) => _panel.Find($"Middle/{grant.Place}/Button/Text")!.Get<Label>()!;

    /// <summary>
    /// Drops empty values, such as the attributes when no field is filled in, so that they don't
    /// cause a request.
    /// </summary>
    private void Ask(string parameter, string value)
    {
        if (value != "")
            _pending[parameter] = value;
    }

    /// <summary>
    /// Lists the materials as id:count pairs. Rows aren't added up: two rows with 5 of item 7 give
    /// "7:5,7:5".
    /// </summary>
    private string MaterialsOf(PlayerCA role) => string.Join(',', _type switch
    {
        ButtonType.GetAllTuPo => role.breakthroughList.SelectMany(row => row.breakthroughId.GetCA<BreakthroughCA>()!.materialList).Select(row => $"{row.itemId.id}:{row.num}"),
        ButtonType.GetAllJueXing => role.awakeList.SelectMany(row => row.awakeId.GetCA<AwakeCA>()!.materialList).Select(row => $"{row.itemId.id}:{row.num}"),
        _ => [VelocrestMaterial],
    });

    /// <summary>
    /// Gathers all fields into one request. ButtonEvent hides the panel only afterwards, because
    /// hiding clears the fields and the chosen records that are read here.
    /// </summary>
    private void OnClickEnter()
    {
        (string Place, string Name)[] attributes = [("SetGrade", "lv"), ("SetExp", "exp"), ("SetGold", "gold"), ("SetDiamond", "premium"), ("SetEnergy", "energy")];
        // Fields that read as 0 are left out: a grade of 20 and gold of 500 give "lv=20,gold=500".
        Ask("attrs", string.Join(',', attributes.Select(row => (row.Name, Number: Read("Up/" + row.Place))).Where(row => row.Number != 0).Select(row => $"{row.Name}={row.Number}")));
        if (Read("Up/SetBagCell") is not 0 and var cells)
            Ask("extend_space_num", $"{cells}");
        // The hand limit is a local setting and not part of the request. The typed number is a
        // long, so it is capped before the cast to int.
        if (Read("Up/SetHandCount") is > 0 and var cards)
            SetHandLimit((int)Math.Min(cards, int.MaxValue));
        foreach (var (grant, id) in _chosen)
            if (Read("Middle/" + grant.Place) is not 0 and var count)
                Ask(grant.Parameter, $"{id}:{count}");
        SetPlayerData();
    }

    /// <summary>
    /// Gives 0 for a field that is empty, isn't a whole number or doesn't fit a long. Callers take
    /// 0 as "not filled in", so a typed 0 changes nothing.
    /// </summary>
    private long Read(string place) => long.TryParse(_panel.Find(place + "/InputField")!.Get<InputField>()!.Text, out var number) ? number : 0;

    private void SetHandLimit(int cards)
    {
        if (CBus.Instance.currentScene == "BattleMain")
        {
            Hint("禁止战斗中设置");
            return;
        }
        GameSetting.Instance.handCardNumMax = cards;
        Hint($"手牌上限为: {cards}");
    }

    private void SetPlayerData()
    {
        if (_pending.Count == 0)
            return;
        // Every known name is sent, with an empty text if nothing was asked. A name that is
        // missing from Parameters would be lost here, so a new one must be added there too.
        var values = Parameters.ToDictionary(name => name, name => _pending.GetValueOrDefault(name, ""));
        _pending.Clear();
        if (GameSetting.Instance.hasServer)
            Send(values);
        else
            SetCallback(JsonConvert.SerializeObject(new { ok = true, granted = values }));
    }

    private void Send(Dictionary<string, string> values)
    {
        // Comes before the times are computed below. If the scripts call back later, this request
        // still uses the previous offset.
        Lua.GetServeTimeOffset?.Invoke(GetServeTimeOffset);
        var request = (Api)Partner.Factory<ProtocolFactory>().CreateProtocol(ProtocolType.Api);
        request.SetCallback(SetCallback);
        request.pid = Lua.GetPid?.Invoke() ?? "";
        // This time is in milliseconds, so an offset of 60 seconds takes off 60000; the timestamp
        // below is in seconds.
        request.rty = TimeTool.UnixMillisecondsTimeStamp() - _serverTimeOffset * 1000.0;
        request.timestamp = TimeTool.UnixTimeStamp() - _serverTimeOffset;
        request.method = "main.set_property";
        foreach (var (name, value) in values)
            request.AddParam(name, value);
        Partner.Manager<ServerConnectManager>().Add(request, false);
    }

    /// <summary>
    /// Place names the child of "Middle" that holds both the button and the number's field.
    /// Parameter must be one of Parameters, and Caption is put back on the button when the panel is
    /// hidden.
    /// </summary>
    private sealed record Grant(ButtonType Type, string Place, string Parameter, string Caption);
}
