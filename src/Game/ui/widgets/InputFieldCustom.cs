namespace Plume;

/// <summary>Which characters an input field accepts.</summary>
public enum InputFieldCustom
{
    None = 0,

    /// <summary>Letters, digits and the underscore, at most twenty.</summary>
    Special = 1,
    Normal = 2,

    /// <summary>Any characters, up to the field's limit in bytes.</summary>
    CharLimit = 3,
}
