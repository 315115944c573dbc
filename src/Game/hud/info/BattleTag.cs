/// <summary>The name of a buff that rises over a unit and fades.</summary>
public class BattleTag : Product
{
    public new BattleTagCA ca = null!;

    public UnitView? _owner;

    public BattleTag(BattleTagCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (BattleTagCA)base.ca;
    }

    public void SetOwner(UnitView? owner) => _owner = owner;

    public void SetViewByTagId(int id) { }

    public void SetParent(SceneObject? parent) { }

    public void SetPosition(float x, float y) { }

    public void SetPositionX(float x) { }

    public void RefreshRes() { }
}
