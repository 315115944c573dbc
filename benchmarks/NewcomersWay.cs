using Fights;

namespace Bench;

/// <summary>What each fight starts with for a player who wins one after the other: the crew's progress by then, and the fighters that the level provides.</summary>
internal static class NewcomersWay
{
    // A won fight gives the crew experience. Members at their highest level take the next step of the ladder.
    private const string Prepare = """
        Travel = function() end
        local way = {}
        for _, level in ipairs(Records("LevelFactory")) do
          if level.recomGrade > 0 and #level.bgIdList > 0 then way[#way + 1] = level end
        end
        table.sort(way, function(a, b)
          if a.recomGrade ~= b.recomGrade then return a.recomGrade < b.recomGrade end
          if a.firstExp ~= b.firstExp then return a.firstExp < b.firstExp end
          return a.id < b.id
        end)
        function BeginNext()
          local level = table.remove(way, 1)
          if not level then return 0 end
          PlayerData.See(level.paragraphId)
          Battles.Start(level.id)
          if level.firstExp > 0 then
            for _, id in ipairs(Squads.Everybody()) do
              local role = Crew.Role(id)
              Crew.Learn(id, level.exp + level.firstExp)
              if role.lv >= Crew.Step(id).levelMax then role.step = (role.step or 0) + 1 end
            end
          end
          return level.id
        end
        """;

    /// <summary>Writes a line for each fight whose record's name has a word in it, in the order of the way. The game must have started.</summary>
    public static void Write(string file, string word)
    {
        var lua = CBus.Instance.luaEnv!;
        lua.Run(Prepare);
        using var written = File.CreateText(file);
        while (Convert.ToInt32(lua.Run("return BeginNext()")[0]) is > 0 and var level)
            if (PlainFights.Level(level).idCN.Contains(word))
                written.WriteLine(Partner.Manager<ReplayManager>().replay.Write());
    }
}
