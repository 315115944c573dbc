namespace QV.Core.Load.Protocol.Data;

/// <summary>An open bundle, as far as its record needs it.</summary>
public interface IResourceBundle
{
    /// <summary>Closes the bundle, perhaps with everything loaded from it.</summary>
    void Unload(bool unloadAll);
}
