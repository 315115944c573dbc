namespace ServerConnect.Protocol;

/// <summary>A kind of request, with its path on the server.</summary>
public class ProtocolCA : CABase
{
    public string api = "";
}
