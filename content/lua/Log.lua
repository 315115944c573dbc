-- What the Marigold's Log knows. People, foes and sights are found where they are met; records and films by their occasions.
Log = {}

-- The kinds of pages, by the names of their tabs and headings
Log.kinds = { Crew = "乘员", Foes = "敌人", Sights = "风景", Records = "唱片", Films = "影片" }

-- What stands over a page
function Log.Heading(page)
  for name, kind in pairs(Log.kinds) do
    if kind == page.mod then return Text("Log/" .. name) end
  end
end

-- Notes something down for good: a foe by its id, a record by its name, a film by its path
Log.Find = PlayerData.See

local Known = {
  ["乘员"] = function(page) return Crew.Role(page.subjectId) ~= nil end,
  ["敌人"] = function(page) return not PlayerData.IsNew(page.subjectId) end,
  ["风景"] = function(page) return Wayside.HasSeen(page.subjectId) end,
  ["唱片"] = function(page) return page.isKnown or not PlayerData.IsNew(GetCA(page.subjectId).idCN) end,
  ["影片"] = function(page) return not PlayerData.IsNew(page.film) end,
}

-- Whether the player has found what a page is about
function Log.IsFound(page) return Known[page.mod](page) end

-- Notes down whoever came in a fight, up to its present wave, and the music to which they did
function Log.FindFoes(level)
  Log.Find("book_" .. GetCA(level.bgmId).idCN)
  local fought = Manager("LevelManager", true)
  for wave = 1, math.min(#level.enemyWaveList, fought and fought.currentEnemyWave or 0) do
    for _, row in ipairs(GetCA(level.enemyWaveList[wave].enemyWaveId).enemyList) do Log.Find(row.id) end
  end
end
