namespace QV.Core.Common.Protocol.Data;

/// <summary>A file extension and its caption.</summary>
public interface IFileExtension
{
    string? TitleDesc { get; }
    string? Extension { get; }
}
