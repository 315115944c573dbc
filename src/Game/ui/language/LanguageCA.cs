/// <summary>A text in three languages side by side.</summary>
public class LanguageCA : CABase
{
    public string cn = "";
    public string en = "";
    public string jp = "";

    public string GetStr() => "";
}
