namespace Engine;

/// <summary>A playing clip. The main thread sets its parameters, the audio thread reads them.</summary>
internal sealed class Voice : IDisposable
{
    private const int Chunk = 512;

    private readonly IClipReader _reader;
    private readonly float[] _buffer = new float[Chunk * 2];
    private readonly float[] _heard = new float[1024];
    private int _bufferedFrames;
    private double _position;
    private float _lastLeft, _lastRight;
    private float _leftGain = -1, _rightGain;
    private float _filteredLeft, _filteredRight;
    private int _heardIndex;
    private long _played;
    private volatile float _seekTo = -1;
    private bool _isEmpty;
    private float _fade = -1;

    public Voice(AudioClip clip, int priority, float from)
    {
        Clip = clip;
        Priority = priority;
        _reader = clip.IsStreamed ? new StreamedReader(clip) : new UnpackedReader(clip);
        if (from > 0)
            SetPosition(from);
    }

    public AudioClip Clip { get; }
    public int Priority { get; }
    public double StartedAt { get; init; }

    public float Gain { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public float Pan { get; set; }
    public bool Loops { get => _reader.Loops; set => _reader.Loops = value; }
    public AudioGroup? Group { get; set; }
    public volatile bool IsPaused;
    public volatile bool IsDone;
    private volatile bool _isStopping;

    /// <summary>The durations of the fade-in and fade-out in seconds.</summary>
    public float FadeIn { get; set; }
    public float FadeOut { get; set; }

    /// <summary>Whether it was stopped, though it may still be fading out.</summary>
    public bool IsLeaving => _isStopping || IsDone;

    public float Time => _seekTo is >= 0 and var wanted ? wanted : (float)_played / Clip.Rate;

    /// <summary>The last samples that were played, for the spectrum.</summary>
    public ReadOnlySpan<float> Heard => _heard;

    /// <summary>Fades out, over one buffer at least, to avoid a click.</summary>
    public void Stop() => _isStopping = true;

    public void Seek(float seconds) => _seekTo = seconds;

    /// <summary>Mixes the voice into the buffer.</summary>
    public void Mix(Span<float> stereo, int rate)
    {
        if (IsDone)
            return;
        if (_seekTo >= 0)
        {
            SetPosition(_seekTo);
            _seekTo = -1;
        }
        // A paused voice is faded out over one more buffer, to avoid a click.
        if (IsPaused && (_isStopping || (_leftGain <= 0 && _rightGain <= 0)))
        {
            if (_isStopping)
                End();
            return;
        }
        Fade((float)stereo.Length / 2 / rate);
        var gain = IsPaused ? 0 : _fade * Gain * (Group?.Gain ?? 1) * AudioOutput.MasterGain;
        var left = gain * Math.Min(1, 1 - Pan);
        var right = gain * Math.Min(1, 1 + Pan);
        if (_leftGain < 0)
            (_leftGain, _rightGain) = FadeIn > 0 ? (0, 0) : (left, right);
        var frames = stereo.Length / 2;
        var leftStep = (left - _leftGain) / frames;
        var rightStep = (right - _rightGain) / frames;
        var speed = (double)Pitch * Clip.Rate / rate;
        var smoothing = Group is { LowPass: > 0 } filtered ? 1 - MathF.Exp(-2 * MathF.PI * filtered.LowPass / rate) : 1;
        for (var frame = 0; frame < frames; frame++)
        {
            if (!Next(speed, out var sampleLeft, out var sampleRight))
            {
                End();
                return;
            }
            _filteredLeft += (sampleLeft - _filteredLeft) * smoothing;
            _filteredRight += (sampleRight - _filteredRight) * smoothing;
            _leftGain += leftStep;
            _rightGain += rightStep;
            stereo[frame * 2] += _filteredLeft * _leftGain;
            stereo[frame * 2 + 1] += _filteredRight * _rightGain;
            _heard[_heardIndex] = _filteredLeft;
            _heardIndex = (_heardIndex + 1) & (_heard.Length - 1);
        }
        (_leftGain, _rightGain) = (left, right);
        if (_isStopping && _fade <= 0)
            End();
    }

    /// <summary>Lets time pass unheard.</summary>
    public void Pass(float seconds)
    {
        if (IsDone || (IsPaused && !_isStopping))
            return;
        Fade(seconds);
        var length = (float)Clip.FrameCount / Clip.Rate;
        var place = Time + seconds * Pitch;
        _seekTo = Loops && length > 0 ? place % length : place;
        if (_seekTo >= length || (_isStopping && _fade <= 0))
            End();
    }

    public void Dispose() => _reader.Dispose();

    private void Fade(float seconds)
    {
        if (_fade < 0)
            _fade = FadeIn > 0 ? 0 : 1;
        if (_isStopping)
            _fade = FadeOut > 0 ? MathF.Max(0, _fade - seconds / FadeOut) : 0;
        else if (_fade < 1)
            _fade = MathF.Min(1, _fade + seconds / FadeIn);
    }

    private void End()
    {
        IsDone = true;
        _reader.Dispose();
    }

    // Linear interpolation between the two frames around the current position.
    private bool Next(double speed, out float left, out float right)
    {
        while (_position >= _bufferedFrames)
        {
            if (_bufferedFrames > 0)
            {
                _lastLeft = _buffer[(_bufferedFrames - 1) * 2];
                _lastRight = _buffer[(_bufferedFrames - 1) * 2 + 1];
                _position -= _bufferedFrames;
            }
            _bufferedFrames = Fill();
            if (_bufferedFrames == 0)
            {
                left = right = 0;
                return false;
            }
        }
        var index = (int)_position;
        var share = (float)(_position - index);
        var beforeLeft = index == 0 ? _lastLeft : _buffer[index * 2 - 2];
        var beforeRight = index == 0 ? _lastRight : _buffer[index * 2 - 1];
        left = beforeLeft + (_buffer[index * 2] - beforeLeft) * share;
        right = beforeRight + (_buffer[index * 2 + 1] - beforeRight) * share;
        _position += speed;
        return true;
    }

    private int Fill()
    {
        if (_isEmpty)
            return 0;
        var count = _reader.Read(_buffer);
        if (count < 0)
        {
            // The decoder has only just started: play a short silence, and continue afterwards.
            Array.Clear(_buffer);
            return Chunk;
        }
        _isEmpty = count == 0;
        _played += count;
        if (Loops && _played >= Clip.FrameCount)
            _played -= Clip.FrameCount;
        return count;
    }

    private void SetPosition(float seconds)
    {
        _played = (long)(seconds * Clip.Rate);
        _reader.Seek(_played);
        _bufferedFrames = 0;
        _position = 0;
        _isEmpty = false;
    }
}
