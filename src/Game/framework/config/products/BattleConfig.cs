/// <summary>The constants of every battle.</summary>
public class BattleConfig : ConfigBase
{
    public new BattleConfigCA ca = null!;

    public BattleConfig(BattleConfigCA ca) : base(ca) { }

    public override void Init()
    {
        base.Init();
        ca = (BattleConfigCA)base.ca;
    }
}
