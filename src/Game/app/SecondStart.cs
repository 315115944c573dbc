/// <summary>Says that the game is already running, and starts once the player has closed the other instance and tries again.</summary>
public sealed class SecondStart : Component
{
    public Button? look;
    public Button? quit;

    /// <summary>Shown when the other instance is still running after a retry.</summary>
    public SceneObject? still;

    private Action? _begin;

    public static void Show(Action begin)
    {
        if (OriginPack.Load("OriginPack/UI/SecondStart/SecondStart") is { } template)
            template.Instantiate().Get<SecondStart>()!._begin = begin;
        else
            ErrorPage.Show(OriginTexts.Find("SecondStart/Words") ?? $"{Platform.Product} is already running.");
    }

    protected override void OnCreated()
    {
        look!.Clicked += LookAgain;
        quit!.Clicked += GameLoop.Quit;
    }

    private void LookAgain()
    {
        if (!FolderHold.Take())
        {
            still!.SetActive(true);
            return;
        }
        // Now, since a second click in the same frame would start the game again.
        Owner.DestroyNow();
        // The other instance may have changed them.
        Preferences.ReadAgain();
        _begin!();
    }
}
