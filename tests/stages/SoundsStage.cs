/*
 * Builds a sound desk out of text and then moves a row of bars to the music that is playing.
 * OnCreated gathers markup in one builder and Lua in another; AddButtons writes to both, so a
 * button and its click function come together. Only when Board.Open has made the panel can AddBars
 * find the Bars object and fill _bars, which OnFrame then resizes. The Lua reaches its controls by
 * the names that AddSlider and AddSwitch put together, so both sides must change together.
 */
using System.Text;

namespace Stages;

/// <summary>A mixing board: every sound and piece of music by its record, with the player's sliders and what pushes what down.</summary>
public sealed class SoundsStage : PanelStage
{
    private const int Bars = 48;

    private static readonly string[] Music = ["title", "main", "journey", "battle", "boss", "home", "hush", "victory", "defeat"];
    private static readonly string[] Places = ["fire", "wheels", "station", "rain", "wind", "snow_wind", "sand", "fog"];
    private static readonly string[] Effects =
    [
        "click", "hover", "open", "close", "toggle", "tab", "error", "notice", "reward", "coins", "level_up", "type_tick", "page", "card_draw",
        "card_play", "card_discard", "card_shuffle", "card_ready", "energy_full", "leader_ready", "shovel_swing", "shovel_hit", "bow_draw",
        "bow_loose", "arrow_hit", "lamp_flare", "lamp_shield", "bee_fly", "bee_sting", "bell_heal", "moth_flutter", "bite", "wire_scrape", "toll",
        "mud_hit", "shield_hit", "shield_break", "heal", "stun", "knock", "fall", "dissolve", "whistle", "steam", "brake", "door", "coupling",
        "steps_wood", "steps_gravel", "kettle",
    ];

    /// <summary>
    /// Functions are found by names made of panel, path and event, which is why a loop can build
    /// those of the three sliders. Speech passes 8 to Duck for Music and 4 for Places, and 0 when
    /// it ends. PlayPlace keeps running sounds in playing by name; one that has stopped by itself
    /// counts as not running, so the next click starts a new one. Each slider gets its range before
    /// its value, so that the value is set against 0 to 100.
    /// </summary>
    private const string Script = """
        local sounds = CS.CBus.Instance:GetManager("SoundManager")
        local mixer = sounds:GetAudioMixer("AudioMixer/MixOut Test01")
        local playing = {}

        for _, name in ipairs({ "Music", "Places", "Effects" }) do
          Functions["Sounds_Group_Desk_Slider_" .. name .. "_Slider"] = function(slider, value)
            sounds:SetVolume(name, math.floor(value))
            View.Group_Desk["Txt_" .. name]:SetText(name .. "  " .. math.floor(value))
          end
        end

        function Functions.Sounds_Group_Desk_Toggle_Speech_Toggle(toggle, isOn)
          mixer.Groups.Music:Duck(isOn and 8 or 0, isOn and 0.25 or 0.8)
          mixer.Groups.Places:Duck(isOn and 4 or 0, isOn and 0.25 or 0.8)
        end

        function Functions.Sounds_Group_Desk_Toggle_Indoors_Toggle(toggle, isOn)
          sounds:SetIndoors(isOn)
        end

        -- A place goes on until it is clicked again.
        function PlayPlace(button, name)
          if playing[name] and not playing[name].IsStop then
            playing[name]:Stop()
            playing[name] = nil
          else
            playing[name] = sounds:CreateSound(FindRecord("SoundFactory", name), "")
            playing[name]:Play()
            playing[name]:SetIsLoop(true)
          end
          button:SetColor(playing[name] and "#ffb93e" or "#ffffff")
        end

        function Behaviour.start()
          for _, name in ipairs({ "Music", "Places", "Effects" }) do
            local slider = View.Group_Desk["Slider_" .. name].self
            slider:SetMinAndMaxValue(0, 100, true)
            slider:SetSliderValue(sounds:GetVolume(name))
          end
          PlaySound("title")
        end
        """;

    private readonly float[] _strengths = new float[512];
    private readonly RectLayout[] _bars = new RectLayout[Bars];

    protected override void OnCreated()
    {
        base.OnCreated();
        Board.LoadData();
        var script = new StringBuilder(Script);
        var parts = new StringBuilder("""
            <Object name="Room" rect="center 1920 1080"><Backdrop /><Image sprite="scene/harbour_hush_far" color="#8d93b8" /></Object>
            <Object name="Group_Desk" rect="left top 40 40 440 1000">
              <UIGroup /><Image sprite="ui/panel" kind="Sliced" />
            """);
        AddSlider(parts, "Music", 40);
        AddSlider(parts, "Places", 170);
        AddSlider(parts, "Effects", 300);
        AddSwitch(parts, "Speech", "Somebody speaks", 460);
        AddSwitch(parts, "Indoors", "Behind walls", 540);
        parts.Append("""<Object name="Bars" rect="left top 40 660 360 280" /></Object>""");
        AddButtons(parts, script, "Music", Music, "PlaySound", 40, 5, 60);
        AddButtons(parts, script, "Places", Places, "PlayPlace", 240, 8, 60);
        AddButtons(parts, script, "Effects", Effects, "PlaySound", 380, 7, 76);
        var panel = Board.Open("Sounds", parts.ToString(), script.ToString());
        AddBars(panel.Owner.Find("Group_Desk/Bars")!);
    }

