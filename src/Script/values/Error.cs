namespace as3;

/// <summary>The scripts' own error, the only one that a running script may catch.</summary>
public class Error : Exception
{
    /// <summary>The message of unsupported operations. Scripts may compare it, so it must not change.</summary>
    internal const string Unsupported = "TODO";

    public int errorID;
    public string? name;

    public Error(string? message) : base(message)
    {
    }

    public Error(string? message, object? id) : base(message)
    {
    }

    public Error(object? message) : base(TextForm.OrNull(message))
    {
    }

    public string message => Message;

    public string getStackTrace() => Message + "\r\n" + StackTrace;

    public override string ToString() => getStackTrace();
}
