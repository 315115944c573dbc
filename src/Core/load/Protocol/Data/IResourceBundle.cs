namespace QV.Core.Load.Protocol.Data;

/// <summary>An open bundle, as its record sees it.</summary>
public interface IResourceBundle
{
    /// <summary>Closes the bundle and, if asked to, unloads everything loaded from it.</summary>
    void Unload(bool unloadAll);
}
