using tarn.home;

namespace Stages;

/// <summary>The map by itself, to look at a line without playing up to it: the arrows go along it, Space changes to the next line.</summary>
public sealed class MapStage : Stage
{
    private const string ReadLines = """
        local lines = {}
        for _, line in ipairs(Records "HomeLineFactory") do
          local looks, sights, length = {}, {}, 0
          for _, piece in ipairs(line.roadList) do length = length + piece.length end
          for _, row in ipairs(line.lineMsg) do looks[#looks + 1] = { to = row.lineMax, id = row.id } end
          for _, row in ipairs(GetCA(line.areaId).sightList) do sights[#sights + 1] = { path = row.path, x = row.pos_x, y = row.pos_y, z = row.pos_z } end
          lines[#lines + 1] = { length = length, looks = looks, sights = sights }
        end
        return lines
        """;

    private const float Stroll = 0.08f, Run = 0.6f;

    private readonly List<SceneObject> sights = [];
    private List<ScriptTable> lines = [];
    private SceneObject? rig;
    private int line;
    private float place = 30;

    private static TrainEnvirParamManager Land => (TrainEnvirParamManager)CBus.Instance.GetManager(nameof(TrainEnvirParamManager))!;

    protected override void OnCreated()
    {
        ComponentTypes.Register(typeof(CBus).Assembly);
        LuaEnvironment.Expose(typeof(CBus).Assembly);
        LanguageManager.ChooseFirstLanguage();
        var setting = GameSetting.Instance;
        (setting.runMode, setting.virtualStreamingAddress) = ("trainSceneDebug", Folders.Installed);
        var bus = CBus.Instance;
        bus.RegFactoryOutside("AreaFactory", "区域工厂", 808);
        Owner.Add<TrainScene>().Reg();
        lines = ((ScriptTable)bus.luaEnv!.Run(ReadLines)![0]!).ToList<ScriptTable>();
        bus.AddScene("TrainMap", false, (_, _) => Arrive());
    }

    protected override void OnFixedStep()
    {
        OEF.Instance.Update();
        if (!Alive(rig))
            return;
        var way = (Input.KeyHeld(Key.Right) ? 1 : 0) - (Input.KeyHeld(Key.Left) ? 1 : 0);
        place = Math.Clamp(place + (way == 0 ? Stroll : way * Run), 10, lines[line].Get<float>("length"));
        if (Input.KeyPressed(Key.Space))
            Change((line + 1) % lines.Count);
        Look();
    }

    private void Arrive()
    {
        rig = World.Find("FreeCamera");
        rig!.Get<FreeCamera>()!.SetCameraAngle(0, 0);
        Change(0);
        Look();
    }

    private void Change(int next)
    {
        (line, place) = (next, 30);
        foreach (var sight in sights)
            sight.Destroy();
        sights.Clear();
        foreach (var row in lines[line].Get<ScriptTable>("sights")!.ToList<ScriptTable>())
            if (((ResManager)CBus.Instance.GetManager(nameof(ResManager))!).GetRes<Template>(row.Get<string>("path")!) is { } template)
            {
                var sight = template.Instantiate();
                sight.Position = new(row.Get<float>("x"), row.Get<float>("y"), row.Get<float>("z"));
                sights.Add(sight);
            }
    }

    private void Look()
    {
        rig!.Position = new(place, 0, 0);
        var looks = lines[line].Get<ScriptTable>("looks")!.ToList<ScriptTable>();
        Land.SetSpline(looks.First(look => place <= look.Get<float>("to") || look == looks[^1]).Get<int>("id"));
    }
}
