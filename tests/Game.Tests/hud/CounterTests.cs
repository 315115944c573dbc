namespace Game.Tests.hud;

public sealed class CounterTests : HudTest
{
    private static SceneObject Counter(string name) => Panels.uiCanvas!.Find(name)!;

    [Fact]
    public void The_damage_of_a_card_adds_up_until_another_one_is_played()
    {
        var (counter, events) = (Counter("ImmediateDamage"), Partner.Manager<EventManager>());
        var text = counter.Find("Group/NumBox/Nums")!.Get<Label>()!;
        Hit(30, -1, "a");
        Assert.False(counter.ActiveSelf);
        Hit(30, 1, "a");
        Hit(90, 1, "a");
        Assert.Equal((true, "<sprite=1><sprite=2><sprite=0>"), (counter.ActiveSelf, text.Text));
        Hit(7, 1, "b");
        Assert.Equal("<sprite=7>", text.Text);
        Hit(999_999_989, 1, "b");
        Hit(20, 1, "b");
        Assert.Equal(string.Concat(Enumerable.Repeat("<sprite=9>", 9)), text.Text);
        // The counter hides after 180 steps without a change, and then fades for six frames.
        Step(180);
        Assert.True(counter.ActiveSelf);
        GameLoop.RunFor(0.3f);
        Assert.False(counter.ActiveSelf);

        void Hit(int damage, int cardId, string use)
        {
            events.Broadcast(Enum_Event.Record_Damage, damage, cardId, use);
            Step(1);
        }
    }
}
