/// <summary>Writes the notices that come with the game as the notice board's page has them, the newest first, for use without a server.</summary>
internal static class ShippedNotices
{
    public static IEnumerable<string> Write()
    {
        var factory = Partner.Factory<NoticeFactory>();
        return factory.GetFactoryData().dataDic.Keys.OrderDescending().Select(id => factory.GetCA(id, false)).OfType<NoticeCA>().Select(Write);
    }

    // The parser removes line breaks, so they are escaped.
    private static string Write(NoticeCA notice) => string.Join("{,,,}",
        Font("#fff4d6", 28, notice.mainTitle),
        notice.resStr,
        Font("#b9c3e2", 20, notice.beginTime),
        "",
        Font("#fff4d6", 25, notice.subhead),
        Font("#2b2440", 25, (notice.GetValue("text") as string ?? "").Replace("\n", "\\n")));

    private static string Font(string color, int size, string text) => $"<font color=\"{color}\" size=\"{size}\">{text}</font>";
}
