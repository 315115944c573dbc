/// <summary>One notice of a list.</summary>
public class NoticeFVO
{
    public FactoryOrder lmtID = new();
    public bool isUpdate;
    public bool isImportance;
}
