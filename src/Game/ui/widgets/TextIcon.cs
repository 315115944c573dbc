using System.Text;
using System.Text.RegularExpressions;

namespace Plume;

/// <summary>A text in which codes such as {energy} are replaced with icons.</summary>
public partial class TextIcon : Label
{
    private const string SheetValue = "_IconTex";

    private Dictionary<string, TextIconConfig>? _config;

    /// <summary>Icons in the table are cut out of the material's sheet.</summary>
    protected override Sprite? IconOf(string name) => _config?.Get(name) is { } place ? TextIcons.Cut(name, place, Material?.Values.GetTexture(SheetValue)) : base.IconOf(name);

    protected override string Convert(string text)
    {
        _config ??= Owner.Get<UITextIcon>()?.dataManager?.textIconConfig;
        return Code().Replace(text, code => _config?.ContainsKey(code.Value) == true ? $"<sprite={code.Value}>" : "%%");
    }

    [GeneratedRegex("{[a-z0-9A-Z]+}")]
    private static partial Regex Code();
}
