using System.Collections;

public partial class Unit
{
    private readonly List<Sound> _bindSound = [];

    // The unit's voice lines for the first fight and for later ones, loaded on first use.
    private readonly List<int> _attack_list = [];
    private readonly List<int> _advance_list = [];

    /// <summary>Adds a sound that stops with the running action.</summary>
    public void AddBindSound(Sound sound) => _bindSound.Add(sound);

    public void RemoveBindSound(Sound sound) => _bindSound.Remove(sound);

    public void RemoveAllBindSound()
    {
        // A sound removes itself from the list when it stops.
        for (var index = _bindSound.Count - 1; index >= 0; index--)
            _bindSound[index].Stop();
    }

    /// <summary>A random voice line for "Attack" or "Advance"; -1 when the unit has none.</summary>
    public int GetBattleSound(string soundType)
    {
        if (_attack_list.Count == 0)
            ReadVoices();
        var sounds = soundType == "Attack" ? _attack_list : _advance_list;
        return sounds.Count == 0 ? -1 : sounds[(int)(sounds.Count * SafeMath.RandomUnsafe())];
    }

    private void ReadVoices()
    {
        _advance_list.Clear();
        if (ca.GetValue("fileList") is not IList { Count: > 0 } files || Value(files[0], "file") is not FactoryOrder file)
            return;
        if (file.GetCA<DynamicCA>()?.GetValue("BattleAudio") is not IList entries)
            return;
        foreach (var entry in entries)
            if (Value(entry, "id2") is FactoryOrder { id: var id })
                (Value(entry, "AudioType") switch { "Attack" => _attack_list, "Advance" => _advance_list, _ => null })?.Add(id);
    }

    private static object? Value(object? row, string key) => (row as IDictionary<string, object?>)?.Get(key);
}
