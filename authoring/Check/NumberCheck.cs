using System.Globalization;
using System.Xml.Linq;
using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Checks that skills have the numbers that their texts and buffs ask for, and that actions and lines reach all of their events.</summary>
internal sealed class NumberCheck(RecordReader records, Faults faults)
{
    /// <summary>The numbers that a buff can read, from all skills that lead to it.</summary>
    private readonly Dictionary<WrittenRecord, HashSet<string>> _numbersFor = [];

    public void Run()
    {
        foreach (var record in records.All)
            if (record.Factory is SkillFactory)
                CheckSkill(record);
            else if (record.Factory is UnitStateFactory && record.Element.Attribute("customFrameTag") is null)
                CheckFrames(record);
            else if (record.Factory is HomeLineFactory)
                CheckLine(record);
        foreach (var (buff, numbers) in _numbersFor)
            if (buff.Element.Attribute("skillRateTag") is { } tag && !numbers.Contains(tag.Value))
                faults.Add(buff.PlaceOf(tag), $"{tag.Name}: its skill has no number '{tag.Value}'");
    }

    private void CheckSkill(WrittenRecord skill)
    {
        var levels = skill.Rows("skillParamList").ToArray();
        // Texts tell T, in seconds, and buffs read J, in frames.
        foreach (var level in levels)
            if (decimal.TryParse((string?)level.Attribute("skillRateT_SN"), CultureInfo.InvariantCulture, out var seconds)
                && decimal.TryParse((string?)level.Attribute("skillRateJ_SN"), CultureInfo.InvariantCulture, out var frames) && frames != seconds * 60)
                faults.Add(skill.PlaceOf(level), FormattableString.Invariant($"skillRateJ_SN: {seconds} s are {seconds * 60} frames"));
        var numbers = SkillParamFVO.Tags.Where(tag => levels.Any(level => level.Attribute($"skillRate{tag}_SN") is not null)).ToHashSet();
        var shown = skill.Rows("desParamList").Count(row => numbers.Contains((string?)row.Attribute("param") ?? ""));
        foreach (var text in skill.Element.Attributes())
            if (text.Value.Split("#r").Length - 1 is var wanted && wanted > shown)
                faults.Add(skill.PlaceOf(text), $"{text.Name}: it has {wanted} '#r' and {shown} numbers for them");
        var buffs = PartsOf(skill).Where(static part => part.Factory is BuffFactory).ToArray();
        // Buffs can also note numbers for later ones.
        numbers.UnionWith(buffs.SelectMany(static buff => buff.Element.Attributes()).Where(static one => one.Name == "tag" || one.Name == "customDataTag").Select(static one => one.Value));
        foreach (var buff in buffs)
            if (!_numbersFor.TryAdd(buff, numbers))
                _numbersFor[buff] = [.. _numbersFor[buff], .. numbers];
    }

    /// <summary>The card, actions and buffs of a skill, without those of other skills and people.</summary>
    private List<WrittenRecord> PartsOf(WrittenRecord skill)
    {
        List<WrittenRecord> parts = [skill];
        for (var index = 0; index < parts.Count; index++)
            parts.AddRange(records.NamedBy(parts[index]).Where(static part => part.Factory is not (SkillFactory or UnitFactory)).Except(parts).ToArray());
        return parts;
    }

    private void CheckFrames(WrittenRecord state)
    {
        // What is no number has been reported while the records were built.
        if (!int.TryParse((string?)state.Element.Attribute("totalFrame") ?? "1", out var last))
            return;
        foreach (var frame in state.Element.Elements().Elements().Attributes("triggerFrame"))
            if (int.TryParse(frame.Value, out var trigger) && trigger > last)
                faults.Add(state.PlaceOf(frame), $"{frame.Name}: the state is over after frame {last}");
    }

    private void CheckLine(WrittenRecord line)
    {
        // Sums of decimal fractions come out a little too large or too small.
        var length = Math.Round(Numbers("roadList", "length").Sum(static piece => piece.Number), 4);
        foreach (var (place, _) in Numbers("meetList", "place").Where(row => row.Number >= length))
            faults.Add(line.PlaceOf(place), $"{place.Name}: the line is over after {length}");
        foreach (var met in line.Rows("meetList").Attributes("eventId"))
            if (records.Get(nameof(AFKEventFactory), met.Value) is { ModName: not (AFKEventFactory.Fight or AFKEventFactory.Pin or AFKEventFactory.Box) } other)
                faults.Add(line.PlaceOf(met), $"{met.Name}: '{other.IdCN}' is no fight, stop or crate");
        if (Numbers("lineMsg", "lineMax").All(row => row.Number < length))
            faults.Add(line.PlaceOf(line.Element), $"lineMax: the line goes on until {length}");

        // What is no number has been reported while the records were built, and NaN is neither too much nor too little.
        IEnumerable<(XAttribute Written, double Number)> Numbers(string list, string name) =>
            line.Rows(list).Attributes(name).Select(static one => (one, double.TryParse(one.Value, CultureInfo.InvariantCulture, out var number) ? number : double.NaN));
    }
}
