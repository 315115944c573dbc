using QV.Core.Common.Protocol.Data;

namespace QV.Core.Settings.Protocol;

/// <summary>How many records the load pool keeps ready of each kind.</summary>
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
