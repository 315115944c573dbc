-- Who goes into a battle, and what comes of it
Battles = {}

-- The last battle's level, and its result as the program wrote it
Battles.level, Battles.result = nil, nil

local function Record() return CS.CBus.Instance:GetManager("ReplayManager") end

-- Adds one of the crew. Nobody has gear yet, and everybody brings the cards of their own record.
local function Add(id, role)
  local row = { id, -1, 1, 1, 1, role.lv, 0, 0, 0 }
  for _ = 1, 3 * 14 + 3 do row[#row + 1] = -1 end
  row[#row + 1] = 1
  Record():AddRole(table.unpack(row))
end

local function Finish(result)
  Battles.result = Json.decode(result)
  CS.GameSetting.Instance.processSpeed = 1
  CS.CBus.Instance:GetManager("UIManager"):Open("UI/BattleResult/BattleResult")
end

-- Sends the whole crew to a level; the first of them leads
function Battles.Start(level)
  Battles.level = level
  Record():InitBattle(level, math.random(1, 1000000), PlayerData.GetPlayerLevel(), false, false, 1, 0, 1, -1, 0, 0, nil, -1, 0, nil, 0, 0, 0, "")
  local ids = {}
  for id in pairs(PlayerData.ServerData.roles) do ids[#ids + 1] = tonumber(id) end
  table.sort(ids)
  for _, id in ipairs(ids) do Add(id, PlayerData.ServerData.roles[tostring(id)]) end
  Record():RegBattleFinishCallback(Finish)
  Travel("Battle", "Saltlamp", "Pinewatch")
end
