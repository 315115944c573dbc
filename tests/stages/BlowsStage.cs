using R;

namespace Stages;

/// <summary>Everything that a fight shows beside the fighters, one after the other, each beside its name.</summary>
public sealed class BlowsStage : Stage
{
    private static readonly string[] Names =
    [
        "挥击", "灰挥", "爪击", "命中", "灰命中", "重击", "落地", "灰落地", "灯闪", "灯光大放", "护盾出现", "治愈", "标记", "钟声", "丧钟", "火星", "灰烬", "尘土", "药草", "漩涡",
    ];

    private int _next;

    protected override void OnCreated()
    {
        AddFlatCamera();
        Places.Add("pinewatch_hush");
        new PanelBoard().LoadData();
        var bus = CBus.Instance;
        foreach (ManagerBase manager in new ManagerBase[] { new EventManager(), new EffectManager(), new ShakeManager(), new CameraManager(), new LayerManager(), new BattleUIManager() })
            bus.RegManager(manager.GetType().Name, manager, Enum_System.OperationType.Clear);
        bus.InitParams();
        for (var index = 0; index < Names.Length; index++)
        {
            var name = new SceneObject(Names[index]) { Position = PlaceOf(index) - new Vector3(0, 1.15f, 0) }.Add<TextRenderer>();
            (name.Text, name.Size, name.SortingOrder, name.Color) = (Names[index], 0.22f, 9000, Color.FromBits(0xfff4d6ff));
        }
    }

    protected override void OnFixedStep()
    {
        OEF.Instance.Update();
        if (Clock.StepCount % 4 == 0)
            Play(_next++ % Names.Length);
        if (Clock.StepCount % 120 == 1)
            CallOut();
    }

    protected override void OnDestroyed() => CBus.Instance.Destroy();

    private static Vector3 PlaceOf(int index) => At(210 + index % 5 * 375, 150 + index / 5 * 265);

    private static EffectFactory Effects => (EffectFactory)CBus.Instance.GetFactory(nameof(EffectFactory))!;

    private static void CallOut()
    {
        if (Effects.Produce("出招") is not CutInEffect cutIn)
            return;
        cutIn.SetSkillName("Borrowed Wick");
        cutIn.SetBGType("Yellow");
        cutIn.SetHeadView("faces/wren");
        cutIn.SetPosition(-420, false);
        cutIn.Excute();
    }

    private static void Play(int index)
    {
        if (Effects.Produce(Names[index]) is not EffectBase effect)
            return;
        // There is no target to follow here.
        effect.ca.isFollow = false;
        var place = PlaceOf(index);
        effect.SetLocalPosition(place.x, place.y, 0);
        effect.Excute();
    }
}
