public partial class ReplayManager
{
    /// <summary>Adds a unit to a crew. The first one of team 1 is its leader.</summary>
    public void AddRole(
        int id, int unitViewId, int skill1Lv, int skill2Lv, int skill3Lv, int lv, int awakeLv, int velocrestLv, int trustLv,
        int equip1Id, int e1Lv, int e1s1Id, long e1s1NumSN, int e1s2Id, long e1s2NumSN, int e1s3Id, long e1s3NumSN,
        int e1s4Id, long e1s4NumSN, int e1s5Id, long e1s5NumSN, int e1s6Id, long e1s6NumSN,
        int equip2Id, int e2Lv, int e2s1Id, long e2s1NumSN, int e2s2Id, long e2s2NumSN, int e2s3Id, long e2s3NumSN,
        int e2s4Id, long e2s4NumSN, int e2s5Id, long e2s5NumSN, int e2s6Id, long e2s6NumSN,
        int equip3Id, int e3Lv, int e3s1Id, long e3s1NumSN, int e3s2Id, long e3s2NumSN, int e3s3Id, long e3s3NumSN,
        int e3s4Id, long e3s4NumSN, int e3s5Id, long e3s5NumSN, int e3s6Id, long e3s6NumSN,
        int card1Num, int card2Num, int card3Num, int playerTeamNO)
    {
        var unit = Replay.UnitInfo.Of(
            id, unitViewId, skill1Lv, skill2Lv, skill3Lv, lv, awakeLv, velocrestLv, trustLv,
            equip1Id, e1Lv, e1s1Id, e1s1NumSN, e1s2Id, e1s2NumSN, e1s3Id, e1s3NumSN, e1s4Id, e1s4NumSN, e1s5Id, e1s5NumSN, e1s6Id, e1s6NumSN,
            equip2Id, e2Lv, e2s1Id, e2s1NumSN, e2s2Id, e2s2NumSN, e2s3Id, e2s3NumSN, e2s4Id, e2s4NumSN, e2s5Id, e2s5NumSN, e2s6Id, e2s6NumSN,
            equip3Id, e3Lv, e3s1Id, e3s1NumSN, e3s2Id, e3s2NumSN, e3s3Id, e3s3NumSN, e3s4Id, e3s4NumSN, e3s5Id, e3s5NumSN, e3s6Id, e3s6NumSN,
            card1Num, card2Num, card3Num);
        AddUnit(unit, playerTeamNO);
    }

    /// <summary>Adds a character that the level provides.</summary>
    public void AddLevelRole(int id) => AddUnit(Partner.Factory<LevelRoleFactory>().GetCA<LevelRoleCA>(id)!.Info, 1);

    internal void AddUnit(in Replay.UnitInfo unit, int team)
    {
        var crew = team switch { 1 => replay.unitInfoListTeam1, 2 => replay.unitInfoListTeam2, _ => null };
        crew?.Add(unit);
    }
}
