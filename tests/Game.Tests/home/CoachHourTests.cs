using QV.Core.IO.Protocol;
using tarn.home;

namespace Game.Tests.home;

/// <summary>An hour in the coaches with a player who lifts, taps and sends people: no two of them overlap for long, and none gets stuck or stays behind furniture.</summary>
public class CoachHourTests : StartedGameTest
{
    private const int Hour = 3600;

    /// <summary>How long the train takes from stop to stop, where guests who got off may come back.</summary>
    private const int Stage = 240;

    /// <summary>Two people who are closer than this overlap, which must not last longer than a sentence takes.</summary>
    private const float Elbows = 3.9f;
    private const int Sentence = 6;

    /// <summary>Longer than any activity keeps a person in one place.</summary>
    private const int TooLong = 150;

    private readonly Dictionary<(HomeCharacter, HomeCharacter), int> _together = [];
    private readonly Dictionary<HomeCharacter, (TileVO? Tile, int Seconds)> _places = [];
    private readonly List<string> _troubles = [];

    private static HomeManager Rooms => Partner.Manager<HomeManager>();

    private static HomeCharacterManager People => Partner.Manager<HomeCharacterManager>();

    [Fact]
    public void Nobody_sits_in_anybody_and_nobody_is_stuck()
    {
        KX.Basic.Random.Repeat(1);
        Lua("math.randomseed(1) PlayerData.Enter('') Home.Enter()");
        for (var tenths = 0; Rooms.homeMode != HomeMode.TrainInnerMode; tenths++)
        {
            Assert.True(tenths < 300, "The coaches never open.");
            GameLoop.RunFor(0.1f);
        }
        for (var second = 0; second < Hour; second++)
        {
            if (second % 7 == 0)
                Meddle(second / 7);
            if (second % Stage == 0)
                Lua("Staged.Visits() PlayerData.ServerData.visits.last = nil Staged.Arrive()");
            GameLoop.RunFor(1);
            Watch(second);
        }
        Assert.True(_troubles.Count == 0, string.Join('\n', _troubles));
        AssertNothingFailed();
    }

    private static void Meddle(int turn)
    {
        var all = People.Everybody.Where(static one => one is not HomePet && !one.IsIn(enCharacterStates.pick)).ToArray();
        var one = all[turn % all.Length];
        if (one.pro == enHomeProType.speical)
            one.animePart!.model!.Get<TouchHandler>()!.clickUpAction!(null);
        else if (turn % 3 == 0)
            Send(one);
        else if (one.workPart!.opTile is null)
            Carry(one);
    }

    private static void Send(HomeCharacter one)
    {
        var pieces = Rooms.GetRoom(one.RoomIdx).floorFurniture.FindAll(piece => Places.FreeFor(one, piece).Any());
        if (one.workPart!.opTile is not null || pieces.Count == 0)
            return;
        var piece = pieces[KX.Basic.Random.Range(0, pieces.Count)];
        People.StartOp(one, piece.ufid, Array.IndexOf(piece.GetOpTileVoAry(), Places.FreeFor(one, piece).First()), 20);
    }

    private static void Carry(HomeCharacter one)
    {
        one.stateMachine!.GotoState(enCharacterStates.pick, null, true);
        Rooms.GetRoom(one.RoomIdx).SetCharacter(KX.Basic.Random.Range(0, 48), KX.Basic.Random.Range(0, 6), one);
        Rooms.moveCharacter = null;
        GameLoop.RunFor(0.5f);
        one.stateMachine.GotoState(enCharacterStates.normal);
    }

    private void Watch(int second)
    {
        var all = People.Everybody.Where(static one => one is not HomePet && one.view is { Active: true }).ToArray();
        foreach (var one in all)
        {
            var (tile, seconds) = _places.GetValueOrDefault(one);
            seconds = tile == one.curTile ? seconds + 1 : 0;
            _places[one] = (one.curTile, seconds);
            if (seconds == TooLong)
                _troubles.Add($"{second}: {Tell(one)} is stuck");
            if (seconds == Sentence && !Rooms.GetRoom(one.RoomIdx).floorMap.vo.IsInSight(one.curTile!))
                _troubles.Add($"{second}: {Tell(one)} is behind furniture");
            foreach (var other in all)
                if (other.id < one.id || other == one || !AreInEachOther(one, other))
                    _together.Remove((one, other));
                else if (++System.Runtime.InteropServices.CollectionsMarshal.GetValueRefOrAddDefault(_together, (one, other), out _) == Sentence)
                    _troubles.Add($"{second}: {Tell(one)} is in {Tell(other)}");
        }
    }

    private static bool AreInEachOther(HomeCharacter one, HomeCharacter other) =>
        one.RoomIdx == other.RoomIdx && !one.IsIn(enCharacterStates.move) && !other.IsIn(enCharacterStates.move)
        && MathF.Abs(one.view!.LocalPosition.x - other.view!.LocalPosition.x) < Elbows;

    private static string Tell(HomeCharacter one) =>
        $"{one.ca.idCN} ({one.RoomIdx}: {one.curTile?.x} {one.curTile?.y}, {one.stateMachine!.curState!.staType}, {one.workPart!.curWork?.ca.idCN}, {one.aiPart!.curTree}, {one.aiPart.IsPlaying})";
}
