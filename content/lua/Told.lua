-- What each player is shown once: stories, films, staged scenes, hints. It counts when it has ended and not when it begins, so whatever was
-- cut off comes again.
Told = {}

-- Shows something new, then runs the action; runs it at once if the player knows it. "show" gets the function to call at the end.
function Told.Once(id, show, go)
  if not PlayerData.IsNew(id) then return go() end
  show(function()
    PlayerData.See(id)
    go()
  end)
end

-- Tells a new story, if this version has it, then runs the action; also when the story is cut off
function Told.Story(id, go)
  if not Saves.Knows(id) then return go() end
  Told.Once(id, function(whenOver) PlayStory(id, whenOver, function() go() end) end, go)
end

-- What follows a fight: a story, a film, and the items that it has given. It stays in the player's data until all of it has been told.
Saves.Keep("sequel", Saves.Maybe { story = Saves.Maybe "number", film = Saves.Maybe "string", found = { { id = "number", num = "number" } } }, function(sequel)
  for place = sequel and #sequel.found or 0, 1, -1 do
    if not Saves.Knows(sequel.found[place].id) then table.remove(sequel.found, place) end
  end
end)

-- Tells what has remained untold, then runs the action with the items; after the last film of all, the train goes home instead.
function Told.GoOn(go)
  local sequel = PlayerData.ServerData.sequel
  local function Close()
    PlayerData.ServerData.sequel = nil
    PlayerData.Save()
    if sequel.film == Ending.last then Ending.ComeHome(sequel.found) else go(sequel.found) end
  end
  Told.Story(sequel.story, function()
    if not Ending.Has(sequel.film) then return Close() end
    Told.Once(sequel.film, function(whenOver) Ending.Play(whenOver, sequel.film) end, Close)
  end)
end

-- Tells what is new of what follows a won fight, then runs the action
function Told.Follow(story, film, found, go)
  PlayerData.ServerData.sequel = {
    story = Saves.Knows(story) and story or nil, film = Ending.Has(film) and PlayerData.IsNew(film) and film or nil, found = found,
  }
  -- If the game closes, it waits for another day.
  if not CS.Engine.GameLoop.IsQuitting then Told.GoOn(go) end
end
