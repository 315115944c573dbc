namespace as3.flash.net;

/// <summary>A request to a URL.</summary>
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
