namespace Engine;

/// <summary>A character's bones, parts and animations.</summary>
public sealed partial class SkeletonData : Asset
{
    private readonly Dictionary<string, Sprite?> _parts = [];
    private readonly List<Skin> _skins = [];
    private readonly OrderedDictionary<string, SkeletonAnimation> _animations = [];
    private string[] _animationNames = [];

    private SkeletonData() { }

    /// <summary>The display name.</summary>
    public string Title { get; private set; } = "";

    /// <summary>Parents before their children.</summary>
    public IReadOnlyList<BoneData> Bones { get; private set; } = [];

    /// <summary>Back to front.</summary>
    public IReadOnlyList<SlotData> Slots { get; private set; } = [];

    public IReadOnlyList<string> AnimationNames => _animationNames;

    /// <summary>The parts of each slot that need no other skin.</summary>
    public Skin DefaultSkin { get; private set; } = new("default");

    public SkeletonAnimation? FindAnimation(string? name) => name is not null && _animations.TryGetValue(name, out var found) ? found : null;

    /// <summary>The skin of a name, "default" included, or none.</summary>
    public Skin? FindSkin(string name) => name == DefaultSkin.Name ? DefaultSkin : _skins.Find(skin => skin.Name == name);

    /// <summary>The slot's index, or −1.</summary>
    public int FindSlot(string name)
    {
        for (var index = 0; index < Slots.Count; index++)
            if (Slots[index].Name == name)
                return index;
        return -1;
    }

    internal int FindBone(string name)
    {
        for (var index = 0; index < Bones.Count; index++)
            if (Bones[index].Name == name)
                return index;
        return -1;
    }

    internal Sprite? FindPart(string name) => _parts.GetValueOrDefault(name);
}
