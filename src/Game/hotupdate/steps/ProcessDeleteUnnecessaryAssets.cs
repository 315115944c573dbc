/// <summary>Deletes bundles that no version needs any more.</summary>
public class ProcessDeleteUnnecessaryAssets : HotfixProcessBase
{
    public override void Init()
    {
        base.Init();
        name = "loading";
    }

    public override void Excute()
    {
        base.Excute();
        name = Text(UpdateText.Downloading);
        Delete();
        ChangeState(true);
    }

    public void Delete() => _hotfixController.toDeleteList.ForEach(File.Delete);
}
