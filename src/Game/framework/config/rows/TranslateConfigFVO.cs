/// <summary>One language.</summary>
public class TranslateConfigFVO
{
    public string languageType = "";
    public string languageDetail = "";
    public FactoryOrder translateResListId = new();
}
