namespace ServerConnect.Protocol;

/// <summary>A kind of request: where on the server it goes.</summary>
public class ProtocolCA : CABase
{
    public string api = "";
}
