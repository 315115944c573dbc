/// <summary>A unit that another one has called into the battle.</summary>
public class Summon : Unit
{
    public new SummonCA ca = null!;
    public Unit? owner;

    /// <summary>The card whose action called it, or -1.</summary>
    public int summonCardId = -1;

    public string summonActionDataUniqueId = "";

    public Summon(SummonCA ca) : base(ca) { }

    public Unit? Owner => owner;

    public void SetOwner(Unit owner) { }

    public void AfterSummonerDead() { }

    public void FightEnd() { }
}
