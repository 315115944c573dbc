namespace Plume;

/// <summary>What a field lets through.</summary>
public enum InputFieldCustom
{
    None = 0,

    /// <summary>Letters, digits and the underscore, at most twenty.</summary>
    Special = 1,
    Normal = 2,

    /// <summary>As many bytes as the field's limit says.</summary>
    CharLimit = 3,
}
