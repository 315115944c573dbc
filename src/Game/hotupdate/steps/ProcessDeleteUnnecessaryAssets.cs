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

    public void Delete()
    {
        foreach (var file in _hotfixController.toDeleteList)
            try
            {
                File.Delete(file);
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                // Another program may hold it; nothing reads it any more.
                Log.Warning(failure.Message);
            }
    }
}
