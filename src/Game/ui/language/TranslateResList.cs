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
