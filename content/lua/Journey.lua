-- The way from station to station. Places on it count from its start; the program counts from its end.
Journey = {}

local length = 480
local cruise, full = 160, 260
local thanks = 6

-- The train's cameras: of the map, and of the main scene
local map, platform = 0, 1

-- The train is on its way, or about to be.
local isUnderWay = false

local function Trains() return Manager("TrainManager") end
local function Oil() return GetCA(99900001, "ConfigFactory").goldItemId end

-- The way that the player is on: its record, what has been met by its place in the list, and how far it still is
local function Trip() return PlayerData.ServerData.trip end

local function LineFrom(station)
  for _, line in ipairs(Records("HomeLineFactory")) do
    if line.beginId == station then return line end
  end
end

function Journey.Station() return GetCA(PlayerData.ServerData.station) end

function Journey.Next() return GetCA(Journey.Station().nextStationId) end

-- The station is there behind the screens, with all its people.
Journey.isArranged = false

-- What there is to say at the next station, or nil
Journey.news = nil

local function Arranged()
  Journey.isArranged, Manager("LoadingManager").autoCloseLoading = true, true
  if Journey.news then CommonTips.Note { text = Journey.news, icon = "icons/journey" } end
  Journey.news = nil
end

-- Puts the station where the train stands behind the screens
function Journey.Arrange()
  local scene, main, loading = Journey.Station().place, Manager("MainManager"), Manager("LoadingManager")
  if main.curSceneName == scene then return end
  Guests.Scatter()
  Journey.isArranged, loading.autoCloseLoading = false, false
  main:SetTrainMode(false, scene, 0, Arranged)
end

-- What still waits on the way, the nearest first, as the program wants it
local function Ahead(line, mod)
  local ahead = {}
  for index, row in ipairs(line.meetList) do
    local isFight = GetCA(row.eventId).levelId ~= nil and GetCA(row.eventId).levelId > 0
    if not Trip().met[tostring(index)] and (mod == "fight") == isFight then
      ahead[#ahead + 1] = { id = row.eventId, areaId = index, distance = length - row.place, lv = 1 }
    end
  end
  return ahead
end

local function Road()
  local line = LineFrom(Journey.Station().id)
  return { {
    name = "Line", isForward = true, length = length, lineId = line.id, beginId = Journey.Station().id, targetId = Journey.Next().id,
    events = Ahead(line, "fight"), box_events = Ahead(line, "box"),
  } }
end

-- The record of how the train's surroundings look
function Journey.Look()
  local place = length - Trains().RemainDistance
  for _, row in ipairs(LineFrom(Journey.Station().id).lineMsg) do
    if place <= row.lineMax then return row.id end
  end
end

local function Arrive()
  Manager("TrainCameraManager"):OpenCamera(map)
  Manager("TrainEnvirParamManager"):SetSpline(Journey.Look())
  Panels():GetPanel("UI/MainUI/MainUI").Owner:SetActive(false)
  Panels():Open("UI/Journey/Journey")
  Trains():Drive(cruise)
end

-- Goes on with the way that the player is on
function Journey.Go()
  isUnderWay = true
  BehindLoading(function()
    local trains = Trains()
    Guests.Scatter()
    Journey.isArranged = false
    trains:TravelOver()
    trains:InitBasicEnv({ 70500001, 70500002, 70500003, 70500004 }, nil, Road(), 0, Trip().remain)
    Manager("MainManager"):SetTrainMode(true, "TrainMap", 0, Arrive)
  end, Journey.Station().id, Journey.Next().id)
end

function Journey.Start()
  if PlayerData.Num(Oil()) < Journey.Station().oil then
    CommonTips.Note { text = Text("Journey/NoOil"), isBad = true }
    return
  end
  PlayerData.ServerData.trip = { remain = length, met = {} }
  PlayerData.Give(Oil(), -Journey.Station().oil)
  Journey.Go()
end

function Journey.Drive() Trains():Drive(cruise) end

function Journey.Halt() Trains():ChangeState(CS.Plume.TrainState.Stopping) end

function Journey.Rush() Trains():Rush(0, full, 8, true, 30.2) end

-- Back on a platform
local function StepOut()
  local data = PlayerData.ServerData
  local from, to = Journey.Station(), Journey.Next()
  BehindLoading(function()
    Trains():TravelOver()
    Manager("TrainCameraManager"):OpenCamera(platform)
    data.station, data.trip, isUnderWay = to.id, nil, false
    PlayerData.Give(GetCA(99900001, "ConfigFactory").ticketItemId, thanks)
    PlayerData.Did("Stop")
    Journey.Arrange()
    Panels():GoHome()
    Panels():SetLoadingPercent(1)
  end, from.id, to.id)
end

function CommonTips.OpenArriveTip()
  PlaySound("notice")
  CommonTips.Ask {
    title = Text("Journey/Arrived", Journey.Next().name),
    text = Text("Journey/ArrivedWords", thanks),
    yes = Text("Journey/StepOut"),
    onYes = StepOut,
  }
end

-- Something is on the rails: the player fights it or pays it off.
function Train.Event(_, event, distance, _, place)
  local trip, price = Trip(), 40
  trip.remain = distance + 1
  CommonTips.Ask {
    title = Text("Journey/Motes"),
    text = Text("Journey/MotesWords"),
    cost = { id = Oil(), num = price },
    yes = Text("Journey/Fight"),
    no = Text("Journey/Spill"),
    onYes = function()
      trip.fight, isUnderWay = tostring(place), false
      PlayerData.Give(Oil(), 0)
      Battles.Start(GetCA(event).levelId)
    end,
    onNo = function()
      trip.met[tostring(place)] = true
      PlayerData.Give(Oil(), -math.min(price, PlayerData.Num(Oil())))
      Trains():LevelEventFinish()
      Journey.Drive()
    end,
  }
end

-- After a fight, or another day, the way goes on from where the train stood
function Journey.Resume()
  local trip = Trip()
  if not trip or isUnderWay or Manager("LoadingManager").isLoading then return end
  if trip.fight and Battles.result and Battles.result.isWin then trip.met[trip.fight] = true end
  trip.fight = nil
  Journey.Go()
end

-- The player has caught a crate beside the rails.
function Train.Box(_, _, index)
  local found = 25
  PlaySound("reward")
  PlayerData.Give(Oil(), found)
  PlayerData.Did("Crate")
  CommonTips.Note { text = Text("Journey/Crate", found), icon = "icons/oil" }
  Trains():DeleteBoxByIndex(index)
end

-- A rush ends at the usual speed.
function Train.Rush(remaining)
  if remaining > 0 and remaining < 0.1 then Trains():SetTargetSpeed(cruise) end
end

function Train.KeyDrive() Journey.Drive() end
function Train.KeyStop() Journey.Halt() end
function Train.KeyRush() Journey.Rush() end
