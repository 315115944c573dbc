-- The Marigold's Log. People, foes and sights are found where the player meets them; records and films at certain events.
Log = {}

Saves.Keep("log", Saves.Maybe { signature = { "number" } })

-- The kinds of pages, by the names of their tabs and headings
Log.kinds = { Crew = "乘员", Foes = "敌人", Sights = "风景", Records = "唱片", Films = "影片" }

-- The heading of a page
function Log.Heading(page)
  for name, kind in pairs(Log.kinds) do
    if kind == page.mod then return Text("Log/" .. name) end
  end
end

-- Marks something as found for good: a foe by its id, a record by its name, a film by its path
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

local function FoeBy(key, value)
  for _, page in ipairs(Records("LogFactory")) do
    if page.mod == Log.kinds.Foes and page[key] == value then return page end
  end
end

-- The page about a foe. Variants share it: "灰沼/靴子" is on that of "灰沼". Some foes have none.
function Log.Foe(id) return FoeBy("idCN", GetCA(id).idCN:match "^[^/]+") end

-- The page of the foe whose picture this is, or nil
function Log.Pictured(picture) return FoeBy("picture", picture) end

-- The foes in the present fight, the first one first: { page =, num = } for each kind
function Log.Standing()
  local battle, kinds, known = Manager("UnitManager", true), {}, {}
  local units = battle and battle:GetUnitList(2)
  for place = 0, units and units.Count - 1 or -1 do
    local page = Log.Foe(units[place].ca.id)
    if page then
      if not known[page] then
        known[page] = { page = page, num = 0 }
        kinds[#kinds + 1] = known[page]
      end
      known[page].num = known[page].num + 1
    end
  end
  return kinds
end

-- Marks the foes that have come in the present fight as found, its music, and the foe that its level names
function Log.FindFoes(level)
  if level.enemyBookId > 0 then Log.Find(level.enemyBookId) end
  if level.bgmId > 0 then Log.Find("book_" .. GetCA(level.bgmId).idCN) end
  local fought = Manager("UnitManager", true)
  if not fought then return end
  for _, page in ipairs(Records("LogFactory")) do
    local foe = page.mod == Log.kinds.Foes and page.subjectId
    if foe and (fought:GetUnit(2, foe) or fought:GetDeadUnit(2, foe)) then Log.Find(foe) end
  end
end
