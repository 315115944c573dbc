namespace Engine;

/// <summary>Shows its object's particles on a canvas, between the pictures before and after it. Their units are the canvas's.</summary>
public sealed class ParticleGraphic : Graphic
{
    private ParticleSystem? particles;

    public ParticleGraphic() => CatchesPointer = false;

    /// <summary>Seconds that have already passed when it appears: smoke then hangs in the air from the first frame on.</summary>
    public float Head { get; set; }

    protected internal override void OnCreated()
    {
        base.OnCreated();
        particles = Owner.Get<ParticleSystem>();
        // Cameras would draw them a second time.
        if (particles is not null)
            particles.IsHidden = true;
    }

    protected internal override void OnEnabled()
    {
        if (Head <= 0 || particles is not { PlaysAtOnce: true })
            return;
        particles.Simulate(Head);
        particles.Play();
    }

    protected internal override void Paint(CanvasPen pen)
    {
        if (!Alive(particles))
            return;
        var settings = particles.Settings;
        var own = settings.StartColor;
        settings.StartColor = own * Color.WithAlpha(Color.a * pen.Alpha);
        particles.Draw(pen.List);
        settings.StartColor = own;
    }
}
