/// <summary>The display modes of the developer console.</summary>
public enum ConsoleStatus
{
    Close,
    Command,
    Lite,
    Pro,
    Hide,
}
