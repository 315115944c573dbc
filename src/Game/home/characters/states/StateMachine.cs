using Home.State;
using tarn.home.state;

namespace tarn.home;

/// <summary>The character's current state, and the transitions to others.</summary>
public class StateMachine : CharacterPart
{
    private readonly Dictionary<enCharacterStates, CharacterState> _states;
    private bool _isChanging;

    /// <summary>The state that was requested during a transition.</summary>
    private (enCharacterStates State, object? Param, bool Force) _requested;

    public StateMachine() => _states = new CharacterState[]
    {
        new EmptyState(this), new BornState(this), new IdleState(this), new MoveState(this), new WorkState(this), new EmojState(this),
        new LeaveState(this), new WaitState(this), new PickState(this), new NormalState(this), new ChangeSkinState(this),
    }.ToDictionary(static state => state.staType);

    public override enPart type => enPart.sta;

    public CharacterState? curState { get; private set; }

    public CharacterState GetState(enCharacterStates type) => _states[type];

    /// <summary>Changes to another state; false if the current one can't be left.</summary>
    /// <param name="callBack">Runs after a character at work has left it.</param>
    public bool GotoState(enCharacterStates newState, object? param = null, bool force = false, Action? callBack = null)
    {
        if (_isChanging)
        {
            _requested = (newState, param, force);
            return true;
        }
        var target = _states[newState];
        _isChanging = true;
        try
        {
            if (newState == curState?.staType)
            {
                curState.Do(param);
                return true;
            }
            if (!force && curState is { } present && !(present.CanLeave(target) && target.CanEnter()))
                return false;
            Change(target, param, callBack);
        }
        finally
        {
            _isChanging = false;
        }
        if (_requested.State != enCharacterStates.empty)
        {
            var next = _requested;
            _requested = default;
            GotoState(next.State, next.Param, next.Force);
        }
        return true;
    }

    /// <summary>Enters the work state without a transition; the caller sets position and animation.</summary>
    public void ForceInitWorkState(HomeFurniture homeFurniture)
    {
        var work = (WorkState)_states[enCharacterStates.work];
        work.Take(homeFurniture);
        curState = work;
    }

    public override bool OnInit()
    {
        curState = _states[enCharacterStates.empty];
        return true;
    }

    public override void OnPostInit()
    {
        curState = _states[enCharacterStates.born];
        curState.Enter(null);
    }

    public override void OnUpdate() => curState?.Update();

    public override void OnDestroy()
    {
        _states.Clear();
        curState = null;
    }

    private void Change(CharacterState target, object? param, Action? callBack)
    {
        var work = curState as WorkState;
        if (callBack is not null && work is not null && param is HomeFurniture && master.animePart?.CheckHasAfterAnim(work.homeFurniture) == true)
        {
            work.Leave(() =>
            {
                curState = target;
                target.Enter(param);
                callBack();
            });
            return;
        }
        curState?.Leave();
        curState = target;
        target.Enter(param);
        if (work is not null)
            callBack?.Invoke();
    }
}
