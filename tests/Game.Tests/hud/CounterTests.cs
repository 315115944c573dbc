namespace Game.Tests.hud;

public sealed class CounterTests : HudTest
{
    private static SceneObject Counter(string name) => Panels.uiCanvas!.Find(name)!;

    [Fact]
    public void Older_calls_make_room_for_the_next()
    {
        for (var call = 0; call < 3; call++)
            ((EffectBase)Partner.Factory<EffectFactory>().Produce("出招")!).Excute();
        GameLoop.RunFor(0.3f);
        Assert.Equal([-192, -96, 0], Counter("CutIn").Children.Select(static call => MathF.Round(call.LocalPosition.y)));
    }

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
        // Whatever comes while it fades is seen.
        Step(181);
        GameLoop.RunFor(0.05f);
        Hit(7, 1, "c");
        Assert.Equal(1, counter.Get<CanvasGroup>()!.Alpha);
        // The counter hides after 180 steps without a change, and then fades for six frames.
        Step(180);
        Assert.True(counter.ActiveSelf);
        GameLoop.RunFor(0.3f);
        Assert.False(counter.ActiveSelf);
        // What is hidden must not fade, or the next hit would vanish with it.
        Step(181);
        Hit(7, 1, "d");
        GameLoop.RunFor(0.3f);
        Assert.True(counter.ActiveSelf);

        void Hit(int damage, int cardId, string use)
        {
            events.Broadcast(Enum_Event.Record_Damage, damage, cardId, use);
            Step(1);
        }
    }
}
