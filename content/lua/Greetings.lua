-- What Wren says on the platform: texts named "Wren/OCCASION/NUMBER"
Greetings = {}

-- The id of the last line, so that the next visit doesn't begin with it
Saves.Keep("greeted", "number")

-- What she has said, by the ids of the lines as texts. A player who looks in once a day would otherwise hear the same few again and again.
Saves.Keep("said", { "boolean" })

-- The result of the last fight that she has spoken about
local told
WithEachPlayer(function() told = nil end)

-- A fight that has just ended: "Won", "Lost", "NightWon" or "NightLost"
local function News()
  local result = Battles.result
  if not result or result == told or Battles.IsRiddle() then return end
  told = result
  local chapter = GetCA(Battles.level).chapterId
  local isNight = chapter > 0 and GetCA(chapter).isNight and not Battles.GoesOn()
  return (isNight and "Night" or "") .. (result.isWin and "Won" or "Lost")
end

local function Hour()
  local hour = tonumber(os.date "%H")
  return (hour < 5 or hour > 22) and "Late" or hour < 11 and "Morning" or hour < 18 and "Day" or "Evening"
end

local function Occasions()
  local news = News()
  if news and FindRecord("TextFactory", "Wren/" .. news .. "/1") then return { news } end
  local station, _, isDone = Journey.Station(), PlayerData.Errand()
  local occasions = { "Any", station.place, Hour() }
  if isDone then table.insert(occasions, "Errand") end
  if PlayerData.Num(Config().goldItemId) < station.oil then table.insert(occasions, "Dry") end
  return occasions
end

local function Lines(occasions)
  local lines = {}
  for _, occasion in ipairs(occasions) do
    local number = 1
    repeat
      local line = FindRecord("TextFactory", "Wren/" .. occasion .. "/" .. number)
      lines[#lines + 1], number = line, number + 1
    until not line
  end
  return lines
end

-- A line for the moment: a new one while there are any, and the last one again only if there is no other
function Greetings.Next()
  local data, lines = PlayerData.ServerData, Lines(Occasions())
  local function Fresh()
    local fresh = {}
    for _, line in ipairs(lines) do
      if not data.said[tostring(line)] and line ~= data.greeted then fresh[#fresh + 1] = line end
    end
    return fresh
  end
  local fresh = Fresh()
  if #fresh == 0 then
    for _, line in ipairs(lines) do data.said[tostring(line)] = nil end
    fresh = Fresh()
  end
  data.greeted = fresh[1] and fresh[math.random(#fresh)] or lines[1]
  data.said[tostring(data.greeted)] = true
  return Text(data.greeted)
end

-- Whether her last line is about an occasion
function Greetings.IsAbout(occasion)
  for _, line in ipairs(Lines { occasion }) do
    if line == PlayerData.ServerData.greeted then return true end
  end
  return false
end
