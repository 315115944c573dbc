using Engine;
using R;

namespace Bench;

/// <summary>How fast a stored battle runs to its end without a view, and whether it allocates memory meanwhile.</summary>
public sealed class BattleArea : Area
{
    private const int Level = 20100001;
    private const int BattlesToWarmUp = 100;

    private readonly List<long> _allocated = [];

    protected override void Measure()
    {
        GameSetting.Instance.virtualStreamingAddress = Folders.Installed;
        var server = new VerificationServerMain();
        var record = new Replay { levelId = Level, randomSeed = 7 };
        foreach (var role in Enumerable.Range(10000001, 5))
            record.unitInfoListTeam1.Add(Replay.UnitInfo.Plain(role, 10, 0, 0) with { card1Num = -1, card2Num = -1, card3Num = -1 });
        var text = record.Write();
        Play(server, text);
        Play(server, text);
        AtMost("battle.frames_that_take_memory", 100.0 * _allocated.Count(static bytes => bytes > 0) / _allocated.Count, "%", 5);
        // A card every second.
        for (var frame = 240; frame < 3000; frame += 60)
            record.operationLogList.Add(new(frame, false, -1, 0, 0, false, -1, -1, 0));
        text = record.Write();
        // The first battles run while code is still being JIT-compiled, which doesn't matter over thousands of them.
        for (var battle = 0; battle < BattlesToWarmUp; battle++)
            Play(server, text);
        AtLeast("battle.frames_a_second", 1e9 * _allocated.Count / Nanoseconds(1, _ => Play(server, text), 20), "", 200_000);
        AtMost("battle.start", Nanoseconds(1, _ => Begin(server, text)) / 1e6, "ms", 15);
        // After a battle the bus waits for the next scene, and can be destroyed only in that state.
        CBus.Instance.InitParams();
    }

    private static void Begin(VerificationServerMain server, string record)
    {
        server.Start(record, null);
        CBus.Instance.Clear();
    }

    private void Play(VerificationServerMain server, string record)
    {
        var isOver = false;
        _allocated.Clear();
        server.Start(record, () => isOver = true);
        while (!isOver)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            server.Update();
            _allocated.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }
    }
}
