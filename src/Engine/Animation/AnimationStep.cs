using System.Text.Json;

namespace Engine;

/// <summary>A transition from one state to another.</summary>
/// <param name="If">A switch or trigger that must be set.</param>
/// <param name="IfNot">A switch that must not be set.</param>
/// <param name="At">The number of loops of the state that must have been played.</param>
internal sealed record AnimationStep(string To, string? If, string? IfNot, float At)
{
    public static AnimationStep[] Read(JsonElement from, string name) => !from.TryGetProperty(name, out var steps) ? [] :
        [.. steps.EnumerateArray().Select(static step => new AnimationStep(
            KeyReader.Need(step, "to").GetString()!, Text(step, "if"), Text(step, "ifNot"), step.TryGetProperty("at", out var at) ? at.GetSingle() : 0))];

    private static string? Text(JsonElement from, string name) => from.TryGetProperty(name, out var value) ? value.GetString() : null;
}
