/// <summary>How much of the developer console shows.</summary>
public enum ConsoleStatus
{
    Close,
    Command,
    Lite,
    Pro,
    Hide,
}
