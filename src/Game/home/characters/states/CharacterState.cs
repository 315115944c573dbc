namespace tarn.home.state;

/// <summary>A state of a character's <see cref="StateMachine"/>.</summary>
public abstract class CharacterState(StateMachine machine)
{
    protected readonly StateMachine _rsm = machine;

    public abstract enCharacterStates staType { get; }

    public bool IsCur => _rsm.curState?.staType == staType;

    public HomeCharacter master => _rsm.master;

    public TranPart? tranPart => master.tranPart;

    public AnimePart? animePart => master.animePart;

    public MovePart? movePart => master.movePart;

    public AI.AIPart? aiPart => master.aiPart;

    public virtual bool CanEnter() => true;

    public virtual bool CanLeave(CharacterState nextState) => true;

    public virtual void Update() { }

    public virtual void Enter(object? param) => Do(param);

    /// <summary>Also runs when the current state is requested again.</summary>
    public virtual void Do(object? param) { }

    public virtual void Leave() { }

    public virtual void OnDestroy() { }

    public bool GotoState(object? param, bool force) => _rsm.GotoState(staType, param, false, null);
}
