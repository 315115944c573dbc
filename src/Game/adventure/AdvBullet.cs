/// <summary>A bullet of the arena.</summary>
public class AdvBullet(CABase ca) : Product(ca)
{
    public SceneObject? view;

    public virtual void SetBulletData(int damage) { }

    public virtual void SetOrder(int layer) { }
}
