namespace tarn.home;

/// <summary>The tags of a character.</summary>
public class TagPart : CharacterPart
{
    /// <summary>Marks a character that must not be interrupted.</summary>
    public const string Busy = "不能打断";

    private readonly Dictionary<string, int> _tagsDic = [];

    public override enPart type => enPart.tag;

    public void Add(string key, int value) => _tagsDic[key] = value;

    public int Find(string key) => _tagsDic.GetValueOrDefault(key);

    /// <summary>Sets the tag to 0, but keeps it.</summary>
    public void Delete(string key)
    {
        if (_tagsDic.ContainsKey(key))
            _tagsDic[key] = 0;
    }

    public bool IsHaveTag(string key) => _tagsDic.ContainsKey(key);

    public override void OnDestroy() => _tagsDic.Clear();
}
