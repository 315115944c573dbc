using System.Text.Json;

namespace Engine;

/// <summary>One clip of an <see cref="AnimationSet"/>.</summary>
internal sealed record AnimationState(string Name, float Length, bool IsLoop, float Speed)
{
    public (string Path, string Property, JsonElement Keys)[] Tracks { get; private init; } = [];

    /// <summary>Time, method, and the argument if there is one.</summary>
    public (float Time, string Method, string? Argument)[] Events { get; private init; } = [];

    public AnimationStep[] Next { get; private init; } = [];

    public static AnimationState Read(string name, JsonElement from)
    {
        var length = KeyReader.Need(from, "length").GetSingle();
        if (!(length > 0))
            throw new InvalidDataException("its length must be more than 0");
        return new(name, length, from.TryGetProperty("loop", out var loop) && loop.GetBoolean(), from.TryGetProperty("speed", out var speed) ? speed.GetSingle() : 1)
        {
            // The type of the keys is known only once they are bound to an object.
            Tracks = from.TryGetProperty("tracks", out var tracks)
                ? [.. tracks.EnumerateObject().SelectMany(static thing => thing.Value.EnumerateObject().Select(track => (thing.Name, track.Name, track.Value.Clone())))]
                : [],
            Events = from.TryGetProperty("events", out var events)
                ? [.. events.EnumerateArray().Select(static entry => (entry[0].GetSingle(), entry[1].GetString()!, entry.GetArrayLength() > 2 ? entry[2].ToString() : null)).OrderBy(static entry => entry.Item1)]
                : [],
            Next = AnimationStep.Read(from, "next"),
        };
    }
}
