/// <summary>Names the resources that look different in one language.</summary>
public class TranslateResListCA : CABase
{
    public string languageType = "";
    public List<TranslateResListFVO> resList = [];
}
