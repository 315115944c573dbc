namespace QV.Core.Common.Protocol.Data;

/// <summary>Ways to compare values.</summary>
[Flags]
public enum CompareOptions
{
    None = 0,
    Less = 1,
    NotLessThan = 2,
    LessThanOrEqual = 4,
    Greater = 8,
    NotGreaterThan = 16,
    GreaterThanOrEqual = 32,
    Equals = 64,
    NotEquals = 128,
    Between = 256,
    StartWith = 512,
    Contains = 1024,
    EndsWith = 2048,
    IgnoreCase = 4096,
    All = 8191,
    NumberCompare = 511,
    BoolCompare = 192,
    EnumCompare = 192,
    StrCompare = 7872,
    ResolutionCompare = 511,
    FileSizeCompare = 63,
    ColorCompare = 192,
    SceneFileOnly = 6144,
    TextureFormatCompare = 192,
    TextureQuality = 192,
    TextureEtc2Override = 192,
}
