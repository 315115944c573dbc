namespace Engine;

/// <summary>Sprites that share one texture, found by name in any letter case.</summary>
public sealed class SpriteAtlas(Texture texture) : Asset
{
    private readonly Dictionary<string, Sprite> _sprites = new(StringComparer.OrdinalIgnoreCase);

    public Texture Texture { get; } = texture;

    public Sprite? Get(string name) => _sprites.GetValueOrDefault(name);

    internal void Add(Sprite sprite) => _sprites[sprite.Name] = sprite;

    protected override void OnUnload()
    {
        foreach (var sprite in _sprites.Values)
            sprite.Unload();
        Texture.Unload();
    }
}
