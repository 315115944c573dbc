namespace tarn.home.state;

/// <summary>Walks to a cell: around the furniture within a room, and straight into another room.</summary>
public class MoveState(StateMachine machine) : CharacterState(machine)
{
    private const string Walk = "dorm_walk";

    /// <summary>Whether this character has reserved its destination.</summary>
    private bool _isMarked;

    public Queue<TileVO> Path = new();
    public bool isRequest;
    public enMoveStates enSta;

    /// <summary>The next waypoint, and the destination.</summary>
    public TileVO? tarTile, finalTile;

    public override enCharacterStates staType => enCharacterStates.move;

    public bool isMoving() => enSta == enMoveStates.move;

    public bool isError() => enSta == enMoveStates.error;

    public override void Enter(object? param)
    {
        animePart?.Play((param as TileVO ?? finalTile)?.walkAnimName ?? Walk, true);
        Do(param);
    }

    public override void Do(object? param)
    {
        if (param is TileVO)
        {
            Path.Clear();
            enSta = enMoveStates.find;
        }
        switch (enSta)
        {
            case enMoveStates.empty or enMoveStates.find:
                Find(param as TileVO);
                break;
            case enMoveStates.wait:
                TakeNext();
                break;
            case enMoveStates.move:
                Step(tarTile!);
                break;
            case enMoveStates.stop:
                enSta = enMoveStates.empty;
                break;
        }
    }

    // Without a path it stands still, and the error remains for the behaviour to read.
    public override void Update()
    {
        if (enSta == enMoveStates.error)
            _rsm.GotoState(enCharacterStates.idle);
        else
            Do(null);
    }

    public override void Leave()
    {
        Mark(false);
        // The cell's special walking animation was only meant for this character.
        if (finalTile is not null)
            finalTile.walkAnimName = Walk;
    }

    public void Stop()
    {
        Mark(false);
        Path.Clear();
        enSta = enMoveStates.stop;
    }

    public void SetPath(List<TileVO>? path)
    {
        Mark(path is not null);
        enSta = enMoveStates.wait;
        foreach (var tile in path ?? [])
            Path.Enqueue(tile);
        isRequest = false;
    }

    private void Find(TileVO? tile)
    {
        if (tile is null || isRequest || master.curTile is not { } from || tile == from)
            return;
        Mark(false);
        finalTile = tile;
        if (tile.roomIdx != from.roomIdx)
        {
            (tarTile, enSta) = (tile, enMoveStates.move);
            return;
        }
        isRequest = true;
        PathfindManager.GetInstance().RequestPathfind(master, master.Home.GetRoom(from.roomIdx).floorMap.vo, from, tile, SetPath);
        if (Path.Count == 0)
            enSta = enMoveStates.error;
    }

    private void TakeNext()
    {
        if (Path.TryDequeue(out var next))
        {
            (tarTile, enSta) = (next, enMoveStates.move);
            return;
        }
        Mark(false);
        (tarTile, enSta) = (null, enMoveStates.find);
        _rsm.GotoState(enCharacterStates.idle);
    }

    private void Step(TileVO target)
    {
        var (end, place) = (target.centerPosition, tranPart!.GetPos());
        if (master.curTile is { } tile && tile.centerPosition.x != end.x)
            master.flipPart?.SetFlip(end.x > tile.centerPosition.x);
        var (speed, speedY) = ((float)master.ca.moveSpeed, (float)master.ca.moveSpeedY);
        var (x, z) = (MathF.Abs(end.x - place.x), MathF.Abs(end.z - place.z));
        if (x <= speed && z <= speedY)
        {
            master.curTile = target;
            tranPart.SetPos(end);
            enSta = enMoveStates.wait;
            return;
        }
        var direction = (end - place).Normalized;
        tranPart.SetPos(place + new Vector3(MathF.Min(speed, x) * direction.x, direction.y, MathF.Min(speedY, z) * direction.z));
    }

    // Frees only its own reservation, not one that another character has made since.
    private void Mark(bool isTarget)
    {
        if (finalTile is null || isTarget == _isMarked)
            return;
        finalTile.isTarget = _isMarked = isTarget;
    }
}
