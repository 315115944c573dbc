namespace Engine;

/// <summary>One clip on its way to the loudspeakers. The main thread sets its values, the sound thread reads them.</summary>
internal sealed class Voice : IDisposable
{
    private const int Chunk = 512;

    private readonly IClipReader reader;
    private readonly float[] waiting = new float[Chunk * 2];
    private readonly float[] heard = new float[1024];
    private int waitingFrames;
    private double place;
    private float lastLeft, lastRight;
    private float leftGain = -1, rightGain;
    private float softLeft, softRight;
    private int heardPlace;
    private long played;
    private volatile float seekTo = -1;
    private bool isEmpty;
    private float presence = -1;

    public Voice(AudioClip clip, int priority, float from)
    {
        Clip = clip;
        Priority = priority;
        reader = clip.IsStreamed ? new StreamedReader(clip) : new UnpackedReader(clip);
        if (from > 0)
            Go(from);
    }

    public AudioClip Clip { get; }
    public int Priority { get; }
    public double StartedAt { get; init; }

    public float Gain { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public float Pan { get; set; }
    public bool Loops { get; set; }
    public AudioGroup? Group { get; set; }
    public volatile bool IsPaused;
    public volatile bool IsDone;
    private volatile bool isStopping;

    /// <summary>Seconds to fade in, and to fade out when it is stopped.</summary>
    public float FadeIn { get; set; }
    public float FadeOut { get; set; }

    /// <summary>Whether it is stopped, though it may still be heard for a moment.</summary>
    public bool IsLeaving => isStopping || IsDone;

    public float Time => seekTo is >= 0 and var wanted ? wanted : (float)played / Clip.Rate;

    /// <summary>The last samples that were heard, for the spectrum.</summary>
    public ReadOnlySpan<float> Heard => heard;

    /// <summary>Fades out, within a few milliseconds at least, so that nothing clicks.</summary>
    public void Stop() => isStopping = true;

    public void Seek(float seconds) => seekTo = seconds;

    /// <summary>Adds the voice to the mix and returns false when it has ended.</summary>
    public bool Mix(Span<float> stereo, int rate)
    {
        if (IsDone)
            return false;
        if (seekTo >= 0)
        {
            Go(seekTo);
            seekTo = -1;
        }
        // A pause takes one more stretch in which the sound goes down, so that it doesn't click.
        if (IsPaused && (isStopping || (leftGain <= 0 && rightGain <= 0)))
        {
            if (isStopping)
                End();
            return !isStopping;
        }
        Fade((float)stereo.Length / 2 / rate);
        var gain = IsPaused ? 0 : presence * Gain * (Group?.Gain ?? 1);
        var left = gain * Math.Min(1, 1 - Pan);
        var right = gain * Math.Min(1, 1 + Pan);
        if (leftGain < 0)
            (leftGain, rightGain) = FadeIn > 0 ? (0, 0) : (left, right);
        var frames = stereo.Length / 2;
        var leftStep = (left - leftGain) / frames;
        var rightStep = (right - rightGain) / frames;
        var speed = (double)Pitch * Clip.Rate / rate;
        var soft = Group is { LowPass: > 0 } filtered ? 1 - MathF.Exp(-2 * MathF.PI * filtered.LowPass / rate) : 1;
        for (var frame = 0; frame < frames; frame++)
        {
            if (!Next(speed, out var l, out var r))
            {
                End();
                return false;
            }
            softLeft += (l - softLeft) * soft;
            softRight += (r - softRight) * soft;
            leftGain += leftStep;
            rightGain += rightStep;
            stereo[frame * 2] += softLeft * leftGain;
            stereo[frame * 2 + 1] += softRight * rightGain;
            heard[heardPlace] = softLeft;
            heardPlace = (heardPlace + 1) & (heard.Length - 1);
        }
        (leftGain, rightGain) = (left, right);
        if (!isStopping || presence > 0)
            return true;
        End();
        return false;
    }

    public void Dispose() => reader.Dispose();

    private void Fade(float seconds)
    {
        if (presence < 0)
            presence = FadeIn > 0 ? 0 : 1;
        if (isStopping)
            presence = FadeOut > 0 ? MathF.Max(0, presence - seconds / FadeOut) : 0;
        else if (presence < 1)
            presence = MathF.Min(1, presence + seconds / FadeIn);
    }

    private void End()
    {
        IsDone = true;
        reader.Dispose();
    }

    // Linear interpolation between the two frames around the place that the speed has brought us to.
    private bool Next(double speed, out float left, out float right)
    {
        while (place >= waitingFrames)
        {
            if (waitingFrames > 0)
            {
                lastLeft = waiting[(waitingFrames - 1) * 2];
                lastRight = waiting[(waitingFrames - 1) * 2 + 1];
                place -= waitingFrames;
            }
            waitingFrames = Fill();
            if (waitingFrames == 0)
            {
                left = right = 0;
                return false;
            }
        }
        var index = (int)place;
        var share = (float)(place - index);
        var beforeLeft = index == 0 ? lastLeft : waiting[index * 2 - 2];
        var beforeRight = index == 0 ? lastRight : waiting[index * 2 - 1];
        left = beforeLeft + (waiting[index * 2] - beforeLeft) * share;
        right = beforeRight + (waiting[index * 2 + 1] - beforeRight) * share;
        place += speed;
        return true;
    }

    private int Fill()
    {
        if (isEmpty)
            return 0;
        reader.Loops = Loops;
        var count = reader.Read(waiting);
        if (count < 0)
        {
            // The unpacking has only just begun: a moment of silence, and nothing is lost.
            Array.Clear(waiting);
            return Chunk;
        }
        isEmpty = count == 0;
        played += count;
        if (Loops && played >= Clip.FrameCount)
            played -= Clip.FrameCount;
        return count;
    }

    private void Go(float seconds)
    {
        played = (long)(seconds * Clip.Rate);
        reader.Seek(played);
        waitingFrames = 0;
        place = 0;
        isEmpty = false;
    }
}
