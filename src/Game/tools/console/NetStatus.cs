/// <summary>The state of the console's network connection.</summary>
public enum NetStatus
{
    connected,
    disConnected,
}
