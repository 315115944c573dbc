/// <summary>Asks whether its holder is a friend, a foe or neither.</summary>
public class BuffJudgeTeam(BuffJudgeTeamCA ca) : BuffJudge(ca)
{
    private const int Neutral = (int)Enum_Unit.Side.Team3;

    public new BuffJudgeTeamCA ca = ca;

    protected override bool IsMet(IBuffSystem holder)
    {
        var side = holder.GetTeamNO();
        // Friend and foe are seen from the buff's owner, so without one only "Neutral" can be met.
        // A Team3 holder is never an "Enemy", but is an "Ally" to a Team3 owner.
        return ca.teamType switch
        {
            "Enemy" => owner is not null && side != (int)owner.Side && side != Neutral,
            "Ally" => owner is not null && side == (int)owner.Side,
            "Neutral" => side == Neutral,
            _ => false,
        };
    }
}
