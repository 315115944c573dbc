using QV.Core.Common.Protocol.Data;

namespace QV.Core.Settings.Protocol;

/// <summary>The load pool's capacity for each kind of record.</summary>
public interface ILoadPoolSizeSettings : IJsonData
{
    int AbNum { get; }
    int TextNum { get; }
    int SObjectNum { get; }
    int TemplateNum { get; }
    int SpriteNum { get; }
    int AtlasNum { get; }
    int TexNum { get; }
    int MatNum { get; }
    int ShaderNum { get; }
    int MeshNum { get; }
}
