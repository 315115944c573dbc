/// <summary>The resources that are localised for one language.</summary>
public class TranslateResList(TranslateResListCA ca) : Product(ca)
{
    public new TranslateResListCA ca => (TranslateResListCA)base.ca;

    public bool IsResInList(string path) => ca.resList.Exists(resource => resource.path == path);
}

/// <summary>The record of the resources that are localised for one language.</summary>
public class TranslateResListCA : CABase
{
    [Property("语言类型")] public string languageType = "";
    [Property("资源路径", Columns = "path")] public List<TranslateResListFVO> resList = [];
}

/// <summary>One localised resource.</summary>
public class TranslateResListFVO
{
    [Property("资源路径")] public string path = "";
}
