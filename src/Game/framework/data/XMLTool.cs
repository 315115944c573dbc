using System.Text;
using System.Xml;

namespace R;

/// <summary>Loads and saves the XML files of the config data.</summary>
public static class XMLTool
{
    private static readonly XmlReaderSettings Settings = new() { DtdProcessing = DtdProcessing.Prohibit };

    public static bool echoOn;

    /// <summary>Loads a factory's file from the current data folder.</summary>
    public static XmlDocument Load(string fileName) => Parse(LoadText(fileName));

    /// <summary>Loads a file from a folder, or from the same folder in the patched data once that is installed.</summary>
    public static XmlDocument Load(string folderPath, string fileName, bool isNotHotFix)
    {
        var setting = GameSetting.Instance;
        var path = isNotHotFix || !setting.isDownloadingFinish
            ? folderPath + fileName + ".xml"
            : setting.configPatchAddress + Path.GetDirectoryName(folderPath) + "/" + fileName + ".xml";
        return Parse(Read(path));
    }

    public static void Save(string fileName, XmlDocument document) => document.Save(GameSetting.Instance.configFileAddress + fileName + ".xml");

    public static void Save(string fileName, FactoryData data) => Save(fileName, data.Xmldoc!);

    internal static string LoadText(string fileName)
    {
        var setting = GameSetting.Instance;
        return Read((setting.isDownloadingFinish ? setting.configPatchAddress : setting.configFileAddress) + fileName + ".xml");
    }

    private static string Read(string path)
    {
        var bytes = FileTool.Read(path) ?? throw new FileNotFoundException(path);
        var encoding = DeclaredEncoding(bytes);
        // Almost every file is plain UTF-8 and needs no look at its first bytes.
        if (encoding is UTF8Encoding && bytes.Length > 0 && bytes[0] == '<')
            return encoding.GetString(bytes);
        using var reader = new StreamReader(new MemoryStream(bytes), encoding, detectEncodingFromByteOrderMarks: true);
        return reader.ReadToEnd();
    }

    private static Encoding DeclaredEncoding(byte[] bytes)
    {
        var head = Encoding.ASCII.GetString(bytes, 0, Math.Min(bytes.Length, 100));
        var start = head.IndexOf("encoding=", StringComparison.Ordinal) + 10;
        if (start < 10 || !head.StartsWith("<?xml", StringComparison.Ordinal) || head.IndexOf(head[start - 1], start) is not (> 0 and var end))
            return Encoding.UTF8;
        return Encoding.GetEncoding(head[start..end]);
    }

    private static XmlDocument Parse(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text), Settings);
        var document = new XmlDocument { XmlResolver = null };
        document.Load(reader);
        return document;
    }
}
