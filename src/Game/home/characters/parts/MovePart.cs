using tarn.home.state;

namespace tarn.home;

/// <summary>Moves a character to a cell, or past the background of a scene.</summary>
public class MovePart : CharacterPart
{
    private MoveState? _moveState;

    public float moveTime;
    public TileVO? target;

    /// <summary>Whether it walks straight on in the background of a scene, where there are no cells.</summary>
    public bool moveInBg;
    public float moveInBgSpeed;
    public bool waitInBg;

    /// <summary>Whether it enters from the right.</summary>
    public bool enter;
    public Vector3 moveInBgTarget;
    public string moveInBgAnim = "";

    /// <summary>Steps until the walk in the background begins, and how many have passed.</summary>
    public int animDelayFrameNum, framNum;

    public override enPart type => enPart.move;

    public bool IsMoving => _moveState?.isMoving() == true;

    public bool IsError => _moveState?.isError() == true;

    public float MoveTime => moveTime;

    public bool MovePos(TileVO tile)
    {
        target = tile;
        _moveState?.GotoState(tile, false);
        return true;
    }

    /// <summary>Resumes an interrupted walk.</summary>
    public bool MovePos()
    {
        if (_moveState is { IsCur: false })
            _moveState.GotoState(null, false);
        return true;
    }

    public void Stop() => _moveState?.Stop();

    public override void OnPostInit() => _moveState = master.stateMachine?.GetState(enCharacterStates.move) as MoveState;

    public override void OnUpdate()
    {
        if (animDelayFrameNum > 0 && ++framNum > animDelayFrameNum)
        {
            moveInBgSpeed = master.animePart?.Walk(moveInBgAnim, moveInBgSpeed) ?? moveInBgSpeed;
            (animDelayFrameNum, moveInBg) = (0, true);
        }
        if (moveInBg)
            master.view!.LocalPosition += new Vector3((enter ? -1 : 1) * moveInBgSpeed * Clock.Delta, 0, 0);
    }

    public override void OnDestroy()
    {
        _moveState?.Leave();
        (_moveState, target, moveInBg, moveInBgSpeed, moveInBgAnim) = (null, null, false, 0, "");
    }
}
