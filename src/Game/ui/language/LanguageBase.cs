using System.Xml;

/// <summary>The translated texts of one factory's records.</summary>
public class LanguageBase(string factoryName)
{
    /// <summary>By the record's id, then by the property's name.</summary>
    public Dictionary<int, Dictionary<string, LanguageDataBase>> languageDataDic = [];

    public string FactoryName { get; } = factoryName;

    public Dictionary<string, LanguageDataBase>? GetFactoryData(int id) => languageDataDic.Get(id);

    /// <summary>Reads the records under "items", except those without an integer id.</summary>
    public void Deserialize(XmlElement root)
    {
        foreach (var item in root["items"]?.ChildNodes.OfType<XmlElement>() ?? [])
        {
            if (item.Name != "item" || !int.TryParse(item.GetAttribute("id"), out var id))
                continue;
            var texts = languageDataDic[id] = [];
            foreach (var element in item.ChildNodes.OfType<XmlElement>())
            {
                var text = element["_item"] is null ? new LanguageDataBase() : new LanguageDataArray();
                text.SetValue(element);
                texts[element.Name] = text;
            }
        }
    }

    public void Clear()
    {
        foreach (var texts in languageDataDic.Values)
        {
            foreach (var text in texts.Values)
                text.Clear();
            texts.Clear();
        }
        languageDataDic.Clear();
    }
}
