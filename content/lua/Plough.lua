-- The plough in front of the engine, and the other equipment of the coaches. ServerData.plough is the strength that it has left.
Plough = {}

Saves.Keep("plough", "number")

-- Whether the plough can break through the next obstacle
WithEachPlayer(function() Plough.isReady = false end)

local whole = 100

local function Trains() return Manager("TrainManager") end
local function Record() return GetCA(FindRecord("HomeWeaponFactory", "犁头")) end

-- The plough in the form that the program expects, or nil while the player has none
function Plough.Mounted()
  Plough.isReady = false
  return PlayerData.ServerData.plough and { u_bid = "1", id = tostring(Record().id) } or nil
end

-- What a coach carries in its slots
function PlayerData.GetIndexCoachWeapon(coach)
  if coach == 0 and PlayerData.ServerData.plough then return { Record().id } end
  if coach == 1 then return { FindRecord("HomeWeaponFactory", "信号灯") } end
  return {}
end

function PlayerData.GetCurrentDurable() return PlayerData.ServerData.plough or 0 end

-- Stations have smiths; the one at Ferrow makes ploughs.
function Plough.Mend(station)
  local data = PlayerData.ServerData
  if not data.plough and station.place ~= "Ferrow" then return end
  if data.plough ~= whole then Journey.news = Text(data.plough and "Journey/Mended" or "Journey/Plough") end
  data.plough = whole
end

-- Shows the plough on the engine at a platform or in a fight, if the player has one. Not every fight has the engine.
function Plough.Show()
  local place = CS.Engine.World.Find "EnginePlough"
  if place then place.Children[0]:SetActive(PlayerData.ServerData.plough ~= nil) end
end

function Plough.Break() Trains():ChangeStrikeState(CS.Plume.StrikeState.Start) end

-- At a higher speed the plough may be strong enough after all.
function Plough.TryAgain()
  if Trains().CurrStrikeState == CS.Plume.StrikeState.Fail then Trains():ChangeStrikeState(CS.Plume.StrikeState.None) end
end

function CommonTips.OpenStrikeTip(id) CommonTips.Note { text = Text(id), icon = "icons/journey", isBad = true } end

function Train.TrainStrikeDisTrigger() Plough.isReady = false end

-- Whether the player has pressed the button, which stays the plough's until the hit
local isUsed

function Train.StrikeReadyStep1()
  Plough.isReady, isUsed = true, false
  -- Full steam has just whistled.
  local whistles = Trains().CurrTrainState ~= CS.Plume.TrainState.Rush
  if whistles then PlaySound("whistle") end
  CommonTips.Note { text = Text("Journey/RamReady"), icon = "icons/journey", isHeard = whistles, isOver = function() return isUsed or not Plough.isReady end }
end

function Train.StrikeStart() isUsed = true end

function Train.StrikeDialogClose() Plough.isReady = false end

-- The plough hits the obstacle.
function Train.Strike(_, event)
  local data = PlayerData.ServerData
  local found = FindRecord("SourceMaterialFactory", "荆棘线")
  Plough.isReady = false
  data.plough = math.max(0, data.plough - Record().hpLoss)
  Journey.Met()
  PlaySound("wire_scrape")
  Trains():GetHomeLinePollutePathObj("Road/Splinters", "Sights", Journey.Place() + GetCA(event).modelOffset, -1.52, 0, 60)
  PlayerData.Give(found, 3)
  CommonTips.Got(found, 3, "Journey/Rammed")
  Trains():LevelEventFinish()
  Journey.Drive()
end
