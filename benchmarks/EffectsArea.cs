using Engine;
using R;
using Stages;

namespace Bench;

/// <summary>What a crowded fight costs beside its fighters: visible blows and lights, and the bullets of a battle without a view.</summary>
public sealed class EffectsArea : Area
{
    private const int Steps = 600;

    private static readonly string[] Seen = ["挥击", "命中", "灰命中", "爪击", "灯闪", "治愈", "火星", "落地"];

    protected override void Measure()
    {
        MeasureEffects();
        Reset();
        MeasureBullets();
    }

    private static void MeasureEffects()
    {
        new PanelBoard().LoadData();
        var bus = CBus.Instance;
        foreach (ManagerBase manager in new ManagerBase[] { new EventManager(), new EffectManager(), new ShakeManager(), new CameraManager(), new LayerManager() })
            bus.RegManager(manager.GetType().Name, manager, Enum_System.OperationType.Clear);
        bus.InitParams();
        var effects = (EffectFactory)bus.GetFactory(nameof(EffectFactory))!;
        var ids = Array.ConvertAll(Seen, name => effects.GetFactoryData().idCN2IdDic[name]);
        Play(Steps);
        AtMost("effects.crowded_step", Nanoseconds(Steps, Play) / 1000, "us", 250);
        AtMost("effects.crowded_step_allocated", Allocated(() => Play(Steps)) / (double)Steps, "bytes", 100);

        // Two effects a step: about fifty are visible at a time.
        void Play(int steps)
        {
            for (var step = 0; step < steps; step++)
            {
                for (var index = step * 2; index < step * 2 + 2; index++)
                {
                    var effect = (EffectBase)effects.Produce(ids[index % ids.Length])!;
                    // There is no target to follow.
                    effect.ca.isFollow = false;
                    effect.SetLocalPosition(index % 16 - 8, 1, -3);
                    effect.Excute();
                }
                GameLoop.Frame(Clock.Step);
                OEF.Instance.Update();
            }
        }
    }

    private static void MeasureBullets()
    {
        GameSetting.Instance.virtualStreamingAddress = Folders.Installed;
        var server = new VerificationServerMain();
        server.Start(new Replay { levelId = 20100001, randomSeed = 7 }.Write(), null);
        var units = (UnitManager)CBus.Instance.GetManager(nameof(UnitManager))!;
        var (crew, foe) = (units.CreateUnit(10000003, Enum_Unit.Side.Team1, 0, 0, 0, -1), units.CreateUnit(10000104, Enum_Unit.Side.Team2, 150000, 0, 0, -1));
        var bullets = (BulletFactory)CBus.Instance.GetFactory(nameof(BulletFactory))!;
        var id = bullets.GetFactoryData().idCN2IdDic["芮恩/灯火"];
        var flying = Enumerable.Range(0, 15).Select(_ => Fire()).ToArray();
        Fly(Steps);
        AtMost("effects.bullets_step", Nanoseconds(Steps, Fly) / 1000, "us", 20);
        AtMost("effects.bullets_step_allocated", Allocated(() => Fly(Steps)) / (double)Steps, "bytes", 5);

        BulletBase Fire()
        {
            var bullet = (BulletBase)bullets.Produce(id)!;
            bullet.SetOwner(crew);
            bullet.SetPositionSN(0, 10000, 0);
            bullet.SetSnapshot(crew.property.snapshot);
            bullet.SetTarget(foe, 0, 0, 0, crew.hitMask);
            return bullet;
        }

        // Bullets that have arrived are fired again.
        void Fly(int steps)
        {
            for (var step = 0; step < steps; step++)
            {
                for (var index = 0; index < flying.Length; index++)
                    if (flying[index].isRecycled)
                        flying[index] = Fire();
                OEF.Instance.Update();
            }
        }
    }
}
