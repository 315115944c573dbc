/// <summary>Says that the game is running already, and begins as soon as the player has ended the other one and looks again.</summary>
public sealed class SecondStart : Component
{
    public Button? look;
    public Button? quit;

    /// <summary>Shows that somebody has looked and found no change.</summary>
    public SceneObject? still;

    private Action? _begin;

    public static void Show(Action begin)
    {
        if (OriginPack.Load("OriginPack/UI/SecondStart/SecondStart") is { } template)
            template.Instantiate().Get<SecondStart>()!._begin = begin;
        else
            ErrorPage.Show(OriginTexts.Find("SecondStart/Words") ?? "Lanternline is already running.");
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
        Owner.Destroy();
        // The other game has changed them since.
        Preferences.ReadAgain();
        _begin!();
    }
}
