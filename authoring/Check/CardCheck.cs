using Authoring.Build;
using Authoring.Config;

namespace Authoring.Check;

/// <summary>Checks that the skill cards of the wood name a skill of the program, and of an older one.</summary>
internal static class CardCheck
{
    public static void Run(RecordReader records, ProgramNames? older, Faults faults)
    {
        foreach (var card in records.All.Where(static record => record.Factory is AdvSkillCardFactory))
            if (card.Element.Attribute("codeName") is { } name && FaultOf(name.Value, older) is { } fault)
                faults.Add(card.PlaceOf(name), $"codeName: {fault}");
    }

    private static string? FaultOf(string name, ProgramNames? older) =>
        typeof(Adv.AdvSkillBase).Assembly.GetType($"Adv.{name}") is { } skill && skill.IsSubclassOf(typeof(Adv.AdvSkillBase)) ? older?.FaultOf(skill) : $"there is no skill '{name}'";
}
