-- Films of painted pictures: the end of the first chapter, and that of the story. Each is shown once by itself; afterwards it is in
-- the Marigold's Log.
Ending = {}

local panel = "UI/Ending/Ending"

-- The music of each film, and its page
local music = { [panel] = "letters", deepcut = "homeward" }

function Ending.onEnd() end

function Ending.Has(film) return music[film] ~= nil end

function Ending.IsNew(film) return PlayerData.IsNew(film or panel) end

-- Plays a film, or the story's ending
function Ending.Play(onEnd, film)
  film = film or panel
  Ending.onEnd = onEnd
  Log.Find(film)
  Log.Find("book_" .. music[film])
  PlaySound(music[film])
  Panels():Open(panel, film)
end

-- The items that the last fight has given, as a text
local function Found()
  local names = {}
  for _, row in ipairs(Battles.gain.found) do names[#names + 1] = GetCA(row.id).name .. " ×" .. Digits(row.num) end
  return table.concat(names, Text("Chapter/And"))
end

-- The train is home: unless another journey is under way, it now stands in Saltlamp.
function Ending.ComeHome()
  local data = PlayerData.ServerData
  if not data.trip then data.station = GetCA(99900060).stationId end
  PlayerData.Save()
  Journey.news = Text("Ending/Home", Found())
  Travel("Main", Battles.level, data.station)
end
