/// <summary>A holder of a bundle: a string, or a weakly referenced object that holds while it is alive.</summary>
public readonly struct GCKeyStruct : IResGCKey
{
    public readonly string? name;
    public readonly bool isSimple;
    public readonly WeakReference? wr;

    /// <summary>Whether the holder stays until it is released explicitly.</summary>
    public readonly bool menualReleaseOnly;

    public GCKeyStruct(object? target, bool manualReleaseOnly)
    {
        name = target as string;
        isSimple = name is not null;
        wr = isSimple ? null : new WeakReference(target);
        this.menualReleaseOnly = manualReleaseOnly;
    }

    public object? GetValue() => isSimple ? name : wr!.Target;

    /// <summary>Whether the holder was an object that no longer exists.</summary>
    public bool IsReleased => !isSimple && !Alive(wr?.Target);

    public override string ToString()
    {
        var text = isSimple ? name : wr?.Target switch
        {
            null => "[WeakReference Released]",
            Product product => "[Product]" + product,
            ManagerBase manager => "[Manager]" + manager,
            Plume.LuaBehaviour panel => "[LuaBHV]" + panel,
            var other => "[object]" + other,
        };
        return menualReleaseOnly ? "【强】" + text : text!;
    }

    /// <summary>Whether a key refers to this holder.</summary>
    internal bool Is(object key) => isSimple ? key is string text && text == name : ReferenceEquals(wr!.Target, key);

    /// <summary>Unwraps a key: a boxed holder stands for its string or its object.</summary>
    internal static object? Meaning(object? key) => key is GCKeyStruct boxed ? boxed.GetValue() : key;
}
