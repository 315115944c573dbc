using Engine;
using QV.Core.Common;
using QV.Core.Extend;
using QV.Core.Logs;

namespace QV.Core.Tests;

public class LoggerTests : CoreTest
{
    private sealed class Lamp : ClassExtension
    {
        public void Speak()
        {
            Info("silent {0}", 1);
            Warning("silent {0}", 1);
            Error("out of {0}", "oil");
        }
    }

    [Fact]
    public void Every_level_has_its_own_tag_colour_and_log_type()
    {
        Logger.Error("");
        var number = Logger.LogNo;
        Logger.Error("one\ntwo");
        Logger.BuildWarningLog("three");
        new Lamp().Speak();
        this.Error("{0}", "four");
        Assert.Equal(
        [
            ($"<color=\"#FF6EB4FF\">[E] [{number + 1}] one</color>{Environment.NewLine}<color=\"#FF6EB4FF\">[E] [{number + 1}] two</color>", LogType.Error),
            ($"<color=\"cyan\">[W] [{number + 2}] three</color>", LogType.Warning),
            ($"<color=\"#FF6EB4FF\">[E] [{number + 3}] [Lamp] out of oil</color>", LogType.Error),
            ($"<color=\"#FF6EB4FF\">[E] [{number + 4}] [LoggerTests] four</color>", LogType.Error),
        ], Lines);
    }

    [Fact]
    public void Long_texts_are_truncated()
    {
        var part = new string('x', 300);
        Logger.Info($"{part}\n{part}\n{part}");
        Logger.Info(new string('y', 600));
        var shown = Lines.Select(line => line.Text.Split(Environment.NewLine)).ToArray();
        Assert.Equal(3, shown[0].Length);
        Assert.EndsWith(part + "</color>", shown[0][0]);
        Assert.EndsWith(part + " ...</color>", shown[0][1]);
        Assert.EndsWith("] ......</color>", shown[0][2]);
        Assert.EndsWith(" " + new string('y', 512) + " ...</color>", shown[1][0]);
    }

    [Fact]
    public void Lines_from_several_threads_get_unique_numbers()
    {
        var first = Logger.LogNo;
        Parallel.For(0, 20_000, index => Logger.Info("line " + index));
        Assert.Equal(first + 20_000, Logger.LogNo);
        Assert.Equal(20_000, Lines.Select(line => line.Text.Split('[', ']')[3]).Distinct().Count());
        Assert.Equal(20_000, Lines.Select(line => line.Text.Split("line ")[1]).Distinct().Count());
    }
}
