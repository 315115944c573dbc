-- Films of painted pictures: the end of the first chapter, and that of the story. Afterwards they are in the Marigold's Log.
Ending = { last = "UI/Ending/Ending" }

-- The music of each film, and its page
local music = { [Ending.last] = "letters", deepcut = "homeward" }

function Ending.onEnd() end

function Ending.Has(film) return music[film] ~= nil end

-- Plays a film, by default the story's ending
function Ending.Play(onEnd, film)
  film = film or Ending.last
  Ending.onEnd = onEnd
  Log.Find("book_" .. music[film])
  PlaySound(music[film])
  Panels():Open("UI/Ending/Ending", film)
end

-- The train is home, with what the last fight has given: unless another journey is under way, it now stands in Saltlamp.
function Ending.ComeHome(found)
  local data = PlayerData.ServerData
  local from = data.trip and Battles.level or data.station
  if not data.trip then data.station = GetCA(99900060).stationId end
  PlayerData.Save()
  Journey.news = Text("Ending/Home", NameThings(found))
  -- A player who hears of it at another station is in that scene already.
  Travel("Main", from, data.station, function()
    if Manager("MainManager").bgSceneName == "Main" then Panels():GoHome() end
  end)
end
