/// <summary>Plays a button's sounds where there is no sound manager: before the game has started, and after a fatal error.</summary>
public class OriginSound : HoverSound
{
    /// <summary>The sounds' templates.</summary>
    public string hover = "sound/effects/hover_1";
    public string click = "sound/effects/click_1";

    protected override void Follow(Control control)
    {
        if (control is Button button)
            button.Clicked += () => Play(click);
    }

    protected override void PlayHover() => Play(hover);

    // The source has an object of its own, since a click often destroys the button. It may also have unloaded the clip.
    private static void Play(string path)
    {
        var name = Path.GetFileName(path);
        var source = World.Find(name)?.Get<AudioSource>();
        if (!Alive(source?.Clip) && OriginPack.Load(path) is { } template)
        {
            source?.Owner.Destroy();
            var sound = template.Instantiate();
            sound.Name = name;
            sound.KeepOverScenes();
            source = sound.Get<AudioSource>();
        }
        source?.Play();
    }
}
