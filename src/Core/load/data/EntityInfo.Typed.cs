using Engine;
using QV.Core.Load.Protocol.Data;

namespace QV.Core.Load.Data;

/// <summary>The record of an instantiated object of a known class.</summary>
public sealed class EntityInfo<TEntity> : EntityInfo, IEntityInfo<TEntity> where TEntity : Living
{
    public TEntity? Entity { get; private set; }

    public void SetEntity(TEntity? entity, int instanceId, LoadFrom from) => (Entity, InstanceId, From) = (entity, instanceId, from);

    public override void Clear()
    {
        base.Clear();
        Entity = null;
    }

    protected override bool ReleaseSelf()
    {
        if (!Alive(Entity))
            return false;
        if (Entity is SceneObject thing)
            thing.Destroy();
        else
            (Entity as Asset)?.Unload();
        Entity = null;
        return true;
    }
}
