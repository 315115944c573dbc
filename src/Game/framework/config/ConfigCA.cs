/// <summary>The base of the global config records.</summary>
public class ConfigCA : CABase
{
    public string nameEN = "";
}
