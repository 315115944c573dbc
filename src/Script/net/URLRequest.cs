namespace as3.flash.net;

/// <summary>What to ask of an address.</summary>
public class URLRequest(string url)
{
    public string url = url;
    public string route = "";
    public bool authenticate;
    public object? data;
    public bool cacheResponse;
    public string? contentType;
    public string? method;
}
