using System.Xml;

/// <summary>One translated text.</summary>
public class LanguageDataBase
{
    private string _value = "";

    public virtual string GetValue(string field, int arrayIndex) => _value;

    public virtual void SetValue(XmlElement? element)
    {
        if (element?.InnerText is { Length: > 0 } text)
            _value = text;
    }

    public virtual void Clear() => _value = "";
}
