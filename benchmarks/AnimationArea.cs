using System.Numerics;
using Authoring.Build;
using Engine;

namespace Bench;

/// <summary>What moves in every frame: tweens, figures and particles.</summary>
public sealed class AnimationArea : Area
{
    protected override void Measure()
    {
        MeasureTweens();
        GameLoop.Reset();
        MeasureSkeletons();
        GameLoop.Reset();
        MeasureParticles();
    }

    private static void MeasureTweens()
    {
        for (var index = 0; index < 1000; index++)
            Tweens.MoveLocal(new SceneObject(), new(index + 1, 1, 0), 1e6f);
        Frames(200);
        AtMost("animation.tweens_1000_memory", Allocated(() => Frames(100)), "bytes", 0);
        AtMost("animation.tweens_1000_frame", Nanoseconds(500, Frames) / 1e6, "ms", 0.1);
    }

    private static void MeasureSkeletons()
    {
        var picture = new Sprite(new Texture(64, 64));
        var data = SkeletonData.Read(File.ReadAllText(Path.Combine(BundleCommand.FolderOf([], "content"), "art/skeletons/wren.json")), "wren", _ => picture);
        var figures = Enumerable.Range(0, 100).Select(index =>
        {
            var figure = new Skeleton(data);
            figure.Play(data.AnimationNames[index % data.AnimationNames.Count], loop: true);
            return figure;
        }).ToArray();
        var list = new DrawList();
        Play(200);
        AtMost("animation.skeletons_100_memory", Allocated(() => Play(100)), "bytes", 0);
        AtMost("animation.skeletons_100_frame", Nanoseconds(200, Play) / 1e6, "ms", 1);

        void Play(int frames)
        {
            for (; frames > 0; frames--)
            {
                list.Clear();
                foreach (var figure in figures)
                {
                    figure.Advance(Clock.Step);
                    figure.Draw(list, Matrix4x4.Identity, Color.White);
                }
            }
        }
    }

    private static void MeasureParticles()
    {
        var snow = new SceneObject().Add<ParticleSystem>();
        var settings = snow.Settings;
        (settings.Rate, settings.Life, settings.Limit, settings.NoiseStrength) = (1000, 2, 2000, 1);
        var list = new DrawList();
        Fall(300);
        AtMost("animation.particles_2000_memory", Allocated(() => Fall(100)), "bytes", 0);
        AtMost("animation.particles_2000_frame", Nanoseconds(200, Fall) / 1e6, "ms", 1);

        void Fall(int frames)
        {
            for (; frames > 0; frames--)
            {
                Frames(1);
                list.Clear();
                snow.Draw(list);
            }
        }
    }

    private static void Frames(int frames)
    {
        for (; frames > 0; frames--)
            GameLoop.Frame(Clock.Step);
    }
}
