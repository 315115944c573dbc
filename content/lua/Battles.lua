-- Who goes into a battle, and what it brings
Battles = {}

Saves.Keep("won", { "string" })
Saves.Keep("held", { "number" })
Saves.Keep("failed", { "number" })
Saves.Keep("isFast", "boolean")

-- The last battle's level, its result as the program wrote it, and what it gave: { found = { { id =, num = } … }, exp =,
-- risen = { { id =, lv =, before =, after = } … } } with the strength of those who have risen a level; its record; and the defeats in a row
WithEachPlayer(function()
  Battles.level, Battles.result, Battles.gain, Battles.record, Battles.hasFreed, Battles.lost = nil, nil, nil, nil, false, 0
  CS.GameSetting.Instance.processSpeed = 1
end)

local function Record() return Manager("ReplayManager") end

-- Neither the crew's strength nor the day's errands matter in a riddle.
function Battles.IsRiddle(level) return GetCA(level or Battles.level).mod == "学院关卡" end

-- Whether the level brings a crew of its own, and the player's stays aboard
function Battles.IsLent(level) return Squads.Places(level) == 0 end

-- The level that the crew should have, and the colour to show it in: red for a crew that is too weak
function Battles.Advice(level)
  if Battles.IsRiddle(level.id) then return Text("Chapter/Riddle"), "#b9c3e2" end
  if Battles.IsLent(level.id) then return Text("Chapter/Lent", Squads.Guests(level.id)[1].lv), "#b9c3e2" end
  if level.isEnemyLvEquilsPlayer then return Text("Squads/Grows"), "#b9c3e2" end
  local crew = math.floor(Crew.Average() + 0.5)
  return Text("Chapter/Level", level.recomGrade, crew), crew < level.recomGrade and "#ff8f7a" or "#b9c3e2"
end

-- What is said about a level before it begins; some have other words once they are won.
function Battles.About(level)
  local isOver = PlayerData.IsLevelFinished(level.id) and level.wonDescription ~= ""
  return isOver and level.wonDescription or level.description
end

