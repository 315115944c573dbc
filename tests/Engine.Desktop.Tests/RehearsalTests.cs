using System.Runtime.CompilerServices;
using Lanternline;
using SDL;

namespace Engine.Desktop.Tests;

public sealed class RehearsalTests
{
    [Fact]
    public void Reads_commands_in_order_of_their_times()
    {
        var (lines, expectsError, isFirstStart) = RehearsalLine.Read(["# a comment", "first start", "at 2 type a #b  # not typed", "", "at 1.5 move 960 540", "expect error", "at 1.5 press"]);
        Assert.True(expectsError && isFirstStart);
        Assert.Equal([("move", "960 540"), ("press", ""), ("type", "a #b")], lines.Select(line => (line.Name, line.Rest)));
    }

    [Theory]
    [InlineData("at 1 jump", "jump")]
    [InlineData("press", "at SECONDS")]
    [InlineData("at 1 move 960", "2 numbers")]
    [InlineData("at 1 key Nothing", "Nothing")]
    [InlineData("at 1 shot", "behind it")]
    public void Names_the_wrong_line(string line, string reason)
    {
        var failure = Assert.Throws<FormatException>(() => RehearsalLine.Read(["at 1 press", line]));
        Assert.Contains("line 2", failure.Message);
        Assert.Contains(reason, failure.Message);
    }

    [Theory]
    [InlineData(1920, 1080, 0, 0, 0, 1080)]
    [InlineData(960, 540, 1920, 1080, 960, 0)]
    [InlineData(1920, 1280, 960, 0, 960, 1180)]
    public void Places_the_pointer_in_windows_of_every_shape(int width, int height, float x, float y, float wantedX, float wantedY) =>
        Assert.Equal((wantedX, wantedY), Rehearsal.ToPixels(x, y, width, height));

    [Fact]
    public void Keys_are_released_when_the_window_loses_the_focus()
    {
        Input.SetKey(Key.A, true);
        new WindowInput(null!).Handle(new() { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST });
        GameLoop.Frame(0);
        Assert.False(Input.KeyHeld(Key.A));
    }

    [Fact]
    public void An_unfinished_word_disappears_when_the_window_loses_the_focus()
    {
        var field = new SceneObject("Field").Add<InputField>();
        field.Label = new SceneObject("Text", field.Owner).Add<Label>();
        PointerEvents.Select(field);
        Input.Draft("huo", 3);
        GameLoop.Frame(0);
        Assert.Equal("huo", field.Label.Text);
        new WindowInput(null!).Handle(new() { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST });
        GameLoop.Frame(0);
        Assert.Equal("", field.Label.Text);
        field.Owner.Destroy();
    }

    [Fact]
    public void Shift_is_held_until_both_keys_are_released()
    {
        var input = new WindowInput((SystemWindow)RuntimeHelpers.GetUninitializedObject(typeof(SystemWindow)));
        var (left, right) = (SDL_Scancode.SDL_SCANCODE_LSHIFT, SDL_Scancode.SDL_SCANCODE_RSHIFT);
        foreach (var (key, isPressed, isHeld) in new[] { (left, true, true), (right, true, true), (left, false, true), (right, false, false) })
        {
            input.Handle(new() { key = { type = isPressed ? SDL_EventType.SDL_EVENT_KEY_DOWN : SDL_EventType.SDL_EVENT_KEY_UP, scancode = key } });
            GameLoop.Frame(0);
            Assert.Equal(isHeld, Input.KeyHeld(Key.Shift));
        }
    }

    [Theory]
    [InlineData(SDL_EventType.SDL_EVENT_FINGER_UP, false)]
    [InlineData(SDL_EventType.SDL_EVENT_FINGER_CANCELED, true)]
    public void A_finger_that_the_system_takes_for_a_gesture_has_let_go(SDL_EventType end, bool isTaken)
    {
        var input = new WindowInput((SystemWindow)RuntimeHelpers.GetUninitializedObject(typeof(SystemWindow)));
        SDL3.SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_EVENTS);
        input.Handle(OfFinger(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, 0));
        // The end of another touch waits behind that of this one.
        SDL3.SDL_PeepEvents([new() { type = (uint)end }, new() { type = (uint)SDL_EventType.SDL_EVENT_FINGER_CANCELED }], SDL_EventAction.SDL_ADDEVENT, default, default);
        input.Handle(OfFinger(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, 0));
        SDL3.SDL_FlushEvents(SDL_EventType.SDL_EVENT_FINGER_DOWN, SDL_EventType.SDL_EVENT_FINGER_CANCELED);
        GameLoop.Frame(0);
        Assert.Equal((true, isTaken), (Input.ButtonReleased(), Input.HasLostFocus));
    }

    [Theory]
    [InlineData(105, 500)]
    [InlineData(112, 0)]
    public void A_finger_may_slip_in_a_tap(float to, float pointer)
    {
        var input = new WindowInput((SystemWindow)RuntimeHelpers.GetUninitializedObject(typeof(SystemWindow)));
        input.Handle(OfFinger(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, 100));
        Input.MovePointer(500, 0);
        // This window has no size, so all movements end at 0.
        input.Handle(OfFinger(SDL_EventType.SDL_EVENT_MOUSE_MOTION, to));
        input.Handle(OfFinger(SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP, to));
        GameLoop.Frame(0);
        Assert.Equal(pointer, Input.Pointer.x);
    }

    [Fact]
    public void Pointer_follows_display_scaling() => Assert.Equal((200f, 1000f), WindowInput.ToPicture(100, 50, 960, 550, 1920, 1100));

    /// <summary>The event of a mouse that is made of a finger.</summary>
    private static SDL_Event OfFinger(SDL_EventType type, float x) => type == SDL_EventType.SDL_EVENT_MOUSE_MOTION
        ? new() { motion = { type = type, which = SDL3.SDL_TOUCH_MOUSEID, x = x } }
        : new() { button = { type = type, which = SDL3.SDL_TOUCH_MOUSEID, x = x, button = (byte)SDLButton.SDL_BUTTON_LEFT, down = type == SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN } };
}
