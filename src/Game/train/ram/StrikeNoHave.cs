namespace Plume;

/// <summary>A ram would help, but there is none.</summary>
public class StrikeNoHave(InnerTrainCtrl owner) : StrikeSteps(owner)
{
    private static readonly int[] Texts = [80601501, 80601977];

    protected override int Count => Texts.Length;

    protected override void Say(int step) => Lua?.OpenStrikeTip?.Invoke(Texts[step], null!, step == Texts.Length - 1);
}
