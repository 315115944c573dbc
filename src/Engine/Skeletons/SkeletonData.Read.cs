using System.Text.Json;

namespace Engine;

public sealed partial class SkeletonData
{
    /// <summary>Reads a skeleton. Each part is a sprite whose pivot is at the bone, with its size in the skeleton's units.</summary>
    /// <exception cref="InvalidDataException">The text is no valid skeleton; the message says where.</exception>
    public static SkeletonData Read(string text, string name, Func<string, Sprite?> findPart)
    {
        var data = new SkeletonData { Name = name };
        try
        {
            using var document = JsonDocument.Parse(text);
            KeyReader.In("figure", () => data.Read(document.RootElement, findPart));
        }
        catch (JsonException failure)
        {
            throw new InvalidDataException($"line {failure.LineNumber + 1}: it is damaged", failure);
        }
        return data;
    }

    private void Read(JsonElement figure, Func<string, Sprite?> findPart)
    {
        Title = Text(figure, "name") ?? "";
        var bones = new List<BoneData>();
        Bones = bones;
        foreach (var bone in KeyReader.Need(figure, "bones").EnumerateArray())
        {
            var name = Text(bone, "name") ?? "";
            KeyReader.In($"bone '{name}'", () => bones.Add(new(
                name, Text(bone, "parent") is { } parent ? Known(FindBone(parent), parent) : -1,
                Number(bone, "x", 0), Number(bone, "y", 0), Number(bone, "turn", 0), Number(bone, "scale_x", 1), Number(bone, "scale_y", 1))));
        }
        // A string instead of a part refers to the picture of another part.
        foreach (var part in KeyReader.Need(figure, "parts").EnumerateObject())
            _parts[part.Name] = findPart(part.Value.ValueKind == JsonValueKind.String ? part.Value.GetString()! : part.Name);
        if (_parts.Where(static part => part.Value is null).Select(static part => part.Key).ToArray() is { Length: > 0 } missing)
            Log.Warning($"Skeleton '{Name}' has no picture for {string.Join(", ", missing)}.");
        var slots = new List<SlotData>();
        Slots = slots;
        foreach (var slot in KeyReader.Need(figure, "slots").EnumerateArray())
        {
            var name = Text(slot, "name") ?? "";
            KeyReader.In($"slot '{name}'", () => slots.Add(new(
                name, Known(FindBone(Text(slot, "bone") ?? ""), Text(slot, "bone")), Part(Text(slot, "part")), Number(slot, "alpha", 1))));
        }
        // A string instead of an animation refers to another animation.
        foreach (var animation in KeyReader.Need(figure, "animations").EnumerateObject().OrderBy(static animation => animation.Value.ValueKind == JsonValueKind.String))
            KeyReader.In($"animation '{animation.Name}'", () => _animations.Add(animation.Name, animation.Value.ValueKind == JsonValueKind.String
                ? FindAnimation(animation.Value.GetString()) ?? throw new InvalidDataException($"there is no animation '{animation.Value}'")
                : Animation(animation.Name, animation.Value)));
        _animationNames = [.. _animations.Keys];
        FillDefaultSkin();
        foreach (var skin in Entries(figure, "skins"))
            KeyReader.In($"skin '{skin.Name}'", () => _skins.Add(ReadSkin(skin)));
    }

    private SkeletonAnimation Animation(string name, JsonElement from)
    {
        var bones = new List<BoneKeys>();
        foreach (var entry in Entries(from, "bones"))
            KeyReader.In($"bone '{entry.Name}'", () => bones.Add(new(Known(FindBone(entry.Name), entry.Name))
            {
                X = Keys(entry.Value, "x"),
                Y = Keys(entry.Value, "y"),
                Turn = Keys(entry.Value, "turn"),
                ScaleX = Keys(entry.Value, "scale_x"),
                ScaleY = Keys(entry.Value, "scale_y"),
            }));
        var slots = new List<SlotKeys>();
        foreach (var entry in Entries(from, "slots"))
            KeyReader.In($"slot '{entry.Name}'", () => slots.Add(new(Known(FindSlot(entry.Name), entry.Name))
            {
                Part = entry.Value.TryGetProperty("part", out var part) ? KeyReader.Read(part, value => Part(value.GetString())) : null,
                Alpha = Keys(entry.Value, "alpha"),
                Colour = entry.Value.TryGetProperty("colour", out var colour) ? KeyReader.Colours(colour) : null,
                Over = entry.Value.TryGetProperty("over", out var over)
                    ? KeyReader.Read(over, value => value.GetString() is { } other ? Known(FindSlot(other), other) : -1)
                    : null,
            }));
        return new(name, KeyReader.Need(from, "length").GetSingle())
        {
            IsLoop = from.TryGetProperty("loop", out var loop) && loop.GetBoolean(),
            Travel = Number(from, "travel", 0),
            Events = from.TryGetProperty("events", out var events)
                ? [.. events.EnumerateArray().Select(static entry => (entry[0].GetSingle(), entry[1].GetString() ?? "")).OrderBy(static entry => entry.Item1)]
                : [],
            Bones = [.. bones],
            Slots = [.. slots],
        };
    }

    // Contains, for each slot, the parts to replace and the names of those that replace them.
    private Skin ReadSkin(JsonProperty from)
    {
        var skin = new Skin(from.Name);
        foreach (var slot in from.Value.EnumerateObject())
            foreach (var part in slot.Value.EnumerateObject())
                if (FindPart(Part(part.Value.GetString())!) is { } picture)
                    skin.Set(Known(FindSlot(slot.Name), slot.Name), part.Name, picture);
        return skin;
    }

    private void FillDefaultSkin()
    {
        for (var slot = 0; slot < Slots.Count; slot++)
            Show(slot, Slots[slot].Part);
        foreach (var animation in _animations.Values)
            foreach (var keys in animation.Slots)
                foreach (var part in keys.Part is null ? [] : keys.Part.Values)
                    Show(keys.Slot, part);

        void Show(int slot, string? part)
        {
            if (part is not null && FindPart(part) is { } picture)
                DefaultSkin.Set(slot, part, picture);
        }
    }

    private string? Part(string? name) => name is null || _parts.ContainsKey(name) ? name : throw new InvalidDataException($"there is no part '{name}'");

    private static int Known(int index, string? name) => index >= 0 ? index : throw new InvalidDataException($"there is no '{name}'");

    private static Keys<float>? Keys(JsonElement from, string name) => from.TryGetProperty(name, out var list) ? KeyReader.Numbers(list) : null;

    private static string? Text(JsonElement from, string name) => from.TryGetProperty(name, out var value) ? value.GetString() : null;

    private static float Number(JsonElement from, string name, float otherwise) => from.TryGetProperty(name, out var value) ? value.GetSingle() : otherwise;

    private static IEnumerable<JsonProperty> Entries(JsonElement from, string name) =>
        from.TryGetProperty(name, out var entries) ? entries.EnumerateObject().ToArray() : [];
}
