/// <summary>Lists the zones on the lane that do something, and tells what.</summary>
public class BattleUIEnvironment
{
    public bool isActiveEnvBtn;
}
