using System.Xml;

/// <summary>The translated texts of a list property: for each field, one text per row.</summary>
public class LanguageDataArray : LanguageDataBase
{
    private readonly Dictionary<string, List<LanguageDataBase>> _textsByField = [];

    public override string GetValue(string field, int arrayIndex) =>
        arrayIndex >= 0 && _textsByField.TryGetValue(field, out var texts) && arrayIndex < texts.Count ? texts[arrayIndex].GetValue(field, arrayIndex) : "";

    public override void SetValue(XmlElement? element)
    {
        foreach (var row in element?.ChildNodes.OfType<XmlElement>() ?? [])
            foreach (var field in row.ChildNodes.OfType<XmlElement>())
            {
                var text = new LanguageDataBase();
                text.SetValue(field);
                _textsByField.GetNewIfNo(field.Name).Add(text);
            }
    }

    public override void Clear()
    {
        foreach (var texts in _textsByField.Values)
            texts.Clear();
        _textsByField.Clear();
    }
}
