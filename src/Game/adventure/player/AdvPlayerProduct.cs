/// <summary>Makes the player's figure from his record.</summary>
public class AdvPlayerProduct(CABase ca) : Product(ca)
{
    public new AdvPlayerCA ca => (AdvPlayerCA)base.ca;

    public SceneObject view = null!;
    public AdvPlayer player = null!;

    public override void InitParams()
    {
        base.InitParams();
        OEF.Instance.Add(this, Update);
        view = Arena.Show("Adv/Player", this);
        player = view.GetOrAdd<AdvPlayer>();
        player.advPlayer = this;
        player.Init(ca);
    }

    public void Update() { }

    public override void RecyclePrivate()
    {
        base.RecyclePrivate();
        player.Recycle();
    }
}
