namespace Engine;

/// <summary>A skeleton that is made anew from whatever data it is given, and what it begins with.</summary>
internal sealed class Figure
{
    private SkeletonData? data;
    private string startAnimation = "";

    public SkeletonData? Data
    {
        get => data;
        set
        {
            data = value;
            Skeleton = Alive(value) ? new(value) : null;
            Skeleton?.Play(startAnimation);
        }
    }

    public string StartAnimation
    {
        get => startAnimation;
        set
        {
            startAnimation = value;
            Skeleton?.Play(value);
        }
    }

    /// <summary>None without data.</summary>
    public Skeleton? Skeleton { get; private set; }

    /// <summary>The skeleton while its data is loaded.</summary>
    public Skeleton? Shown => Alive(data) ? Skeleton : null;
}
