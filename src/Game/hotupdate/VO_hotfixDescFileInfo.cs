/// <summary>A described file.</summary>
/// <param name="crc">The file's checksum; 0 marks a file to leave out.</param>
public readonly record struct VO_hotfixDescFileInfo(string path, uint crc, int size);
