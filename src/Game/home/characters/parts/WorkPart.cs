using tarn.home.state;

namespace tarn.home;

/// <summary>The furniture that a character uses, and for how long.</summary>
public class WorkPart : CharacterPart
{
    private const float SlideHeight = 0.5f;
    private const float SlideWay = 2;

    public HomeFurniture? lastWork, curWork;

    /// <summary>The furniture that the work is meant for.</summary>
    public string opUfId = "";
    public int opIndex = -1;

    /// <summary>While set, the working time doesn't advance.</summary>
    public bool workPause;
    public bool startWcMove;
    public int moveWcType = -1;
    public float wcOriginalZ;

    /// <summary>Where it works, since when, and for how long; below 0 without a limit.</summary>
    public TileVO? opTile;
    public float opStartTime, opTime;

    /// <summary>The minimum working time.</summary>
    public float workTime;

    public override enPart type => enPart.work;

    /// <summary>Whether the character was sent to some furniture.</summary>
    internal bool HasOrder => opTile is not null && curWork is not null;

    public void SetWork(HomeFurniture? newWork)
    {
        if (newWork != curWork)
            curWork?.RemoveUser(master);
        // Also for the same furniture: a character that was lifted out of it has left its list.
        newWork?.AddUser(master);
        curWork = newWork;
    }

    public void SetOpData(HomeFurniture newWork, float startTime, float duringTime, TileVO tile, int index)
    {
        opStartTime = startTime;
        opTime = duringTime;
        opTile = tile;
        opIndex = index;
        workTime = 0;
        SetWork(newWork);
    }

    /// <summary>Kept for scripts: also forgets the place that a guest was given.</summary>
    public void ResetOpData()
    {
        WorkOver();
        opIndex = -1;
    }

    public void WorkOver()
    {
        SetWork(null);
        opTile = null;
        opStartTime = 0;
        opTime = 0;
        workTime = 0;
    }

    /// <summary>Ends the character's work and its group, unless the work still takes time.</summary>
    internal bool Finish()
    {
        var hasWorked = master.IsIn(enCharacterStates.work);
        if (hasWorked && !master.stateMachine!.GotoState(enCharacterStates.idle))
            return false;
        // The crew stays behind its desk between activities.
        if (hasWorked || master.pro != enHomeProType.trainman)
            WorkOver();
        master.groupPart?.BreakUpGroup();
        return true;
    }

    public void SetOpTime(float time) => (opTime, workTime) = (time, 0);

    public void SetWorkTime(float time) => (workTime, opTime) = (time, 0);

    public void SetLastWork(HomeFurniture? furniture) => lastWork = furniture;

    public override void OnUpdate()
    {
        if (startWcMove)
            Slide();
        if (opTile is null || curWork is null || master.stateMachine is not { } states)
            return;
        if (!master.IsIn(enCharacterStates.work) && master.curTile == opTile && states.GotoState(enCharacterStates.work, curWork))
            master.tranPart?.SetWorldPos(opTile.centerPosition);
        // Another order may have called the character away, or the player has carried it off.
        if (master.curTile != opTile && (master.IsIn(enCharacterStates.idle) || master.IsIn(enCharacterStates.normal)))
            HomeCharacterManager.Send(master, opTile, isSeen: true);
        if (states.curState is WorkState work && work.homeFurniture == curWork && work.CanLeave(states.GetState(enCharacterStates.idle)))
            HomeCharacterManager.Current.StopOp(master);
    }

    public override void OnDestroy()
    {
        if (master.stateMachine?.curState is WorkState work)
            work.Leave();
        curWork?.RemoveUser(master);
        curWork = null;
    }

    private void Slide()
    {
        var (place, step) = (master.view!.Position, Clock.Delta);
        var distance = moveWcType == 0 ? place.z - wcOriginalZ : wcOriginalZ - place.z;
        if (moveWcType == 0)
        {
            if (place.y >= SlideHeight && distance >= SlideWay)
                startWcMove = false;
            place += new Vector3(0, place.y < SlideHeight ? step : 0, distance < SlideWay ? step : 0);
        }
        else
        {
            if (place.y <= 0 && distance >= SlideWay)
                startWcMove = false;
            place -= new Vector3(0, distance is > 1 and < SlideWay && place.y > 0 ? step : 0, distance < SlideWay ? step : 0);
        }
        master.view.Position = place;
    }
}
