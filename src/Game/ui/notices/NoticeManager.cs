using System.Collections;
using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

/// <summary>Downloads the notice board, a web page, and parses its notices.</summary>
public partial class NoticeManager : ManagerBase
{
    private static CoroutineManager Routines => Partner.Manager<CoroutineManager>();

    private static readonly NoticeJson AsWritten = new(new() { IncludeFields = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping });

    /// <summary>The notices of the last download, in the page's order.</summary>
    public List<Notice> NoticeList = null!;

    /// <summary>The notice that is being parsed.</summary>
    public Notice _rowtNotice = new();

    public Notice? _currentNotice;

    public override void InitParams()
    {
        base.InitParams();
        NoticeList = [];
    }

    /// <summary>Downloads the page again. The callback gets the number of notices; it doesn't run if the download fails.</summary>
    public void GetNoticeHtml(Action<int>? successCallback)
    {
        Routines.Reg(this, ReadNoticeHtml(Plume.ScriptGuard.Wrap(successCallback, "The notice board fails")));
    }

    /// <summary>The notice at an index, from 0, as JSON; an empty string if there is none.</summary>
    public string GetNoticeData(int index)
    {
        if (index < 0 || index >= NoticeList.Count)
            return "";
        _currentNotice = NoticeList[index];
        return JsonSerializer.Serialize(_currentNotice, AsWritten.Notice);
    }

    /// <summary>Parses one field of the present notice. Fields are numbered from 1.</summary>
    public void AnalysisRichTextMethod(string richText, int field)
    {
        var notice = _rowtNotice;
        switch (field)
        {
            case 1 when ReadFont(richText) is var (color, size, text):
                (notice.color, notice.size, notice.title) = (color, size, text);
                break;
            case 2:
                notice.img = richText.ReplaceLineEndings("");
                break;
            case 3 when ReadFont(richText) is var (_, _, text):
                notice.time = text;
                break;
            case 4:
                notice.img_titile = richText.ReplaceLineEndings("");
                break;
            case 5 when ReadFont(richText) is var (_, _, text):
                notice.left_titile = text;
                break;
            case 6:
                ReadBody(richText.ReplaceLineEndings(""));
                break;
        }
    }

    /// <summary>Adds random mines to the map of the adventure.</summary>
    public void RefreshMapMine(int count) => Adv.GameManager.Inst?.mapCreator?.InitMineCount(count);

    private IEnumerator ReadNoticeHtml(Action<int>? successCallback)
    {
        NoticeList = [];
        var address = GameSetting.Instance.noticePage;
        IEnumerable<string>? notices;
        if (address == "")
            notices = ShippedNotices.Write();
        else
        {
            using var request = WebRequest.Get(address).Send();
            yield return request;
            notices = request.IsHttpError || request.IsNetworkError ? null : BetweenNotices().Split(request.Text);
        }
        if (notices is null)
            yield break;
        // Downloads may overlap, so each one creates its own list.
        NoticeList = [.. notices.Select(Read)];
        successCallback?.Invoke(NoticeList.Count);
    }

    private Notice Read(string text)
    {
        _rowtNotice = new();
        var fields = BetweenFields().Split(text);
        for (var index = 0; index < fields.Length; index++)
            AnalysisRichTextMethod(fields[index], index + 1);
        return _rowtNotice;
    }

    private void ReadBody(string text)
    {
        if (!AnyFont().IsMatch(text))
            Log.Error("No matches found.");
        else if (Font().Match(text) is not { Success: true } font)
            Log.Error("Color and size not found.");
        else
        {
            _rowtNotice.content = font.Groups[3].Value;
            _rowtNotice.color_des = font.Groups[1].Value.Replace("#", "");
            _rowtNotice.size_des = ToSize(font.Groups[2].Value);
        }
    }

    private static (string Color, int Size, string Text)? ReadFont(string text)
    {
        if (Font().Match(text) is { Success: true } font)
            return (font.Groups[1].Value, ToSize(font.Groups[2].Value), font.Groups[3].Value);
        Log.Error("No matching element found.");
        return null;
    }

    private static int ToSize(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var size) ? size : 0;

    [GeneratedRegex(@"\{###\}")]
    private static partial Regex BetweenNotices();

    [GeneratedRegex(@"\{,,,\}")]
    private static partial Regex BetweenFields();

    [GeneratedRegex("""<font[^>]+color="([^"]+)"[^>]+size="([^"]+)".*?>(.+?)</font>""", RegexOptions.IgnoreCase)]
    private static partial Regex Font();

    [GeneratedRegex("<font[^>]+>(.*?)</font>")]
    private static partial Regex AnyFont();

    /// <summary>One notice of the page.</summary>
    public class Notice
    {
        public string title = "";
        public string color = "";
        public int size;
        public string img = "";
        public string time = "";
        public string img_titile = "";
        public string left_titile = "";
        public string content = "";
        public string color_des = "";
        public int size_des;
    }
}

/// <summary>Serialises notices with code that is generated at build time.</summary>
[JsonSerializable(typeof(NoticeManager.Notice))]
internal sealed partial class NoticeJson : JsonSerializerContext;
