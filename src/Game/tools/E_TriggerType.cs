/// <summary>What listeners can wait for.</summary>
public enum E_TriggerType
{
    on_net_connected,
    on_recive_msg,
}
