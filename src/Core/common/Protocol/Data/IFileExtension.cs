namespace QV.Core.Common.Protocol.Data;

/// <summary>A kind of file and its caption.</summary>
public interface IFileExtension
{
    string? TitleDesc { get; }
    string? Extension { get; }
}
