-- The story's ending. It comes once by itself; from then on it is in the Marigold's Log.
Ending = {}

local panel = "UI/Ending/Ending"

function Ending.onEnd() end

function Ending.IsNew() return PlayerData.IsNew(panel) end

function Ending.Play(onEnd)
  Ending.onEnd = onEnd
  Log.Find(panel)
  Log.Find("book_letters")
  PlaySound("letters")
  Panels():Open(panel)
end

-- What a fight has brought, in a few words
local function Found()
  local names = {}
  for _, row in ipairs(Battles.gain.found) do names[#names + 1] = GetCA(row.id).name .. " ×" .. Digits(row.num) end
  return table.concat(names, Text("Chapter/And"))
end

-- The train is home: whoever isn't on another way stands on the platform of Saltlamp.
function Ending.ComeHome()
  local data = PlayerData.ServerData
  if not data.trip then data.station = GetCA(99900060).stationId end
  PlayerData.Save()
  Journey.news = Text("Ending/Home", Found())
  Travel("Main", Battles.level, data.station)
end
