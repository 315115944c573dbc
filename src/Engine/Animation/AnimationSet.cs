using System.Text.Json;

namespace Engine;

/// <summary>The named states of an <see cref="Animator"/>: what each animates, and the transitions between them.</summary>
/// <remarks>
/// As a text:
/// <code>
/// { "states": {
///     "open": { "length": 0.4, "speed": 1,
///       "tracks": { "": { "scale": [[0, 0.8], [0.4, 1, "line"]] }, "Panel/Title": { "alpha": [[0, 0], [0.2, 1]], "Text.FontSize": [[0, 20], [0.4, 28]] } },
///       "events": [[0.1, "PlaySound", "sound/effects/open"]],
///       "next": [{ "to": "idle", "at": 1 }, { "to": "walk", "if": "isMove" }, { "to": "idle", "ifNot": "isMove" }] } },
///     "idle": { "length": 2, "loop": true } },
///   "always": [{ "to": "hit", "if": "hurt" }] }
/// </code>
/// The first state is where an animator begins. Tracks name an object below the animator's own and then a property: position, rotation,
/// scale, active, alpha, colour, fill, or "Component.Property". Values are written as in templates.
/// </remarks>
public sealed class AnimationSet
{
    private readonly OrderedDictionary<string, AnimationState> states = [];

    private AnimationSet() { }

    public IReadOnlyList<string> StateNames => [.. states.Keys];

    internal AnimationState? First => states.Count == 0 ? null : states.GetAt(0).Value;

    internal AnimationStep[] Always { get; private set; } = [];

    /// <exception cref="InvalidDataException">The text is no set; the message says where.</exception>
    public static AnimationSet Read(string text)
    {
        var set = new AnimationSet();
        try
        {
            using var document = JsonDocument.Parse(text);
            KeyReader.In("animation", () =>
            {
                foreach (var state in KeyReader.Need(document.RootElement, "states").EnumerateObject())
                    KeyReader.In($"state '{state.Name}'", () => set.states.Add(state.Name, AnimationState.Read(state.Name, state.Value)));
                set.Always = AnimationStep.Read(document.RootElement, "always");
            });
        }
        catch (JsonException failure)
        {
            throw new InvalidDataException($"line {failure.LineNumber + 1}: it is damaged", failure);
        }
        return set;
    }

    internal AnimationState? Find(string? name) => name is not null && states.TryGetValue(name, out var state) ? state : null;
}
