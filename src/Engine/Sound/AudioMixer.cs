using System.Text.Json;

namespace Engine;

/// <summary>A tree of groups with named parameters for the settings.</summary>
public sealed class AudioMixer : Asset
{
    private const float SecondsThroughDoor = 0.5f;

    private readonly Dictionary<string, AudioGroup> _groups = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, AudioGroup> _parameters = [];

    /// <summary>Groups by name, parents before their children.</summary>
    public IReadOnlyDictionary<string, AudioGroup> Groups => _groups;

    public AudioGroup Add(string name, string? parent = null, float decibels = 0)
    {
        var group = new AudioGroup(name, parent is null ? null : _groups[parent]) { Decibels = decibels };
        return _groups[name] = group;
    }

    /// <summary>Gives a group's slider a parameter name for the settings.</summary>
    public void Expose(string parameter, string group) => _parameters[parameter] = _groups[group];

    /// <summary>Sets a slider by its parameter name, 0 to 100; false for an unknown name.</summary>
    public bool SetFloat(string parameter, float value)
    {
        if (!_parameters.TryGetValue(parameter, out var group))
            return false;
        group.Percent = value;
        return true;
    }

    public bool GetFloat(string parameter, out float value)
    {
        var known = _parameters.TryGetValue(parameter, out var group);
        value = known ? group!.Percent : 0;
        return known;
    }

    /// <summary>Sets whether the listener is indoors, where groups with <see cref="AudioGroup.BehindWalls"/> sound muffled.</summary>
    public void SetIndoors(bool isIndoors)
    {
        foreach (var group in _groups.Values)
        {
            if (group.BehindWalls is not { LowPass: > 0 } walls)
                continue;
            group.LowPass = isIndoors ? walls.LowPass : 0;
            group.Duck(isIndoors ? walls.Decibels : 0, SecondsThroughDoor);
        }
    }

    /// <summary>
    /// Reads {"groups": [{"name", "parent", "decibels", "parameter", "most", "crowd",
    /// "yields": {"other group": decibels}, "behindWalls": {"lowPass", "decibels"}}]}.
    /// </summary>
    /// <exception cref="InvalidDataException">The text is no mixer.</exception>
    public static AudioMixer Read(string text, string name = "")
    {
        var mixer = new AudioMixer { Name = name };
        try
        {
            using var document = JsonDocument.Parse(text);
            foreach (var entry in document.RootElement.GetProperty("groups").EnumerateArray())
            {
                var group = entry.GetProperty("name").GetString()!;
                mixer.Add(
                    group,
                    entry.TryGetProperty("parent", out var parent) ? parent.GetString() : null,
                    entry.TryGetProperty("decibels", out var decibels) ? decibels.GetSingle() : 0);
                if (entry.TryGetProperty("parameter", out var parameter))
                    mixer.Expose(parameter.GetString()!, group);
                if (entry.TryGetProperty("most", out var most))
                    mixer._groups[group].Most = most.GetInt32();
                if (entry.TryGetProperty("crowd", out var crowd))
                    mixer._groups[group].Crowd = crowd.GetInt32();
                if (entry.TryGetProperty("behindWalls", out var walls))
                    mixer._groups[group].BehindWalls = (walls.GetProperty("lowPass").GetSingle(), walls.GetProperty("decibels").GetSingle());
            }
            foreach (var entry in document.RootElement.GetProperty("groups").EnumerateArray())
                if (entry.TryGetProperty("yields", out var others))
                    foreach (var other in others.EnumerateObject())
                        mixer._groups[entry.GetProperty("name").GetString()!].YieldTo(mixer._groups[other.Name], other.Value.GetSingle());
        }
        catch (Exception failure) when (failure is JsonException or KeyNotFoundException or InvalidOperationException or FormatException)
        {
            throw new InvalidDataException($"Sound mixer '{name}' can't be read: {failure.Message}", failure);
        }
        return mixer;
    }
}
