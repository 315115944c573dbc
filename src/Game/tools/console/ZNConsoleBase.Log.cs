public partial class ZNConsoleBase
{
    /// <summary>Messages in the game's log with these prefixes are ignored.</summary>
    public List<string> ignoreLogPrefixList = ["<color=#cc00cc>LUA", "<color=yellow>引导Log", "<color=#00ff00ff>服务器", "<color=cyan>Plume"];

    /// <summary>A limit is needed, since the console receives the game's log for as long as it runs.</summary>
    private const int EntriesKept = 10000;

    // The length of each text in the output, so that the oldest one can be removed.
    private readonly Queue<int> _written = new([Banner.Length]);

    /// <summary>Writes a line; errors are also sent to the remote console.</summary>
    public void Log(string text, LogType type, bool isShowPrompt)
    {
        isLogChange = true;
        var said = isShowPrompt ? GetSelectedName() + text : text;
        Write((isShowPrompt ? "\r\n" : "\r\n        ") + said);
        codeList.Add($"{DateTime.Now}:{said}");
        if (codeList.Count > EntriesKept)
            codeList.RemoveAt(0);
        if (type == LogType.Error && _is_start)
            SendToRemote(text);
    }

    /// <summary>The prompt.</summary>
    public string GetSelectedName() => (reg?.ToString() ?? "null") + ">";

    public string GetStringWithColor(object text, Color color) => text.ToString() ?? "";

    private void Write(string text)
    {
        output.Append(text);
        _written.Enqueue(text.Length);
        if (_written.Count > EntriesKept)
            output.Remove(0, _written.Dequeue());
    }

    private void ClearLog()
    {
        codeList.Clear();
        output.Clear();
        _written.Clear();
    }

    private void HearLog(string message, string stack, LogType type)
    {
        if (type is LogType.Error or LogType.Exception)
            Log(message + "\n" + stack, LogType.Error, false);
        else if (curStatus == ConsoleStatus.Close)
            return;
        else if (type == LogType.Warning)
            Log("[警告]" + message, LogType.Warning, false);
        else if (type == LogType.Log && !ignoreLogPrefixList.Exists(prefix => message.StartsWith(prefix, StringComparison.Ordinal)))
            Log(message, LogType.Log, false);
    }
}
