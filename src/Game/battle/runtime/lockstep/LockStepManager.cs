using System.Collections.Concurrent;
using System.Globalization;

/// <summary>Lockstep for battles between two players: each operation is sent to a relay, and both sides execute what it sends back.</summary>
public class LockStepManager : ManagerBase
{
    private readonly ConcurrentQueue<string> _received = new();
    private BattleControlManager? _battleControlManager;
    private Client _client = null!;

    public override void Init()
    {
        base.Init();
        _client = new Client();
    }

    public override void Clear()
    {
        _battleControlManager = null;
        // Late messages of this battle must not reach the next one.
        _received.Clear();
        base.Clear();
    }

    public override void Destroy()
    {
        base.Destroy();
        _client.Destroy();
    }

    public void Connect()
    {
        _client.SetReceiveCallBack(_received.Enqueue);
        _client.Connect();
    }

    public void Disconnect() => _client.Disconnnect();

    public void StartBattle() => _battleControlManager = Partner.Manager<BattleControlManager>();

    public void Send(int frame, int teamNO, bool isRefreshCard, int getTeamCardIndex, int cardIndex, long xSN) =>
        _client.Send(string.Create(CultureInfo.InvariantCulture, $"{frame}#{teamNO}#{isRefreshCard}#{getTeamCardIndex}#{cardIndex}#{xSN}"));

    /// <summary>Queues the received operations. Runs in the battle's step, since the sides aren't thread-safe.</summary>
    internal void HandleReceived()
    {
        while (_battleControlManager is not null && _received.TryDequeue(out var text))
            OperationHandler(text);
    }

    /// <summary>Queues the operations of both sides from a message. A malformed message is logged and skipped.</summary>
    internal void OperationHandler(string text)
    {
        try
        {
            _battleControlManager?.QueueOperations(ReceiveHandler(text));
        }
        catch (Exception failure) when (failure is FormatException or OverflowException)
        {
            Log.Error($"LockStepManager::{failure.Message} ({text})");
        }
    }

    // Skips the first field, which is for the relay only.
    private static Replay.OperationLog ReceiveHandler(string text) => new ReplayReader(text.Split('#')) { Place = 1 }.Operation();
}
