using Game.Tests.hud;

namespace Game.Tests.story;

/// <summary>The first fight of a newcomer, who learns to play a card there.</summary>
public sealed class FirstFightTests() : HudTest(isNewcomer: true)
{
    private static bool IsHeld => OEF.Instance.isSysPause;

    private static void Drag(Vector2 from, Vector2 to)
    {
        Input.MovePointer(from.x, from.y);
        GameLoop.RunFor(0.1f);
        Input.SetButton(0, true);
        GameLoop.RunFor(0.1f);
        Input.MovePointer(to.x, to.y);
        GameLoop.RunFor(0.2f);
        Input.SetButton(0, false);
        GameLoop.RunFor(0.2f);
    }

    private static Vector2 PlaceOf(CardWithCost card) => card.Owner.GetAbove<Canvas>()!.ToScreen(card.Owner.Position);

    [Fact]
    public void The_battle_waits_until_the_shown_card_has_been_played()
    {
        RunUntil(() => IsHeld);
        GameLoop.RunFor(3);
        var lane = new Vector2(1100, 600);
        Drag(lane, lane);
        var (count, shown, other) = (Team.cardSystem.GetHandCardNum(), Hud.GetCard(0)!.item!, Hud.GetCard(1)!.item!);
        Assert.True(IsHeld);

        Drag(PlaceOf(other), lane);
        Assert.True(IsHeld);
        Drag(PlaceOf(shown), lane);
        Assert.False(IsHeld);
        Assert.Equal(count - 1, Team.cardSystem.GetHandCardNum());
        AssertNothingFailed();
    }
}
