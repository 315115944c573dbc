/// <summary>The settings that belong to an error report.</summary>
public class ErrorDisplayJsonData
{
    public string serverPort = "";
    public string versions = "";
}