-- What the player finds after a won fight: some things only the first time, some only if no crew member fell, the rest by chance
local function Find(level, result)
  local found, won = {}, PlayerData.ServerData.won
  local function Take(id, num)
    if num <= 0 then return end
    for _, row in ipairs(found) do
      if row.id == id then
        row.num = row.num + num
        return
      end
    end
    found[#found + 1] = { id = id, num = num }
  end
  local before = won[tostring(level.id)]
  if not before then
    for _, row in ipairs(level.firstPassAward) do Take(row.itemId, row.num) end
  end
  local isPerfect = #result.deadRoleList == 0
  if isPerfect and before ~= "perfect" then
    for _, row in ipairs(level.perfectAward) do Take(row.itemId, row.num) end
  end
  for _, row in ipairs(level.dropListNew) do
    if math.random() < row.percent then Take(row.itemId, math.random(row.numMin, math.max(row.numMin, row.numMax))) end
  end
  won[tostring(level.id)] = (isPerfect or before == "perfect") and "perfect" or "won"
  return found
end

-- The first victory gives the most experience, and a defeat half as much as a later victory. One that comes within two minutes gives less, or
-- falling at once, again and again, would teach more than winning. Leaving a fight gives none.
local function Experience(level, result)
  if result.isWin then return level.exp + (PlayerData.IsLevelFinished(level.id) and 0 or level.firstExp) end
  return result.isExitBattle and 0 or math.floor(level.exp / 2 * math.min(1, result.duration / 120))
end

-- The crew members who fought get experience; where the level brought other fighters, all members do.
local function Learners(level, fighters)
  return #Squads.Guests(level.id) > 0 and PlayerData.ServerData.roles or fighters
end

-- Gives experience to crew members. Returns those who have risen a level, in the order of their ids.
local function Teach(ids, exp)
  local risen = {}
  for id in pairs(ids) do
    id = tonumber(id)
    local before = Crew.Role(id) and Crew.Strength(id)
    if before and Crew.Learn(id, exp) > 0 then
      risen[#risen + 1] = { id = id, lv = Crew.Role(id).lv, before = before, after = Crew.Strength(id) }
    end
  end
  table.sort(risen, function(a, b) return a.id < b.id end)
  return risen
end

-- A chain of fights counts as one night, with the last of them.
local function CountForErrands(level)
  if Battles.IsRiddle(level.id) then return end
  PlayerData.Did("Fight")
  local chain, place = Chains.Of(level.id)
  local isThrough = not chain or place == #chain.levelChainList
  if isThrough and level.chapterId > 0 and GetCA(level.chapterId).isNight then PlayerData.Did("Night") end
end

local function Reward(level, result)
  local gain = { found = {}, exp = Experience(level, result) }
  if result.isWin then
    gain.found = Find(level, result)
    CountForErrands(level)
    for _, row in ipairs(gain.found) do PlayerData.Give(row.id, row.num) end
  end
  PlayerData.Rise(PlayerData.ServerData, gain.exp, #GetCA(99900003).expList)
  gain.risen = Teach(Learners(level, result.roleInfoList), gain.exp)
  return gain
end

function Battles.Time(seconds) return string.format("%d:%02d", math.floor(seconds / 60), math.floor(seconds % 60)) end

-- The crew's longest time in seconds in a fight without end; nil before the first try and in other levels
function Battles.Longest(level) return PlayerData.ServerData.held[tostring(level)] end

local function KeepLongest(level, result)
  if level.mod ~= "无尽关卡" then return end
  local before = Battles.Longest(level.id)
  result.longestBefore = before
  PlayerData.ServerData.held[tostring(level.id)] = math.max(before or 0, math.floor(result.duration))
  PlayerData.Save()
end

-- The number of failures at a riddle after which the player gets a hint
local failuresForHint = 2

function Battles.Hint(level)
  return (PlayerData.ServerData.failed[tostring(level)] or 0) >= failuresForHint and GetCA(level).hint or nil
end

local function Fail(level)
  if not Battles.IsRiddle(level) then return end
  local failed, key = PlayerData.ServerData.failed, tostring(level)
  failed[key] = (failed[key] or 0) + 1
  PlayerData.Save()
end

-- The first victory at a level frees the line up to the next station.
local function Free(level)
  local data = PlayerData.ServerData
  if data.trip or PlayerData.IsLevelFinished(level.id) or Journey.Next().id ~= level.stationId then return end
  data.freed, Battles.hasFreed = level.stationId, true
  Journey.news = Text("Journey/Free", Journey.Next().name)
end

-- After a won fight in the middle of a chain the next one waits.
function Battles.GoesOn() return Battles.result.isWin and Chains.IsUnderWay(Battles.level) end

-- The chapter that this fight has opened, until one of its levels is won. On the way between two stations it waits.
local function NewChapter() return Battles.result.isWin and not PlayerData.ServerData.trip and Chapters.After(Battles.level) end

-- The label of the button that leaves the result
function Battles.WayBack()
  if Battles.GoesOn() then return Text(Chains.Offer(Chains.Of(Battles.level)) and "Gift/Next" or "Battle/GoOn") end
  if NewChapter() then return Text("Journey/On", NewChapter().name) end
  return Battles.hasFreed and Text("Journey/On", Journey.Next().name) or Text("Journey/Aboard")
end

local function Back() Travel("Main", Battles.level, Journey.Here()) end

-- Returns to the train, to the map of a new chapter, or straight to the line that this fight has freed
function Battles.Leave()
  if Battles.GoesOn() then return Squads.Open(Battles.level) end
  if NewChapter() then
    Chapters.isAwaited = true
    return Back()
  end
  if Battles.hasFreed then Journey.Ask(Back, Back) else Back() end
end

-- The second button: repeats the fight, or leaves a chain, which can be continued later
function Battles.OtherWay() return Text(Battles.GoesOn() and "Gift/Camp" or "Battle/Again") end

-- A chain that is over begins again with its first fight. Before a lost fight is repeated, free places can be filled.
function Battles.LeaveOtherwise()
  if Battles.GoesOn() then return Back() end
  local level = Chains.Next(Battles.level)
  if not Battles.result.isWin and Squads.HasRoom(level) then Squads.Open(level) else Battles.Start(level) end
end

local function ShowResult()
  -- A replay comes here straight from its fight.
  CS.GameSetting.Instance.processSpeed = 1
  Panels():Open("UI/BattleResult/BattleResult")
end

-- The share of its strength that the last wave still has, and no less than its boss has; nil in an earlier wave, and when most of it is left
local function Left()
  local levels = Manager("LevelManager", true)
  local level, wave = levels and levels.currentLevel, levels and levels.currentEnemyWave
  if not level or wave ~= level:GetLevelWaveNum() then return nil end
  local foes, left, boss = Manager("UnitManager"):GetUnitList(2), 0, 0
  for index = 0, foes.Count - 1 do
    local share = foes[index].property:GetHpPercentSN() / 10000
    left = left + share
    if foes[index].ca.isBoss then boss = share end
  end
  left = math.max(boss, left / level:GetEnemyWaveCA(wave - 1).enemyList.Count)
  return left <= 0.4 and left or nil
end

local function Win(level, result, isLast)
  Free(level)
  Journey.Win()
  Battles.gain = Reward(level, result)
  Chains.Win(level.id)
  Told.Follow(level.afterParagraphId, isLast and Ending.last or level.film, Battles.gain.found, ShowResult)
end

local function Lose(level, result)
  if not result.isExitBattle then result.left = Left() end
  Battles.gain = Reward(level, result)
  Fail(level.id)
  Told.Story(Battles.Hint(level.id) and level.hintParagraphId, ShowResult)
end

function Battles.Finish(text, isLast)
  local level, result = GetCA(Battles.level), Json.decode(text)
  CS.GameSetting.Instance.processSpeed = 1
  Battles.record, Battles.result, Battles.hasFreed = Record().replay:Serialize(), result, false
  Battles.lost = result.isWin and 0 or Battles.lost + 1
  Log.FindFoes(level)
  result.standing = Log.Standing()
  KeepLongest(level, result)
  if result.isWin then Win(level, result, isLast) else Lose(level, result) end
end

-- Called when the game closes: a fight that is won counts, even while the last foe still falls or the crew cheer.
function Battles.Quit()
  local levels = Manager("LevelManager", true)
  if levels and levels.currentLevel and levels.IsWon and not Record().isReplay then levels:GameOver(true, true) end
end

-- Plays the last fight again from its record. It has been paid for, so only its result is shown afterwards.
function Battles.Watch()
  Record():SetReplay(Battles.record, nil)
  Record():RegBattleFinishCallback(ShowResult)
  Travel("Battle", Journey.Here(), Battles.level)
end

local function SetOut(level, leave, isTest)
  Battles.level = level
  -- Where foes grow with the player, the crew's level counts if it is lower, since the ladder may limit it.
  local strength = math.min(PlayerData.GetPlayerLevel(), Crew.Level())
  local second = GetCA(level).secondWeatherId
  Record():InitBattle(level, math.random(1, 1000000), strength, PlayerData.IsLevelFinished(level), isTest or false,
    1, 0, 1, Journey.PlaceOf(level), 0, 0, nil, -1, 0, second > 0 and { second } or nil, 10000, 1, 0, "")
  Squads.Join(level)
  Record():RegBattleFinishCallback(Battles.Finish)
  if not isTest then Lessons.Expect() end
  Travel("Battle", Journey.Here(), level, leave)
end

-- Starts a level after its story. "leave" ends what the player leaves behind, once the screen is covered. A test shows what each card does.
function Battles.Start(level, leave, isTest)
  -- The console may start one on the way.
  if Manager("TrainManager").IsInTrainMap and Journey.IsUnderWay() then return Journey.Fight(level, nil, isTest) end
  Told.Story(GetCA(level).paragraphId, function() SetOut(level, leave, isTest) end)
end
