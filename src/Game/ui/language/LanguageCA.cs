/// <summary>A text in three languages side by side.</summary>
public class LanguageCA : CABase
{
    [Text("简体中文", IsDarken = true)] public string cn = "cn";
    [Text("英语", IsDarken = true)] public string en = "en";
    [Text("日语", IsDarken = true)] public string jp = "jp";

    public string GetStr() => "";
}
