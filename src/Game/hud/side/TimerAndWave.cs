using System.Globalization;
using System.Text;

/// <summary>The battle's clock and the present wave.</summary>
public class TimerAndWave
{
    public SceneObject transform = null!;

    private readonly StringBuilder _builder = new(100);
    private Label _timer = null!;
    private Label _wave = null!;
    private int _timeMax = -1;
    private int _waveMax = -1;
    private int _shownSecond = -1;
    private int _shownWave = -1;

    public void Init(SceneObject transform)
    {
        this.transform = transform;
        _timer = transform.Part<Label>("Countdown");
        _wave = transform.Part<Label>("Img_Wave/Txt_Wave");
    }

    /// <summary>Makes the clock count down from the given number of frames.</summary>
    public void SetTimeMax(int timeMax) => _timeMax = timeMax;

    public void SetWaveMax(int waveMax) => (_waveMax, _shownWave) = (waveMax, -1);

    public void SetTime(int frames)
    {
        var shown = _timeMax < 1 ? frames : Math.Max(0, _timeMax - frames);
        var second = (int)(GameSetting.Instance.frameTime * shown * 1000) / 1000;
        if (second == _shownSecond)
            return;
        _shownSecond = second;
        _timer.Text = _builder.Clear().Append(CultureInfo.InvariantCulture, $"{second / 60 % 60:00}:{second % 60:00}").ToString();
    }

    public void SetWave(int wave)
    {
        if (wave == _shownWave)
            return;
        _shownWave = wave;
        _builder.Clear().Append(_waveMax < 1 ? wave : Math.Min(wave, _waveMax));
        _wave.Text = (_waveMax < 1 ? _builder : _builder.Append('/').Append(_waveMax)).ToString();
    }
}
