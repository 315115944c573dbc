namespace Plume;

/// <summary>Shows the spectrum of a sound as a row of bars ("VisualMusic").</summary>
public class UIVisualMusic : UIBase
{
    private const int Length = 64;

    /// <summary>Seconds between two updates of the bars.</summary>
    public float rate = 0.1f;

    public float maxHeight = 150;
    public float minHeight = 10;

    private readonly float[] _samples = new float[Length];
    private List<(RectLayout Rect, Vector2 Size)> _bars = [];
    private AudioSource? _audioSource;
    private bool _isShown;
    private float _timer;

    /// <summary>Shows the spectrum of a sound until it ends.</summary>
    public void Visual(AudioSource? audioSource)
    {
        Init();
        _audioSource = audioSource;
        _isShown |= Alive(audioSource);
    }

    protected override void InitPrivate()
    {
        // The layout places the bars only once, since it would also reset their heights.
        if (Owner.Get<GridLayout>() is { } layout)
        {
            layout.Rebuild();
            layout.Enabled = false;
        }
        _bars = [.. Owner.Children.Select(child => child.Rect).OfType<RectLayout>().Take(Length).Select(rect => (rect, rect.Size))];
        _isShown = false;
        _timer = 0;
        base.InitPrivate();
    }

    protected override void OnFixedStep()
    {
        if (!_isShown)
            return;
        if (!Alive(_audioSource) || !_audioSource.IsPlaying)
        {
            Rest();
            return;
        }
        if (_timer < 0)
        {
            _timer = rate;
            _audioSource.Spectrum(_samples);
            for (var index = 0; index < _bars.Count; index++)
                _bars[index].Rect.Size = new(_bars[index].Size.x, Math.Clamp(_samples[index] * (302 + 100 * index), minHeight, maxHeight));
        }
        _timer -= Clock.Step;
    }

    private void Rest()
    {
        _isShown = false;
        _timer = 0;
        foreach (var (rect, size) in _bars)
            rect.Size = size;
    }
}
