namespace tarn.home;

/// <summary>The named counters of a character.</summary>
public class FlagPart : CharacterPart
{
    private readonly Dictionary<string, int> _flags = [];

    public override enPart type => enPart.flag;

    public void SetFlag(string flag, int value, bool levelTemp = false) => _flags[flag] = value;

    public void AddFlag(string flag, int value) => _flags[flag] = GetFlag(flag) + value;

    public int GetFlag(string flag) => _flags.GetValueOrDefault(flag);

    public override void OnDestroy() => _flags.Clear();
}
