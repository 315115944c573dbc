/// <summary>Comes when its holder, or another one of the same record on the player's side, has killed.</summary>
public class BuffSelfTriggerKillWithSkill(BuffSelfTriggerKillWithSkillCA ca) : BuffSelfTriggerBase(ca)
{
    public new BuffSelfTriggerKillWithSkillCA ca = ca;

    protected override Enum_Event? TriggerEvent => Enum_Event.Kill;

    public override void AddListener() => eventManager.AddListener<Unit, Unit, bool, Snapshot>(Enum_Event.Kill, OnKill);

    public override void RemoveListener() => eventManager.RemoveListener<Unit, Unit, bool, Snapshot>(Enum_Event.Kill, OnKill);

    private void OnKill(Unit? killer, Unit killed, bool isSkillHit, Snapshot? killSnapshot)
    {
        // && binds before ||, so this leaves on a kill without a skill when isSkill is set, and on
        // a target that isn't a Unit in either case.
        if (ca.isSkill && !isSkillHit || target is not Unit holder)
            return;
        // Comes before AddBuff, so the action data already holds the kill's source card by then; a
        // kill without a snapshot or action data passes null.
        snapshot!.actionData?.SetCard(killSnapshot?.actionData?.sourceCard);
        // Compares record ids, not instances, so another Team1 unit with the holder's ca.id counts
        // as well; a null killer doesn't.
        var isOwn = killer is { Side: Enum_Unit.Side.Team1 } && killer.ca.id == holder.ca.id;
        if (isOwn && (!ca.isEnemyOnly || killed.Side == Enum_Unit.Side.Team2))
            AddBuff();
    }
}
