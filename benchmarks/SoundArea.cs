using System.Diagnostics;
using Engine;
using Stages;

namespace Bench;

/// <summary>What sounds and texts cost in the frame that requests them.</summary>
public sealed class SoundArea : Area
{
    protected override void Measure()
    {
        var board = new PanelBoard();
        board.LoadData();
        var sounds = (SoundManager)CBus.Instance.GetManager("SoundManager")!;
        // With a device, sounds are decoded in the background, as in a real game.
        AudioOutput.HasDevice = true;
        try
        {
            MeasureSounds(sounds);
        }
        finally
        {
            AudioOutput.HasDevice = false;
        }
        var languages = (LanguageManager)CBus.Instance.GetManager("LanguageManager")!;
        var start = Stopwatch.GetTimestamp();
        languages.ChangeLanguage(languages.IsChineseSimplified() ? "en" : "zh");
        languages.ChangeLanguage(languages.IsChineseSimplified() ? "en" : "zh");
        AtMost("texts.language_changed", Stopwatch.GetElapsedTime(start).TotalMilliseconds / 2, "ms", 20);
        var text = board.Lua.Get<Func<string, string>>("Text")!;
        AtMost("texts.text_by_name", Nanoseconds(100_000, count =>
        {
            for (var index = 0; index < count; index++)
                text("Common/Yes");
        }) / 1000, "us", 1);
    }

    private static void MeasureSounds(SoundManager sounds)
    {
        var heard = new float[2048];
        // The first sounds of a run also wait for the compilation of the code that plays them.
        foreach (var name in new[] { "click_1", "title", "main" })
            FirstPlay(sounds, name);
        var times = new[] { "open", "toll_1", "brake", "reward", "heal", "journey", "battle" }.Select(name => FirstPlay(sounds, name)).Order().ToArray();
        AtMost("sound.first_play", times[times.Length / 2], "ms", 1);
        var click = CBus.Instance.GetFactory("SoundFactory")!.GetCA("click", false)!.id;
        AtMost("sound.click", Nanoseconds(2000, count =>
        {
            for (var index = 0; index < count; index++)
            {
                sounds.PlayUISound(UIBgmConfigCA.UISoundType.Null, click);
                OEF.Instance.Update();
            }
        }) / 1000, "us", 20);
        AtMost("sound.mixing_a_second", Nanoseconds(20, count =>
        {
            for (var index = 0; index < count * AudioOutput.Rate / 1024; index++)
                AudioOutput.Mix(heard);
        }) / 1e6, "ms", 20);
    }

    private static double FirstPlay(SoundManager sounds, string name)
    {
        var id = CBus.Instance.GetFactory("SoundFactory")!.GetCA(name, false)!.id;
        var start = Stopwatch.GetTimestamp();
        sounds.CreateSound(id, "")!.Play();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
