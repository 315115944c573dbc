/// <summary>A text in three languages side by side.</summary>
public class LanguageCA : CABase
{
    [Obsolete("use TextFactory"), Text("简体中文", IsDarken = true)] public string cn = "cn";
    [Obsolete("use TextFactory"), Text("英语", IsDarken = true)] public string en = "en";
    [Obsolete("use TextFactory"), Text("日语", IsDarken = true)] public string jp = "jp";

    public string GetStr() => "";
}
