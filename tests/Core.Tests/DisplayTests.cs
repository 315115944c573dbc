using QV.Core.Extend;
using QV.Core.Network.Download.Protocol.Data;
using QV.Core.Utils;
using static QV.Core.Utils.UtilsTime;

namespace QV.Core.Tests;

public class DisplayTests : IDisposable
{
    private sealed class Speed(float speed, long time) : IDownloadSpeed
    {
        public long TotalCostTime => time;
        public float CalcDownloadSpeed() => speed;
    }

    public void Dispose()
    {
        Clock = TimeProvider.System;
        GC.SuppressFinalize(this);
    }

    [Theory]
    [InlineData(999, "999ms", "999ms", "999ms", "999ms")]
    [InlineData(5500, "5s 500ms", "5s", "5s 500ms", "5s 500ms")]
    [InlineData(61001, "1m 1s 1ms", "1m", "1m 1s", "1m 1s 1ms")]
    [InlineData(3600000, "1h 0m 0s 0ms", "1h", "1h 0m", "1h 0m 0s")]
    [InlineData(3725004, "1h 2m 5s 4ms", "1h", "1h 2m", "1h 2m 5s")]
    public void Durations_are_shown_in_the_given_number_of_units(long time, string full, string shortest, string two, string three)
    {
        Assert.Equal(
            [full, shortest, shortest, two, three, full],
            [ConvertToDisplayTime(time), ConvertToDisplayTime(time, true), .. Enumerable.Range(1, 4).Select(depth => ConvertToDisplayTime(time, false, depth))]);
        Assert.Equal(time < 1000 ? full : "", ConvertToDisplayTime(time, false, 5));
    }

    [Fact]
    public void Dates_follow_the_clock_and_its_time_zone()
    {
        // 23:30 in UTC is 7:30 of the next day in local time.
        Clock = new FixedClock(new DateTimeOffset(2026, 3, 1, 23, 30, 0, TimeSpan.Zero), TimeSpan.FromHours(8));
        var now = GetCurDateTimeTicks();
        Assert.Equal(now + 8 * 3600_000, GetCurDateTimeLocalTicks());
        Assert.Equal("2026/03/02 07:30:00", ConvertByFormat(now, DateFormat.YyyyMmDdHhMmSs));
        Assert.Equal("2026/03/01 23:30:00", ConvertByFormat(now, DateFormat.YyyyMmDdHhMmSs, true, true));
        Assert.Equal("Invalid", ConvertByFormat(0, DateFormat.Ss));
        foreach (var format in new[] { DateFormat.YyyyMmDdHhMmSs, DateFormat.YyyyMmDdHhMmSs_0, DateFormat.YyyyMmDdHhMm })
            Assert.Equal(now, GetDateTimeTicks(ConvertByFormat(now, format), format));
        Assert.Equal(now, GetDateTimeTicks("2026-03-01T23:30:00Z", DateFormat.YyyyMmDdTHhMmSsZ));
        Assert.True(IsBeforeDate("2026/03/02 07:31", DateFormat.YyyyMmDdHhMm));
        Assert.False(IsBeforeDate("2026/03/02 07:30", DateFormat.YyyyMmDdHhMm));
        Assert.Throws<FormatException>(() => IsBeforeDate("soon", DateFormat.YyyyMmDd));
    }

    [Theory]
    // Local midnight of the 2nd is on the 1st in UTC, and that day has begun.
    [InlineData("2026/03/02", "-", true)]
    [InlineData("2026/03/03", "", false)]
    [InlineData("-", "2026/03/03", true)]
    [InlineData("", "2026/03/02", false)]
    public void A_date_range_is_checked_in_UTC_days(string start, string end, bool inside)
    {
        Clock = new FixedClock(new DateTimeOffset(2026, 3, 1, 23, 30, 0, TimeSpan.Zero), TimeSpan.FromHours(8));
        Assert.Equal(inside, CheckDate(start, end, DateFormat.YyyyMmDd));
    }

    [Fact]
    public void Sizes_and_progress_are_shown_in_suitable_units()
    {
        Assert.Equal(
            ["1024.00 Bytes", "1.00 Kb", "1024.00 Kb", "1.00 Mb", "1024.00 Mb", "2.00 Gb"],
            new long[] { 1024, 1025, 1048576, 1048577, 1073741824, 2147483648 }.Select(size => UtilsMath.GetDataDisplaySize(size)));
        Assert.Equal("2.00 Kb/s", UtilsMath.CalcDownloadSpeed(2048, 1000, out var speed));
        Assert.Equal(2048, speed);
        Assert.Equal("[50%] 3/10(512.00 Bytes/1024.00 Bytes) 100.00 Bytes/s",
            UtilsMath.GetDownloadDisplayTxt(3, 10, 512, 1024, new Speed(0.1f, 61000), out var progress));
        Assert.Equal(0.5f, progress);
        Assert.Equal(1, UtilsMath.CalcPercent(12, 10));
        Assert.EndsWith("/s (Rest:5s) (Cost:1m)", UtilsMath.GetDownloadDisplayTxt(3, 10, 512, 1024, new Speed(0.1f, 61000), out _, 63));
        Assert.Equal([true, true, false, false], new[] { 0, 16, 15, -4 }.Select(UtilsMath.IsSquare));
    }

    [Fact]
    public void Palette_colours_repeat_only_after_all_were_used()
    {
        Assert.Equal("#FF7F00FF", ColorEx.ConvertColorToHexStr(new(1, 0.5f, 0, 0)));
        Assert.Equal("#FF07FFF", ColorEx.ConvertColorToHexStrA(new(1, 0, 0.5f, 1)));
        var round = Enumerable.Range(0, 128).Select(_ => ColorEx.GetAvailableColor()).ToArray();
        Assert.Equal(ColorEx.VividGreen, round[^1]);
        Assert.Equal(ColorEx.Colors.Order(Comparer<Engine.Color>.Create((a, b) => a.Bits.CompareTo(b.Bits))), round.Order(Comparer<Engine.Color>.Create((a, b) => a.Bits.CompareTo(b.Bits))));
    }
}
