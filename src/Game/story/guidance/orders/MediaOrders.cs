/// <summary>Explains something with pictures.</summary>
public class OrderTutorial(OrderTutorialCA record) : OrderBase(record)
{
    private const string Panel = "UI/Battle/Tutorial/Battle_tutorial";

    // What the player has opened meanwhile, such as the pause, comes first.
    internal override bool CanStart => Partner.ManagerOrNone<UIManager>()?.GetPanel("UI/Battle/TestLevel") is not { IsClosed: false, Owner.Active: true, IsCovered: true };

    public override void OnStart()
    {
        var panels = Partner.ManagerOrNone<UIManager>();
        // Without pictures, or a screen to show them on, the lesson continues.
        if (panels is null || ((OrderTutorialCA)ca).list.Count == 0)
            End();
        else
            panels.Open(Panel, ca.id.ToString(), End, End);
    }
}

public class OrderPlayVideo(OrderPlayVideoCA record) : OrderBase(record)
{
    public override void OnStart()
    {
        if (Partner.ManagerOrNone<VideoManager>() is { } films)
            films.Play(((OrderPlayVideoCA)ca).videoUrl, End, layer: "MovieLayerFront");
        else
            End();
    }
}

public class OrderPlaySound(OrderPlaySoundCA record) : InstantOrder(record)
{
    protected override void Do() => Partner.ManagerOrNone<SoundManager>()?.CreateSound(((OrderPlaySoundCA)ca).soundId.id, "")?.Play();
}

/// <summary>Fades parameters of audio mixers, such as the volume of a group.</summary>
public class OrderSetAudioMixer(OrderSetAudioMixerCA record) : OrderBase(record)
{
    public override void OnStart()
    {
        var settings = (OrderSetAudioMixerCA)ca;
        var isFading = false;
        foreach (var row in settings.list)
            if (row.audioMixerPath != "" && Partner.ManagerOrNone<SoundManager>()?.GetAudioMixer(row.audioMixerPath) is { } mixer)
            {
                isFading = true;
                var from = _guildanceManager.Mix(mixer, row.param);
                Tweens.Value(from, (float)row.value, (float)row.duration, value => mixer.SetFloat(row.param, value), mixer)
                    .OnComplete(() => Tweens.After((float)settings.delayFrame, End));
            }
        if (!settings.isWaitEnd || !isFading)
            End();
    }
}

/// <summary>Shows or hides an object in the scene.</summary>
public class OrderSetObject(OrderSetObjectCA record) : InstantOrder(record)
{
    protected override void Do()
    {
        var what = (OrderSetObjectCA)ca;
        if (what.parentName == "")
        {
            if (what.name != "")
                World.Find(what.name)?.SetActive(false);
            return;
        }
        if (World.Find(what.parentName)?.Find(what.name) is not { } thing)
            return;
        thing.SetActive(what.isActive);
        if (what.setAnimationName == "" || thing.Get<Animator>() is not { } animator)
            return;
        animator.Enabled = true;
        animator.Play(what.setAnimationName);
    }
}
