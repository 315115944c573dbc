/// <summary>The resources that look different in one language.</summary>
public class TranslateResList : Product
{
    public new TranslateResListCA ca = null!;

    public TranslateResList(TranslateResListCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (TranslateResListCA)base.ca;
    }

    public bool IsResInList(string path) => ca.resList.Exists(resource => resource.path == path);
}

/// <summary>Names the resources that look different in one language.</summary>
public class TranslateResListCA : CABase
{
    public string languageType = "";
    public List<TranslateResListFVO> resList = [];
}

/// <summary>One resource that looks different in a language.</summary>
public class TranslateResListFVO
{
    public string path = "";
}
