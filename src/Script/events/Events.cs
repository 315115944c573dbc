using as3.flash.net;

namespace as3.flash.events;

/// <summary>An event with a text.</summary>
public class TextEvent(string? type) : Event(type)
{
    public const string LINK = "link";
    public const string TEXT_INPUT = "textInput";

    public string? text;
}

/// <summary>An error.</summary>
public class ErrorEvent : TextEvent
{
    public int errorID;

    public ErrorEvent(string? type) : base(type)
    {
    }

    public ErrorEvent(string? type, bool bubbles, bool cancelable, string? text, int id) : base(type)
    {
    }
}

/// <summary>An error of a file or a connection.</summary>
public class IOErrorEvent : ErrorEvent
{
    public const string IO_ERROR = "ioError";
    public const string STANDARD_ERROR_IO_ERROR = "standardErrorIoError";
    public const string STANDARD_INPUT_IO_ERROR = "standardInputIoError";

    public string STANDARD_OUTPUT_IO_ERROR = "standardOutputIoError";

    public IOErrorEvent(string? type, bool bubbles = false, bool cancelable = false, string? text = "", int id = 0) : base(type) =>
        LMVCRLogDebugger.CLog("IOErrorEvent::构造 TODO");
}

/// <summary>Data has been received.</summary>
public class ProgressEvent : Event
{
    public const string PROGRESS = "progress";
    public const string SOCKET_DATA = "socketData";
    public const string STANDARD_ERROR_DATA = "standardErrorData";
    public const string STANDARD_INPUT_PROGRESS = "standardInputProgress";
    public const string STANDARD_OUTPUT_DATA = "standardOutputData";

    public double bytesLoaded;
    public double bytesTotal;

    public ProgressEvent()
    {
    }

    public ProgressEvent(string? type) : base(type)
    {
    }

    public ProgressEvent(string? type, bool bubbles, bool cancelable, double bytesLoaded, double bytesTotal) : base(type) =>
        (this.bytesLoaded, this.bytesTotal) = (bytesLoaded, bytesTotal);

    public ProgressEvent(string? text, bool flag)
    {
    }
}

/// <summary>A client has connected.</summary>
public class ServerSocketConnectEvent : Event
{
    public readonly Socket socket;

    public ServerSocketConnectEvent(string? type, bool bubbles, bool cancelable, Socket socket) : base(type) =>
        (this.bubbles, this.cancelable, this.socket) = (bubbles, cancelable, socket);
}

/// <summary>The name of the event for operations that aren't allowed.</summary>
public class SecurityErrorEvent
{
    public const string SECURITY_ERROR = "securityError";
}
