namespace QV.Core.Load.Protocol.Data;

/// <summary>The record of an instantiated object of a known class.</summary>
public interface IEntityInfo<TEntity> : IEntityInfo
{
    TEntity? Entity { get; }

    void SetEntity(TEntity? entity, int instanceId, LoadFrom from);
}