    protected override void OnFrame()
    {
        // The pattern fails on null too, so children without an AudioSource drop out; if several
        // pieces sound at once, the first child counts.
        var music = CBus.Instance.mainGO!.Children.Select(child => child.Get<AudioSource>()).FirstOrDefault(source => source is { GroupName: "Music", IsPlaying: true });
        if (music is null)
            Array.Clear(_strengths);
        else
            music.Spectrum(_strengths);
        // Bars 0, 6 and 12 read entries 2, 4 and 8, and bar 47 reads 456. The lowest bars share
        // entries: 0 to 3 all read 2.
        for (var index = 0; index < Bars; index++)
        {
            // An octave every six bars, as the ear counts.
            var band = _strengths[Math.Min((int)MathF.Pow(2, 1 + index / 6f), _strengths.Length - 1)];
            // Minus 66 decibels ends at the lowest height of 4, minus 30 gives 180, and minus 10
            // or more fills the 280 of the Bars object.
            var height = Math.Clamp((AudioGroup.ToDecibels(band) + 66) * 5, 4, 280);
            // A bar jumps up at once but falls by at most 6 a frame, so short peaks stay visible.
            _bars[index].Height = MathF.Max(height, _bars[index].Height - 6);
        }
    }

    private void AddBars(SceneObject place)
    {
        for (var index = 0; index < Bars; index++)
        {
            var bar = new SceneObject("Bar", place);
            _bars[index] = bar.GetOrAdd<RectLayout>();
            // Pivot and anchors at zero hold one corner still, so OnFrame has to set only Height.
            _bars[index].Pivot = Vector2.Zero;
            _bars[index].AnchorMin = _bars[index].AnchorMax = Vector2.Zero;
            _bars[index].AnchoredPosition = new(index * 7.5f, 0);
            _bars[index].SizeDelta = new(5, 4);
            bar.Add<Image>().Color = Color.FromBits(0xffb93eff);
        }
    }

    private static void AddSlider(StringBuilder parts, string name, int y) => parts.Append($"""
        <Object name="Txt_{name}" rect="left top 40 {y} 360 40"><Label text="{name}" size="28" isBold="true" color="#fff4d6" align="Left" /><UITxt /></Object>
        <Use template="UI/Common/Slider" name="Slider_{name}" rect="left top 40 {y + 44} 360 56" />
        """);

    private static void AddSwitch(StringBuilder parts, string name, string text, int y) => parts.Append($"""
        <Object name="Txt_{name}" rect="left top 40 {y} 260 56"><Label text="{text}" size="25" color="#fff4d6" align="Left" /><UITxt /></Object>
        <Use template="UI/Common/Switch" name="Toggle_{name}" rect="left top 320 {y} 82 56" />
        """);

    /// <summary>
    /// Lays the names out in rows and writes a Lua function for each. Rows are rounded up: 50
    /// effects in 7 columns give 56 / 7 = 8 rows and a height of 8 * 76 + 56 = 664. A name becomes
    /// part of a Lua identifier, so it may hold only letters, digits and underscores.
    /// </summary>
    private static void AddButtons(StringBuilder parts, StringBuilder script, string group, string[] names, string call, int y, int columns, int height)
    {
        var width = 1320 / columns;
        var rows = (names.Length + columns - 1) / columns;
        parts.Append($"""<Object name="Group_{group}" rect="left top 504 {y} 1376 {rows * height + 56}"><UIGroup /><Image sprite="ui/panel" kind="Sliced" />""");
        for (var index = 0; index < names.Length; index++)
        {
            parts.Append($"""
                <Object name="Btn_{names[index]}" rect="left top {30 + index % columns * width} {24 + index / columns * height} {width - 6} {height - 6}">
                  <Image sprite="ui/panel_plain" kind="Sliced" /><ButtonExtension pressedPart="Name" /><UIBtn />
                  <Object name="Name" rect="fill 4 8 4 0"><Label text="{names[index].Replace('_', ' ')}" size="22" smallestSize="18" align="Middle" color="#fff4d6" catchesPointer="false" /></Object>
                </Object>
                """);
            // The leading line break parts this function from the end keyword before it. PlayPlace
            // also takes the button, because it recolours it.
            script.Append($"\nfunction Functions.Sounds_Group_{group}_Btn_{names[index]}_Click(button) {call}({(call == "PlaySound" ? "" : "button, ")}'{names[index]}') end");
        }
        parts.Append("</Object>");
    }
}
