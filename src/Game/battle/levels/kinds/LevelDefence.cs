/// <summary>A battle in which the crew holds one place.</summary>
public class LevelDefence(LevelDefenceCA ca) : Level(ca)
{
    public new LevelDefenceCA ca = ca;

    public override void CreateFightAreaCenter() => fightAreaCenterList.Add(0);
}
