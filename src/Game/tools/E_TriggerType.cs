/// <summary>The events on the console's network connection.</summary>
public enum E_TriggerType
{
    on_net_connected,
    on_recive_msg,
}
