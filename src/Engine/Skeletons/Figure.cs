namespace Engine;

/// <summary>Creates a skeleton whenever its data changes, and starts its first animation.</summary>
internal sealed class Figure
{
    private SkeletonData? _data;
    private string _startAnimation = "";

    public SkeletonData? Data
    {
        get => _data;
        set
        {
            _data = value;
            Skeleton = Alive(value) ? new(value) { Skin = value.FindSkin(Skin) } : null;
            Skeleton?.Play(_startAnimation);
        }
    }

    public string StartAnimation
    {
        get => _startAnimation;
        set
        {
            _startAnimation = value;
            Skeleton?.Play(value);
        }
    }

    public string Skin
    {
        get;
        set
        {
            field = value;
            Skeleton?.Skin = Skeleton.Data.FindSkin(value);
        }
    } = "";

    /// <summary>None without data.</summary>
    public Skeleton? Skeleton { get; private set; }

    /// <summary>The skeleton while its data is loaded.</summary>
    public Skeleton? Shown => Alive(_data) ? Skeleton : null;
}
