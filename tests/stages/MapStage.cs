/*
 * Starts the game's parts that the train scene needs and moves a free camera rig along one line at
 * a time. OnCreated sets up the bus, reads the lines through Lua into _lines and asks for the
 * TrainMap scene; Arrive finds the rig once that is there. After that every OnFixedStep changes
 * _place or _line, and Look puts the rig there and picks the matching surroundings.
 */
using R;
using tarn.home;

namespace Stages;

/// <summary>The map by itself, to look at a line without playing up to it: the arrows go along it, Space changes to the next line.</summary>
public sealed class MapStage : Stage
{
    /// <summary>
    /// Returns for each line the summed length of its road pieces and its looks, each with the
    /// place up to which it holds. Look takes the first that fits, so the rows must come in rising
    /// order of lineMax.
    /// </summary>
    private const string ReadLines = """
        local lines = {}
        for _, line in ipairs(Records "HomeLineFactory") do
          local looks, length = {}, 0
          for _, piece in ipairs(line.roadList) do length = length + piece.length end
          for _, row in ipairs(line.lineMsg) do looks[#looks + 1] = { to = row.lineMax, id = row.id } end
          lines[#lines + 1] = { length = length, looks = looks }
        end
        return lines
        """;

    private const float First = 30, Stroll = 0.08f, Run = 0.6f;

    private List<ScriptTable> _lines = [];
    /// <summary>
    /// Null until the scene has arrived, and OnFixedStep does not move anything before then.
    /// </summary>
    private SceneObject? _rig;
    private int _line;
    private float _place = First;

    protected override void OnCreated()
    {
        ComponentTypes.Register(typeof(CBus).Assembly);
        LuaEnvironment.Expose(typeof(CBus).Assembly);
        LanguageManager.ChooseFirstLanguage();
        var setting = GameSetting.Instance;
        (setting.runMode, setting.virtualStreamingAddress, setting.isDownloadingFinish) = ("trainSceneDebug", Folders.Installed, false);
        var bus = CBus.Instance;
        bus.RegFactory(nameof(WeatherFactory), new WeatherFactory(), Enum_System.OperationType.Clear);
        Owner.Add<TrainScene>().Reg();
        ((ResLoaderBundle)Partner.Manager<ResManager>().resloader!).LoadABStrategy(File.ReadAllText(setting.abAddressLocal + "packingStrategy.txt"));
        Partner.Manager<DataManager>().ReadScenes();
        _lines = ((ScriptTable)bus.luaEnv!.Run(ReadLines)![0]!).ToList<ScriptTable>();
        bus.AddScene("TrainMap", false, (_, _) => Arrive());
    }

    protected override void OnFixedStep()
    {
        OEF.Instance.Update();
        if (!Alive(_rig))
            return;
        var way = (Input.KeyHeld(Key.Right) ? 1 : 0) - (Input.KeyHeld(Key.Left) ? 1 : 0);
        // With no arrow, or both, the rig strolls forwards. Clamp throws if its lower limit
        // exceeds the upper one, so every line must be at least 30 long.
        _place = Math.Clamp(_place + (way == 0 ? Stroll : way * Run), First, _lines[_line].Get<float>("length"));
        if (Input.KeyPressed(Key.Space))
            (_line, _place) = ((_line + 1) % _lines.Count, First);
        Look();
    }

    private void Arrive()
    {
        _rig = World.Find("FreeCamera");
        _rig!.Get<FreeCamera>()!.SetCameraAngle(0, 0);
        Look();
    }

    private void Look()
    {
        _rig!.Position = new(_place, 0, 0);
        var looks = _lines[_line].Get<ScriptTable>("looks")!.ToList<ScriptTable>();
        // With looks up to 100 and 250, place 120 takes the second. The last look also serves
        // every place beyond its end, so First finds something as long as the list is not empty.
        Partner.Manager<TrainEnvirParamManager>().SetSpline(looks.First(look => _place <= look.Get<float>("to") || look == looks[^1]).Get<int>("id"));
    }
}
