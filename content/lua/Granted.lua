-- What testers give a player: the parameters of "main.set_property", such as attrs = "lv=30,gold=500" and items = "11400004:5,11400005:1".
-- Energy and room in the bag have no effect here, but other callers know these names.

Saves.Keep("granted", { { "string" } })
Saves.Keep("isMale", "boolean")

-- The most of anything in one grant. Each piece of furniture is an entry of its own in the player's data, so a slip in the number would hang the game.
local most, mostPieces = 999999999, 1000

local function ForEach(text, act)
  for key, num in (text or ""):gmatch("(%w+)[=:]?(%d*)") do act(key, math.min(tonumber(num) or 1, most)) end
end

-- What this version doesn't have can't be given. Otherwise a tester's slip would end the game at every start, since the server keeps it.
local function ForEachKnown(text, factory, act)
  ForEach(text, function(id, num)
    if Saves.Knows(id, factory) then act(id, num) end
  end)
end

local things = {
  equips = "EquipmentFactory", items = "ItemFactory", material = "SourceMaterialFactory", battery = "HomeWeaponFactory", furniture = "HomeFurnitureFactory",
  food_material = "FridgeItemFactory", goods = "HomeGoodsFactory",
}

local function Win(level)
  local won = PlayerData.ServerData.won
  won[tostring(level)] = won[tostring(level)] or "won"
end

-- The same with a game server and without one. Returns whether there is a player who can get it: the title screen has none.
function PlayerData.SetProperty(values)
  if not PlayerData.IsAboard() then return false end
  local data, money = PlayerData.ServerData, Config()
  ForEach(values.attrs, function(name, num)
    if name == "lv" then data.lv, data.exp = math.max(1, math.min(num, #GetCA(99900003).expList)), 0 end
    if name == "exp" then PlayerData.Rise(data, num, money.roleLevelMax) end
    if name == "gold" then PlayerData.Give(money.goldItemId, num) end
    if name == "premium" then PlayerData.Give(money.premiumItemId, num) end
  end)
  ForEach(values.roles, function(id)
    if Crew.Knows(id) then data.roles[id] = data.roles[id] or { lv = 1 } end
  end)
  for kind, factory in pairs(things) do
    ForEachKnown(values[kind], factory, function(id, num) PlayerData.Give(tonumber(id), kind == "furniture" and math.min(num, mostPieces) or num) end)
  end
  ForEachKnown(values.levels, "LevelFactory", Win)
  ForEachKnown(values.chapters, "ChapterFactory", function(id)
    for _, stage in ipairs(GetCA(tonumber(id)).stageInfoList) do Win(stage.levelId) end
  end)
  PlayerData.Save()
  return true
end

-- The server stores them in the player's data; they are applied when the data is next read.
function PlayerData.TakeGranted()
  local granted = PlayerData.ServerData.granted
  PlayerData.ServerData.granted = {}
  for _, values in ipairs(granted) do PlayerData.SetProperty(values) end
end

-- Handles the server's answer to "main.set_property"; "done" gets the text to show.
function Net.Callback(text, done)
  local answer = Server.Hear(text)
  local isGranted = answer.ok and PlayerData.SetProperty(answer.granted)
  done(isGranted and Text("Net/Granted") or Text("Net/NotGranted", answer.reason or "nobody"))
end

function Net.GetServeTimeOffset(callback) callback(PlayerData.serverTimeOffset) end

-- Stories ask for the conductor's gender.
function PlayerData.IsMale() return PlayerData.ServerData.isMale == true end

function PlayerData.SetMale(isMale)
  PlayerData.ServerData.isMale = isMale
  PlayerData.Save()
end

function PlayerData.SwitchGender(done)
  PlayerData.SetMale(not PlayerData.IsMale())
  done(Text(PlayerData.IsMale() and "Net/Man" or "Net/Woman"))
end

-- Adds the crew members that a test has drawn; the ids are joined by "#".
function GMTool.Gacha(ids)
  local names = {}
  for id in ids:gmatch "%d+" do names[#names + 1] = GetCA(tonumber(id)).name end
  if PlayerData.SetProperty { roles = ids:gsub("#", ",") } then CommonTips.Note { text = table.concat(names, ", ") } end
end
