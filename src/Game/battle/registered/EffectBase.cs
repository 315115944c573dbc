/// <summary>Something that is seen for a while. So far none can be made.</summary>
public abstract class EffectBase(CABase ca) : Product(ca)
{
    public abstract void SetLocalPosition(float x, float y, float z);

    public abstract void SetParent(SceneObject parent);

    public abstract void Excute();
}
