using Operation = Enum_System.OperationType;

namespace Game.Tests.battle;

/// <summary>A test with a fight that has a view, though without any pictures.</summary>
public abstract class SeenTest : UnitTest
{
    /// <summary>Begins a fight with effects and the other records of its view.</summary>
    protected void Prepare(string effects, string units = "")
    {
        WriteConfig("EffectFactory", effects);
        BeginFight(units);
        var bus = CBus.Instance;
        ManagerBase[] managers = [new ResManager(), new EffectManager(), new ShakeManager(), new CameraManager(), new PostEffectManager(), new LayerManager(), new GhostEffectManager()];
        foreach (var manager in managers)
            bus.RegManager(manager.GetType().Name, manager, Operation.Clear);
        foreach (var manager in managers)
            manager.InitParams();
        foreach (var factory in new FactoryBase[] { new EffectFactory(), new BattleInfoFactory() })
        {
            bus.RegFactory(factory.GetType().Name, factory, Operation.Clear);
            factory.InitRegProperty();
            factory.InitParams();
        }
    }

    protected static EffectBase Make(int id) => (EffectBase)Partner.Factory<EffectFactory>().Produce(id)!;

    protected static int StepsUntilOver(EffectBase effect) => StepUntil(() => effect.isRecycled);

    protected static int StepsUntilEnd(EffectBase effect) => StepUntil(() => effect.isEnd);

    protected static int StepUntil(Func<bool> isDone)
    {
        for (var steps = 0; steps < 1000; steps++)
        {
            if (isDone())
                return steps;
            Step(1);
        }
        throw new TimeoutException("It goes on.");
    }

    protected static void Near(Vector3 expected, Vector3 actual) => Assert.InRange(Vector3.Distance(expected, actual), 0, 0.001f);
}
