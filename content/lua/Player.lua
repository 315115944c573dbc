-- The player's own data. A player who has signed in through a game server is stored there, others in a file of this machine.
PlayerData.name = PlayerData.name or ""

-- What was chosen in the settings at the title. The next player who boards has settings of his own, in which these functions choose it again.
PlayerData.chosenAtTitle = {}

-- Seconds by which this machine's clock is ahead of the server's
PlayerData.serverTimeOffset = 0

-- What is stored, as PlayerData.ServerData: name, lv, exp, station, errand, guide; items and roles by their ids as texts; seen: what has been
-- looked at; visit and saves: how often the player has come aboard, and what was saved since then; version: of the content at the last visit
for part, shape in pairs {
  name = "string", version = "string", exp = "number", guide = "number", saves = "number", seen = { "boolean" }, answers = { "number" },
  errandsDone = { "boolean" }, isRenumbered = "boolean",
} do Saves.Keep(part, shape) end

-- The actions that reset what scripts remember of a player
local beginnings = {}

-- For values that a script keeps about the player outside ServerData: the action sets their first values, now and for each new player.
function WithEachPlayer(begin)
  beginnings[#beginnings + 1] = begin
  begin()
end

-- Grows with every change, so that a screen knows when to look again
PlayerData.changes = 0

-- The data as it was last written; nil if it couldn't be
local written
WithEachPlayer(function() written = nil end)

-- Saves all changes of a frame together at its end, so that no price is stored without what it has bought. What belongs together must
-- therefore be changed in one frame. A player without a name is only a visitor, and isn't stored.
local function Save()
  PlayerData.changes = PlayerData.changes + 1
  if PlayerData.name == "" then return end
  local data, write = PlayerData.ServerData, Server.IsOpen() and Server.Write or CS.LocalPlayers.Write
  write(PlayerData.name, function()
    -- A fatal error may have left something half done, such as a won fight without its reward.
    if written and CS.CBus.Instance.errored then return written end
    data.saves, written = data.saves + 1, nil
    written = Json.encode(data)
    return written
  end)
end

-- After a change to ServerData that no function here makes, so that it is safe at once and the screens show it
function PlayerData.Save() Save() end

-- Saves what was changed without a word. Data that can't be written is reported once, and tried again after the next change.
function PlayerData.SaveRest()
  if PlayerData.name == "" or not written then return end
  local _, text = pcall(Json.encode, PlayerData.ServerData)
  if text ~= written then Save() end
end

function PlayerData.Today() return os.date("%Y-%m-%d", Now()) end

local steps = 0

CS.OEF.Instance:AddCantPauseLink(PlayerData, function()
  steps = steps + 1
  if steps % 60 > 0 then return end
  PlayerData.SaveRest()
  -- At midnight a letter comes, and the shops are refilled. Their screens watch the day, since other changes must not reset them.
  local today = PlayerData.Today()
  if PlayerData.day ~= today then PlayerData.day, PlayerData.changes = today, PlayerData.changes + 1 end
end)

-- The server's own action comes later, and sends what these two have saved.
CS.Engine.GameLoop.Quitting:Add(function()
  Battles.Quit()
  Journey.Remember()
end)
CS.Engine.GameLoop.Quitting:Add(PlayerData.SaveRest)

-- The data of a new player, from the game's records
local function Begin(name)
  local start, data = GetCA(99900060), Saves.New()
  data.name, data.lv, data.exp, data.station, data.errand = name, start.lv, start.exp, start.stationId, { id = start.errandId, num = 0 }
  for _, row in ipairs(start.itemList) do
    data.items[tostring(row.itemId)] = row.num
    data.seen[tostring(row.itemId)] = not row.isNew
  end
  for _, row in ipairs(start.roleList) do
    data.roles[tostring(row.roleId)] = { lv = row.lv }
    data.seen[tostring(row.roleId)] = not row.isNew
  end
  return data
end

-- The last fight on the way back has the number that the fight at Ferrow Junction once had.
local function Renumber(data)
  if data.isRenumbered then return end
  data.isRenumbered = true
  data.won["20100007"], data.won["20100002"] = data.won["20100002"], nil
end

-- Restores the player's answers in stories, which the program forgets when the player leaves.
local function RecallAnswers()
  local plots = Manager("PlotManager")
  for name, answer in pairs(PlayerData.ServerData.answers) do plots:SetSelection(-1, name, math.floor(answer)) end
  plots:SetSelection(-1, "", -1)
end

-- The player's data from before the first visit with a version of the content, such as "0.4.1", or nil if that wasn't on this machine. From it,
-- scripts can give back what those of a faulty version have thrown away, once as in Renumber. But nil mustn't count as done, since the player
-- may later come aboard on the machine that has the data.
function PlayerData.Before(version)
  -- Names have no line breaks, so no player's save is kept under this one.
  local data = Json.decode(CS.LocalPlayers.Read(version .. "\n" .. PlayerData.name))
  -- An old save lacks the parts that came later.
  return data and Saves.Fill(data, Saves.shapes)
end

-- The first visit with this version may have been on another machine, or before one with an older program.
local function KeepBefore(data, version)
  if data.version == version or PlayerData.Before(version) then return end
  local text = Json.encode(data)
  CS.LocalPlayers.Write(version .. "\n" .. PlayerData.name, function() return text end)
end

function PlayerData.Enter(name)
  PlayerData.ClearLua()
  PlayerData.name = name
  local known = name ~= "" and (Server.IsOpen() and Server.Read(name) or not Server.IsOpen() and Json.decode(CS.LocalPlayers.ReadForVisit(name)))
  local version = CS.GameSetting.Instance.version
  if known then KeepBefore(known, version) end
  PlayerData.ServerData = known or Begin(name)
  PlayerData.ServerData.version = version
  Saves.Open(PlayerData.ServerData, Server.IsOpen() and Server.Unsent(name) or name)
  Server.Count(PlayerData.ServerData)
  Renumber(PlayerData.ServerData)
  PlayerData.TakeGranted()
  Save()
  -- A new player keeps the settings chosen on the title screen.
  if name ~= "" and not known and CS.GameSetting.Instance.setConfigCA then CS.GameSetting.Instance:SavePlayerConfig() end
  CS.GameSetting.Instance:LoadPlayerSetting()
  if name ~= "" then
    for _, choose in pairs(PlayerData.chosenAtTitle) do choose() end
    PlayerData.chosenAtTitle = {}
    RecallAnswers()
    Manager("GuideManager"):SetGuideNO(PlayerData.ServerData.guide or 0)
    Guides.Await()
  end
end

-- Whether a stored moment has passed. After a time with a wrong clock, the wait is never longer than its full length.
function PlayerData.HasCome(moments, key, wait)
  if moments[key] > os.time() + wait then
    moments[key] = os.time() + wait
    Save()
  end
  return os.time() >= moments[key]
end

-- Whether a player is on the train, and not still on the title screen
function PlayerData.IsAboard() return PlayerData.ServerData.station ~= nil end

-- What the player has answered in a story, by the question's name, or nil
function PlayerData.Answer(name) return PlayerData.ServerData.answers[name] end

function PlayerData.KeepAnswer(name, answer)
  if name == "" then return end
  PlayerData.ServerData.answers[name] = answer
  Save()
end

-- The number of the last lesson in the list that the player has been through
function PlayerData.SetGuide(number)
  PlayerData.ServerData.guide = number
  Save()
end

-- How many of an item the player has
function PlayerData.Num(id)
  return PlayerData.ServerData.items[tostring(id)] or 0
end

-- Gives the player some of an item, or takes it with a number below 0
function PlayerData.Give(id, num)
  if Home.IsFurniture(id) then return Home.Receive(id, num) end
  PlayerData.ServerData.items[tostring(id)] = math.max(0, PlayerData.Num(id) + num)
  Save()
end

-- Whether the player has never looked at something: an item, a crew member, a notice
function PlayerData.IsNew(id)
  return PlayerData.IsAboard() and not PlayerData.ServerData.seen[tostring(id)]
end

function PlayerData.See(id)
  if PlayerData.IsNew(id) then
    PlayerData.ServerData.seen[tostring(id)] = true
    Save()
  end
end

-- Whether the player has all of a list of { id =, num = }
function PlayerData.CanPay(costs)
  for _, cost in ipairs(costs) do
    if PlayerData.Num(cost.id) < cost.num then return false end
  end
  return true
end

function PlayerData.Pay(costs)
  for _, cost in ipairs(costs) do PlayerData.Give(cost.id, -cost.num) end
end

-- How much experience a level takes, 0 at the highest
local function Need(level)
  local row = GetCA(99900003).expList[level]
  return row and row.levelUpExp or 0
end

-- Adds experience to the player or a crew member. At the highest level it waits. Returns the number of levels gained.
function PlayerData.Rise(somebody, exp, highest)
  local before = somebody.lv
  somebody.exp = (somebody.exp or 0) + exp
  while somebody.lv < highest and Need(somebody.lv) > 0 and somebody.exp >= Need(somebody.lv) do
    somebody.exp, somebody.lv = somebody.exp - Need(somebody.lv), somebody.lv + 1
  end
  Save()
  return somebody.lv - before
end

-- The progress of the player or a crew member towards the next level, from 0 to 1; the player's own by default
function PlayerData.Progress(somebody)
  somebody = somebody or PlayerData.ServerData
  local need = Need(somebody.lv)
  return need > 0 and math.min(1, (somebody.exp or 0) / need) or 1
end

-- The errand that the player is on, and whether it is done
function PlayerData.Errand()
  local own = PlayerData.ServerData.errand
  local errand = GetCA(own.id)
  return errand, own.num >= errand.num
end

-- Counts an action of the player for the errands.
function PlayerData.Did(deed)
  local errand, isDone = PlayerData.Errand()
  if errand.deed ~= deed or isDone then return end
  PlayerData.ServerData.errand.num = PlayerData.ServerData.errand.num + 1
  Save()
end

-- The errand that follows another; some require a won fight.
local function After(errand)
  local following = GetCA(errand.nextId)
  return following.levelId > 0 and not PlayerData.IsLevelFinished(following.levelId) and After(following) or following.id
end

-- Gives the reward of a completed errand, and starts the next one. Returns the reward, or nil.
function PlayerData.FinishErrand()
  local errand, isDone = PlayerData.Errand()
  if not isDone then return nil end
  PlayerData.ServerData.errandsDone[tostring(errand.id)] = true
  PlayerData.ServerData.errand = { id = After(errand), num = 0 }
  for _, row in ipairs(errand.rewardList) do PlayerData.Give(row.itemId, row.num) end
  Guides.Completed(errand.id)
  return errand.rewardList
end

function PlayerData.IsQuestComplete(id) return PlayerData.ServerData.errandsDone[tostring(id)] ~= nil end

function PlayerData.GetPid()
  return PlayerData.name
end

function PlayerData.GetPlayerLevel()
  return PlayerData.ServerData.lv or 1
end

function PlayerData.DelegateGetPlayerInfo(callback)
  callback(PlayerData.name)
end

function PlayerData.IsInStation()
  return true
end

-- Whether a fight was ever won without losses
function PlayerData.IsLevelPerfect(level) return PlayerData.ServerData.won[tostring(level)] == "perfect" end

function PlayerData.IsLevelFinished(level) return PlayerData.ServerData.won[tostring(level)] ~= nil end

-- Whether any fight has been won, so that the player has learnt to fight
function PlayerData.HasWon() return next(PlayerData.ServerData.won) ~= nil end

-- The only place that resets the player's data, both in the scripts and in the program
function PlayerData.ClearLua()
  PlayerData.SaveRest()
  -- Otherwise the train would drive on, and arrive while the next player is aboard.
  Manager("TrainManager"):TravelOver()
  PlayerData.name, PlayerData.ServerData = "", Saves.New()
  for _, begin in ipairs(beginnings) do begin() end
  Manager("GuideManager"):ClearGuide()
  Manager("PlotManager"):ForgetAnswers()
  Manager("MapSessionManager"):ForgetPlayer()
end
