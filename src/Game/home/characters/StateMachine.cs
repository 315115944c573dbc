/// <summary>Knows what somebody does now.</summary>
public class StateMachine
{
    public CharacterState? curState;
}
