/// <summary>Whether the console's link stands.</summary>
public enum NetStatus
{
    connected,
    disConnected,
}
