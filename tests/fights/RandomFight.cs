using R;

namespace Fights;

/// <summary>The random start of a fight: a level, a crew with its levels and gear, and whether it has won before. It uses all records that the content has.</summary>
internal sealed class RandomFight
{
    private const int MaxCrew = 5;

    private readonly Random _random;

    public RandomFight(int seed)
    {
        _random = new Random(seed);
        var levels = All<LevelCA>(nameof(LevelFactory)).Where(static level => level.bgIdList.Count > 0 && level is not ArenaLevelCA).ToList();
        Record = new Replay { levelId = OneOf(levels).id, randomSeed = seed, playerLv = _random.Next(1, 40), isLevelFinished = _random.Next(2) == 0 };
        var everybody = All<PlayerCA>(nameof(UnitFactory)).Where(static unit => unit.skillList.Count > 2).ToList();
        for (var left = _random.Next(1, MaxCrew + 1); left > 0 && everybody.Count > 0; left--)
        {
            var member = OneOf(everybody);
            everybody.Remove(member);
            Record.unitInfoListTeam1.Add(Equip(member.id));
        }
    }

    public Replay Record { get; }

    internal static IEnumerable<T> All<T>(string factory) where T : CABase
    {
        var records = CBus.Instance.GetFactory(factory)!;
        return records.GetFactoryData().idCN2IdDic.Values.Order().Select(id => records.GetCA(id, false)).OfType<T>();
    }

    private Replay.UnitInfo Equip(int id)
    {
        var gear = All<EquipmentCA>(nameof(EquipmentFactory)).Select(static piece => piece.id).Prepend(-1).ToList();
        var info = Replay.UnitInfo.Plain(id, _random.Next(1, 40), _random.Next(5), _random.Next(5)) with
        {
            skill1Lv = _random.Next(1, 10),
            skill2Lv = _random.Next(1, 10),
            skill3Lv = _random.Next(1, 10),
            card1Num = -1,
            card2Num = -1,
            card3Num = -1,
            equip1Id = OneOf(gear),
            equip2Id = OneOf(gear),
            equip3Id = OneOf(gear),
            e1Lv = 1,
            e2Lv = 1,
            e3Lv = 1,
        };
        return info;
    }

    private T OneOf<T>(List<T> list) => list[_random.Next(list.Count)];
}
