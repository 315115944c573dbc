/// <summary>A buff that lasts, with levels that add up.</summary>
public class BuffSustain : BuffBase
{
    public new BuffSustainCA ca = null!;
    public int lastingFrame;
    public int levelMax;
    public string effectType = "Null";

    public BuffSustain(BuffSustainCA ca) : base(ca) { }

    public int CurrentFrame { get; set; }

    public int Level { get; private set; }

    public override void Init()
    {
        base.Init();
        ca = (BuffSustainCA)base.ca;
    }

    public int Dispel(int lv, bool isTriggerDispelEffect) => 0;

    public void SetLevel(int lv, bool isChangeAtt) => Level = Math.Min(levelMax, lv);

    public void OnLevelChangeEffect() { }
}
