namespace tarn.home;

/// <summary>The tags of a character.</summary>
public class TagPart : CharacterPart
{
    /// <summary>Marks a character that must not be interrupted, as while the player's orders last.</summary>
    public const string Busy = "不能打断";

    private readonly Dictionary<string, int> _tags = [];

    public override enPart type => enPart.tag;

    public void Add(string key, int value) => _tags[key] = value;

    public int Find(string key) => key == Busy && master.IsSent ? 1 : _tags.GetValueOrDefault(key);

    /// <summary>Sets the tag to 0, but keeps it.</summary>
    public void Delete(string key)
    {
        if (_tags.ContainsKey(key))
            _tags[key] = 0;
    }

    public bool IsHaveTag(string key) => key == Busy && master.IsSent || _tags.ContainsKey(key);

    public override void OnDestroy() => _tags.Clear();
}
