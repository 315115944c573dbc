-- What is new behind the buttons of the platform. One small lamp at a time leads to it, and goes out once the player has looked there.
News = {}

-- What there was to see behind each button at the last look, by its marks
Saves.Keep("looked", { { "boolean" } })

-- What is new behind each button, in the order in which the lamp leads there. Each function passes the marks of all that is new.
local doors = {
  { "Errand", function(mark)
    local errand, isDone = PlayerData.Errand()
    if isDone then mark(errand.id) end
  end },
  -- A letter that nobody opens keeps back the next ones, so it counts as new each day.
  { "Signin", function(mark)
    local newest = Signin.Letters()[1]
    if newest and not newest.isOpen then mark(PlayerData.Today()) end
  end },
  { "Crew", function(mark)
    for id in pairs(PlayerData.ServerData.roles) do
      if Crew.HasNews(id) then mark(id .. ":" .. (Crew.Role(id).step or 0)) end
    end
  end },
  { "Bag", function(mark)
    for id in pairs(PlayerData.ServerData.items) do
      if PlayerData.IsNew(id) then mark(id) end
    end
  end },
  { "Notices", function(mark)
    for _, notice in ipairs(Notices.list) do
      if Notices.IsNew(notice) then mark(Notices.Mark(notice)) end
    end
  end },
}

local function Marks(find)
  local marks = {}
  find(function(mark) marks[tostring(mark)] = true end)
  return marks
end

-- The buttons, and the one of them to which the lamp leads; nil if there is nothing new
function News.Doors()
  local names, lit = {}, nil
  for index, door in ipairs(doors) do
    local name, known = door[1], PlayerData.ServerData.looked[door[1]] or {}
    names[index] = name
    for mark in pairs(lit and {} or Marks(door[2])) do
      if not known[mark] then lit = name end
    end
  end
  return names, lit
end

-- The player looks behind a button.
function News.Look(name)
  for _, door in ipairs(doors) do
    if door[1] == name then
      PlayerData.ServerData.looked[name] = Marks(door[2])
      PlayerData.Save()
    end
  end
end
