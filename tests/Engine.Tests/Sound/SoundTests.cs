namespace Engine.Tests.Sound;

public class SoundTests : EngineTest
{
    // Half a second of a 440 Hz tone.
    private static readonly byte[] Tone = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", "tone.ogg"));

    [Fact]
    public void A_clip_plays_to_its_end_and_then_frees_its_voice()
    {
        var source = Play(new AudioClip(Tone, "tone"));
        GameLoop.RunFor(0.25);
        Assert.Equal(0.25f, source.Time, 0.05f);
        Assert.True(source.IsPlaying);
        GameLoop.RunFor(0.35);
        Assert.False(source.IsPlaying);
        Assert.Equal(0, AudioOutput.VoiceCount);
    }

    [Fact]
    public void A_loop_has_no_gap()
    {
        var source = Play(new AudioClip(Tone, "tone"), loops: true);
        var heard = new float[44100 * 2];
        AudioOutput.Mix(heard);
        AssertWhole(heard);
        Assert.True(source.IsPlaying);
        source.Owner.SetActive(false);
        // Nothing would ever stop it.
        source.Play();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void Long_clips_loop_without_a_gap_and_seek()
    {
        using var reader = new StreamedReader(new AudioClip(Tone, "tone")) { Loops = true };
        var heard = new float[44100 * 2];
        for (var done = 0; done < heard.Length; done += 2 * reader.Read(heard.AsSpan(done, Math.Min(1000, heard.Length - done)))) { }
        AssertWhole(heard);
        reader.Loops = false;
        reader.Seek(22050 - 100);
        Assert.Equal((100, 0), (reader.Read(heard), reader.Read(heard)));
    }

    /// <summary>Music continues at the place where it was stopped.</summary>
    [Fact]
    public async Task Every_piece_of_music_goes_on_from_every_place()
    {
        var files = Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Sound", "music"));
        Assert.NotEmpty(files);
        await Parallel.ForEachAsync(files, async (file, _) =>
        {
            var clip = new AudioClip(File.ReadAllBytes(file), Path.GetFileName(file));
            var places = Enumerable.Range(0, 100).Select(index => clip.FrameCount * index / 100).Concat([116, 1_822_877, 2_920_387, clip.FrameCount - 1000, clip.FrameCount - 1]);
            foreach (var place in places.Where(place => place < clip.FrameCount))
            {
                var reading = Task.Run(() =>
                {
                    using var reader = clip.OpenAt(place);
                    return (reader.SamplePosition, reader.ReadSamples(new float[16], 0, 16));
                });
                Assert.True(await Task.WhenAny(reading, Task.Delay(TimeSpan.FromSeconds(20))) == reading, $"{clip.Name} never comes back from frame {place}.");
                var (found, count) = await reading;
                Assert.True(found == place && count > 0, $"{clip.Name} reads {count} at {found} instead of {place}.");
            }
        });
    }

    [Fact]
    public void A_piece_that_is_taken_up_again_sounds_as_if_it_had_never_stopped()
    {
        var clip = new AudioClip(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", "music", "victory.ogg")));
        var whole = new float[clip.FrameCount * clip.Channels];
        using (var reader = clip.Open())
            for (int done = 0, read; (read = reader.ReadSamples(whole, done, Math.Min(4096, whole.Length - done))) > 0; done += read) { }
        foreach (var place in new[] { 0, 116, 20_000, 176_543, 330_000 })
        {
            using var reader = clip.OpenAt(place);
            var part = new float[1000 * clip.Channels];
            Assert.Equal(part.Length, reader.ReadSamples(part, 0, part.Length));
            Assert.All(part.Zip(whole.Skip(place * clip.Channels)), pair => Assert.Equal(pair.Second, pair.First, 1e-4f));
        }
    }

    [Fact]
    public void Music_that_began_before_there_was_a_device_is_heard_on_it()
    {
        Play(new AudioClip(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", "music", "title.ogg"))), loops: true);
        GameLoop.RunFor(5);
        AudioOutput.HasDevice = true;
        try
        {
            var heard = new float[4096];
            Assert.True(SpinWait.SpinUntil(() =>
            {
                AudioOutput.Mix(heard);
                return heard.Max() > 0;
            }, TimeSpan.FromSeconds(20)));
        }
        finally
        {
            AudioOutput.HasDevice = false;
        }
    }

    /// <summary>The piece is decoded to its end before the device asks for the first sample.</summary>
    [Fact]
    public void Music_that_is_taken_up_again_just_before_its_end_goes_on()
    {
        AudioOutput.HasDevice = true;
        try
        {
            var clip = new AudioClip(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sound", "music", "title.ogg")));
            var source = new SceneObject("music").Add<AudioSource>();
            (source.Clip, source.Loops, source.Time) = (clip, true, clip.Length - 0.02f);
            source.Play();
            Thread.Sleep(300);
            for (var time = 0; time < 5; time++)
                AudioOutput.Mix(new float[4096]);
            Assert.True(source.IsPlaying);
        }
        finally
        {
            AudioOutput.HasDevice = false;
        }
    }

    // 440 Hz crosses zero 880 times a second; silence anywhere would cost some.
    private static void AssertWhole(float[] second)
    {
        var crossings = 0;
        for (var index = 2; index < second.Length; index += 2)
            if (second[index] >= 0 != second[index - 2] >= 0)
                crossings++;
        Assert.InRange(crossings, 870, 890);
    }

    [Fact]
    public void Groups_pan_and_mute_decide_what_is_heard()
    {
        var mixer = AudioMixer.Read("""{"groups":[{"name":"Master"},{"name":"Music","parent":"Master","decibels":-6,"parameter":"MusicVolume"}]}""");
        var source = Play(new AudioClip(Tone, "tone"), loops: true);
        source.Mixer = mixer;
        source.GroupName = "Music";
        source.Pan = 1;
        mixer.SetFloat("MusicVolume", 50);
        AudioOutput.Mix(new float[2048]);
        var heard = new float[4096];
        AudioOutput.Mix(heard);
        Assert.Equal(0, heard.Where((_, index) => index % 2 == 0).Max(MathF.Abs));
        var loud = heard.Max();
        mixer.SetFloat("MusicVolume", 100);
        AudioOutput.Mix(new float[2048]);
        AudioOutput.Mix(heard);
        Assert.Equal(4, heard.Max() / loud, 0.2f);
        source.IsMuted = true;
        AudioOutput.Mix(new float[2048]);
        AudioOutput.Mix(heard);
        Assert.Equal(0, heard.Max());
        Assert.False(mixer.SetFloat("Nothing", 1));
    }

    [Fact]
    public void All_sound_goes_and_comes_back_without_a_click()
    {
        Play(new AudioClip(Tone, "tone"), loops: true);
        var heard = new float[4 * 1024];
        try
        {
            for (var part = 0; part < 4; part++)
            {
                AudioOutput.MasterGain = part is 1 or 2 ? 0 : 1;
                AudioOutput.Mix(heard.AsSpan(part * 1024, 1024));
            }
        }
        finally
        {
            AudioOutput.MasterGain = 1;
        }
        var steps = Enumerable.Range(2, heard.Length - 2).Select(index => MathF.Abs(heard[index] - heard[index - 2])).ToArray();
        Assert.InRange(steps.Max(), 0, steps.Take(1000).Max() * 1.1f);
        Assert.Equal(0, heard.AsSpan(2048, 1024).ToArray().Max(MathF.Abs));
    }

    [Fact]
    public void One_blow_on_five_foes_is_not_five_sounds()
    {
        var clip = new AudioClip(Tone, "shovel_hit_1");
        var sources = Enumerable.Range(0, 5).Select(_ => Play(clip)).ToArray();
        Assert.Single(sources, source => source.IsPlaying);
    }

    [Fact]
    public void The_least_important_of_too_many_sounds_ends()
    {
        var sources = Enumerable.Range('a', 25).Select(letter => Play(new AudioClip(Tone, $"{(char)letter}"), priority: letter == 'c' ? 90 : 80)).ToArray();
        GameLoop.RunFor(0.1);
        Assert.Equal("c", Assert.Single(sources, source => !source.IsPlaying).Clip!.Name);
    }

    [Fact]
    public void A_piece_that_leaves_is_still_heard_while_the_next_one_comes()
    {
        var source = Play(new AudioClip(Tone, "first"), loops: true);
        source.FadeOut = 0.5f;
        source.FadeIn = 0.2f;
        source.Clip = new AudioClip(Tone, "second");
        source.Play();
        GameLoop.RunFor(0.1);
        Assert.Equal((2, 0.1f), (AudioOutput.VoiceCount, MathF.Round(source.Time, 1)));
        GameLoop.RunFor(0.5);
        Assert.Equal(1, AudioOutput.VoiceCount);
    }

    [Fact]
    public void Music_yields_to_a_voice_and_places_make_room()
    {
        var mixer = AudioMixer.Read("""{"groups":[{"name":"Music","yields":{"Voices":8}},{"name":"Voices"},{"name":"Places","most":2}]}""");
        var music = Play(new AudioClip(Tone, "music"), true, mixer, "Music");
        var voice = Play(new AudioClip(Tone, "voice"), true, mixer, "Voices");
        GameLoop.RunFor(0.3);
        Assert.Equal(-8, AudioGroup.ToDecibels(mixer.Groups["Music"].Gain), 0.1f);
        voice.Stop();
        GameLoop.RunFor(1);
        Assert.Equal(1, mixer.Groups["Music"].Gain);
        var places = new[] { "rain", "wind", "fire" }.Select(name =>
        {
            GameLoop.RunFor(0.1);
            return Play(new AudioClip(Tone, name), true, mixer, "Places");
        }).ToArray();
        GameLoop.RunFor(0.1);
        Assert.Equal([false, true, true], places.Select(place => place.IsPlaying));
        Assert.True(music.IsPlaying);
    }

    [Fact]
    public void Many_sounds_are_as_loud_as_a_few_and_never_harsh()
    {
        var mixer = AudioMixer.Read("""{"groups":[{"name":"Battle","crowd":2}]}""");
        var sources = Enumerable.Range('a', 8).Select(letter => Play(new AudioClip(Tone, $"{(char)letter}"), true, mixer, "Battle")).ToArray();
        GameLoop.RunFor(0.5);
        Assert.Equal(0.5f, mixer.Groups["Battle"].Gain, 1e-3f);
        mixer.Groups["Battle"].Decibels = 40;
        var heard = new float[44100];
        AudioOutput.Mix(heard);
        Assert.Equal(0.85f, heard.Max(), 1e-3f);
        foreach (var source in sources.Skip(2))
            source.Stop();
        mixer.Groups["Battle"].Decibels = 0;
        GameLoop.RunFor(1);
        Assert.Equal(1, mixer.Groups["Battle"].Gain);
    }

    [Fact]
    public void The_mix_never_waits_for_a_sound_that_starts()
    {
        Play(new AudioClip(Tone, "over")).Stop();
        AudioOutput.Play(new AudioClip(Tone, "next"), 80, 0, static _ =>
            Assert.True(Task.Run(static () => AudioOutput.Mix(new float[1024])).Wait(TimeSpan.FromSeconds(10))));
    }

    [Fact]
    public void The_spectrum_shows_the_tone_where_it_is()
    {
        var source = Play(new AudioClip(Tone, "tone"), loops: true);
        AudioOutput.Mix(new float[8192]);
        var bands = new float[64];
        source.Spectrum(bands);
        Assert.Equal((int)(440 / (44100 / 128.0)), Array.IndexOf(bands, bands.Max()));
    }

    [Fact]
    public void Bytes_that_are_no_sound_are_refused_by_name() =>
        Assert.Contains("rubbish", Assert.Throws<InvalidDataException>(() => new AudioClip([1, 2, 3], "rubbish")).Message);

    private static AudioSource Play(AudioClip clip, bool loops = false, AudioMixer? mixer = null, string group = "", int priority = 80)
    {
        var source = new SceneObject(clip.Name).Add<AudioSource>();
        (source.Mixer, source.GroupName) = (mixer, group);
        source.Clip = clip;
        (source.Loops, source.Priority) = (loops, priority);
        source.Play();
        return source;
    }
}
