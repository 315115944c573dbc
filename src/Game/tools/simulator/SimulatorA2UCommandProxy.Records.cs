using System.Xml;

// Records that the editor has changed.
public partial class SimulatorA2UCommandProxy
{
    private static DataManager Data => Partner.Manager<DataManager>();

    private readonly Dictionary<string, DateTime> _writeTimes = [];

    private static XmlElement ItemOf(string recordXml)
    {
        var document = new XmlDocument();
        document.LoadXml(recordXml);
        return document.SelectSingleNode("//item") as XmlElement ?? throw new FormatException("The record has no item.");
    }

    private static void ReloadProduction(string factoryName, int id, string recordXml)
    {
        if (CBus.Instance.HasFactory(factoryName))
            CBus.Instance.GetFactory(factoryName)!.TakeRow(id, ItemOf(recordXml));
    }

    private static void ReloadFactory(string factoryName)
    {
        if (!CBus.Instance.HasFactory(factoryName) || Data.GetFactoryData(factoryName) is not { } data)
            return;
        var factory = CBus.Instance.GetFactory(factoryName)!;
        factory.SetData(data);
        factory.ClearCADicCache();
    }

    private static void ReloadAll()
    {
        foreach (var (name, factory) in CBus.Instance.FactoryDic)
            if (factory.HasFile)
                Data.loadSingleFactoryXML(name, false, null);
        Data.SetFactoryData();
    }

    // Reloads the files that have changed since the last call.
    private void LoadXml()
    {
        foreach (var path in Directory.GetFiles(GameSetting.Instance.configFileAddress, "*.xml"))
        {
            var name = Path.GetFileNameWithoutExtension(path);
            if (name.Contains("BattleContextFactory"))
                continue;
            var time = File.GetLastWriteTimeUtc(path);
            if (_writeTimes.TryGetValue(path, out var last) && last != time)
            {
                Data.loadSingleFactoryXML(name, false, null);
                ReloadFactory(name);
            }
            _writeTimes[path] = time;
        }
    }
}
