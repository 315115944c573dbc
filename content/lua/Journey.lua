-- The way from station to station. Places on it count from its start; the program counts from its end.
Journey = {}

Saves.Keep("trip", { remain = "number", met = { "boolean" }, fight = Saves.Maybe {} })
Saves.Keep("freed", "number")

local slow, cruise, full = 70, 160, 260
local thanks = 6

-- The price of full steam, the price of passing a fight, and the highest speed at which a crate can be caught
local steam, bribe, careful = 10, 40, 180

-- The distance after which the train's place is saved again
local stretch = 30

-- The train's cameras: of the map, and of the main scene
local map, platform = 0, 1

-- Whether the train is on its way. One that is about to leave isn't yet, since the player may still go somewhere else.
local isUnderWay

local function Trains() return Manager("TrainManager") end
local function Oil() return Config().goldItemId end

-- The present journey: its record, the events already met, by their index in the list, and the remaining distance
local function Trip() return PlayerData.ServerData.trip end

function Journey.IsUnderWay() return isUnderWay end

local function LineFrom(station)
  for _, line in ipairs(Records("HomeLineFactory")) do
    if line.beginId == station then return line end
  end
end

function Journey.Station() return GetCA(PlayerData.ServerData.station) end

function Journey.Line() return LineFrom(PlayerData.ServerData.station) end

local function Length()
  local length = 0
  for _, piece in ipairs(Journey.Line().roadList) do length = length + piece.length end
  return length
end

-- How far the train has come. While its crew is away for a fight, only the stored place is known.
function Journey.Place() return Length() - (isUnderWay and Trains().RemainDistance or Trip().remain) end

-- Where the train would come to stand if it braked now
function Journey.Reach() return Journey.Place() + Trains().CurrSpeed ^ 2 / 5 end

-- The fraction of the line that still lies ahead
function Journey.Left() return math.max(0, Trains().RemainDistance) / Length() end

-- The piece of the line for a distance that remains to its end, counted from 0, and the distance to the end of that piece
function Journey.PieceBefore(remain)
  local pieces = Journey.Line().roadList
  local index = #pieces
  while index > 1 and remain > pieces[index].length do
    remain, index = remain - pieces[index].length, index - 1
  end
  return index - 1, remain
end

-- The speed in the unit of the game's data
local function Speed() return Trains().CurrSpeed * 20 end

function Journey.Next() return GetCA(Journey.Station().nextStationId) end

-- Where the train is, for the loading screen: at a station or on the way
function Journey.Here() return Trip() and "Line" or PlayerData.ServerData.station end

-- Whether the station behind the screens is complete, with all its people
Journey.isArranged = false

-- The note to show on the platform, or nil
Journey.news = nil

-- Whether the train has arrived and the announcement is still due
local comesIn

-- What holds the train, the newest last
local holders = {}

WithEachPlayer(function() isUnderWay, comesIn, Journey.news, holders = false, false, nil, {} end)

-- Whether a question, a talk, a film or the settings lie over the journey
function Journey.IsCovered()
  local panel = Panels():GetPanel "UI/Journey/Journey"
  return not panel or panel.IsCovered
end

-- Holds the train for as long as "lasts" answers true. "tell" gives the player the reason, or asks what to do about it: by itself once nothing
-- covers the journey, and again whenever the player wants to drive. Without "lasts" it is held until the player has been told.
function Journey.Hold(tell, lasts)
  local holder = { tell = tell }
  holder.lasts = lasts or function() return not holder.isTold end
  holders[#holders + 1] = holder
end

-- The newest holder, or nil when the way is free
local function Holder()
  while #holders > 0 and not holders[#holders].lasts() do holders[#holders] = nil end
  return holders[#holders]
end

function Journey.IsHeld() return Holder() ~= nil end

-- A holder that fails to tell the player anything ends, or the train would stand for ever.
local function Tell(holder)
  holder.isTold = true
  local isTold, failure = pcall(holder.tell)
  if isTold then return end
  holder.lasts = function() return false end
  error(failure, 0)
end

-- Whether the train may drive now. Every control asks this first; if not, the player is told why, as soon as nothing covers the journey.
local function MayDrive()
  local holder = Holder()
  if holder then holder.isTold = false end
  return not holder
end

-- The line by which the train came here after dark, or nil. The station stays dark as long as the train is there.
local function NightLine()
  for _, line in ipairs(Records "HomeLineFactory") do
    if line.isByNight and GetCA(line.beginId).nextStationId == PlayerData.ServerData.station and Staged.Visits() > 1 then return line end
  end
end

local function ShowNight()
  for _, name in ipairs { "NightLand", "NightGround" } do
    local part = CS.Engine.World.Find(name)
    if part then part:SetActive(NightLine() ~= nil) end
  end
end

-- The record with the look of the land around the train, at a station or on the way
function Journey.Land()
  local look, night = Trip() and Journey.Look(Length() - Trip().remain), NightLine()
  return look or night and night.lineMsg[#night.lineMsg].id or Journey.Line().lineMsg[1].id
end

-- The place where a level is fought: in the land around the train if it is met on the rails, or -1 for one of its own
function Journey.PlaceOf(level)
  for _, event in ipairs(Records "AFKEventFactory") do
    if event.levelId == level then return GetCA(Journey.Land()).placeId end
  end
  return -1
end

local function TellNews()
  if Journey.news then CommonTips.Note { text = Journey.news, icon = "icons/journey" } end
  Journey.news = nil
end

local function Arranged()
  Journey.isArranged, Manager("LoadingManager").autoCloseLoading = true, true
  if comesIn then Announcements.Begin(Journey.Station()) end
  comesIn = false
  TellNews()
  Staged.Arrive()
  ShowNight()
  Works.ShowAtPlatform()
  Plough.Show()
  Chapters.Arrive()
end

-- Builds the station behind the screens, unless it is there
function Journey.Arrange()
  local scene, main, loading = Journey.Station().place, Manager("MainManager"), Manager("LoadingManager")
  if main.curSceneName == scene then
    if Journey.isArranged then TellNews() end
    return
  end
  Guests.Scatter()
  Journey.isArranged, loading.autoCloseLoading = false, false
  main:SetTrainMode(false, scene, 0, Arranged)
end

-- An event is a fight, a pin at which the train stops, or a box.
local function KindOf(event)
  local record = GetCA(event)
  return (record.levelId or 0) > 0 and "fight" or (record.triggerOrder or 0) > 0 and "pin" or "box"
end

-- The events that still wait between two places, the nearest first, in the program's form. The one at the train's own place is included.
local function Ahead(line, kind, from, to)
  local ahead, come = {}, Length() - Trip().remain - 2
  for index, row in ipairs(line.meetList) do
    if row.place > come and row.place >= from and row.place < to and not Trip().met[tostring(index)] and KindOf(row.eventId) == kind and not Wayside.IsKnown(row.eventId) then
      ahead[#ahead + 1] = { id = row.eventId, areaId = index, distance = to - row.place, lv = 1 }
    end
  end
  table.sort(ahead, function(one, other) return one.distance > other.distance end)
  return ahead
end

local function Road()
  local line, road, from = Journey.Line(), {}, 0
  for index, piece in ipairs(line.roadList) do
    local to = from + piece.length
    road[index] = {
      name = piece.name, isForward = piece.isForward, length = piece.length, lineId = line.id, beginId = Journey.Station().id, targetId = Journey.Next().id,
      events = Ahead(line, "fight", from, to), needleEvents = Ahead(line, "pin", from, to), box_events = Ahead(line, "box", from, to),
    }
    from = to
  end
  return road
end

-- The record with the look of the surroundings at a place on the way, or where the train is
function Journey.Look(place)
  place = place or Journey.Place()
  for _, row in ipairs(Journey.Line().lineMsg) do
    if place <= row.lineMax then return row.id end
  end
end

local function Arrive()
  Manager("LoadingManager").autoCloseLoading = true
  Manager("TrainCameraManager"):OpenCamera(map)
  Manager("TrainEnvirParamManager"):SetSpline(Journey.Look())
  Wayside.Arrange(Journey.Line(), Trip())
  Others.Pass()
  Lamp.Light(true)
  Journey.Show()
  if Trip().stands then Trains():ChangeState(CS.Plume.TrainState.Stop) else Journey.Drive() end
end

-- Shows the journey's own panel in place of the main one
function Journey.Show()
  Panels():GetPanel("UI/MainUI/MainUI").Owner:SetActive(false)
  Trains():MaskAllEvent(false)
  Panels():Open("UI/Journey/Journey")
end

local function SetOut()
  isUnderWay, holders = true, {}
  Announcements.End()
  Guests.Scatter()
  Journey.isArranged = false
  Wayside.Leave()
  Trains():TravelOver()
  Trains():InitBasicEnv(Works.Train(), Plough.Mounted(), Road(), Journey.PieceBefore(Trip().remain))
  Manager("MainManager"):SetTrainMode(true, "TrainMap", 0, Arrive)
end

-- Continues the present journey; the screen may already be covered
function Journey.Go()
  local loading = Manager("LoadingManager")
  -- A note from the last station is out of date at the next one.
  Journey.news = nil
  if loading.isLoading then
    loading.autoCloseLoading = false
    SetOut()
  else
    BehindLoading(SetOut, Journey.Station().id, "Line")
  end
end

-- Shows the film of the first departure, if it is still to come, and then runs the action. A player without a name is only a visitor, and
-- sees none.
function Journey.Depart(go)
  local film = "video/departure"
  if PlayerData.name == "" or not Trip() then return go() end
  Told.Once(film, function(whenOver) Manager("VideoManager"):Play(film, whenOver, false, true, 20, 30) end, go)
end

-- Starts a journey; the action leads to the train. There are no fights on a line that has been freed, nor for a player who hasn't learnt to fight.
local function Leave(isDry, go)
  local data, met = PlayerData.ServerData, {}
  if data.freed == Journey.Next().id or not PlayerData.HasWon() then
    for index, row in ipairs(Journey.Line().meetList) do
      if KindOf(row.eventId) == "fight" then met[tostring(index)] = true end
    end
  end
  data.trip = { remain = Length(), met = met, isDry = isDry }
  PlayerData.Give(Oil(), -math.min(Journey.Station().oil, PlayerData.Num(Oil())))
  Log.Find("book_journey")
  Journey.Depart(go)
end

-- A train without oil can leave, too: another engine follows with some.
function Journey.Start(go, stay)
  go = go or Journey.Go
  if PlayerData.Num(Oil()) >= Journey.Station().oil then
    Leave(false, go)
    return
  end
  CommonTips.Ask {
    title = Text("MainUI/Leave", Journey.Station().name), text = Text("Journey/Dry"),
    yes = Text("Journey/AskThistle"), no = Text("MainUI/Stay"), isTrouble = true, onYes = function() Leave(true, go) end, onNo = stay,
  }
end

-- Asks whether to leave. "go" and "stay" are for screens away from the station: how to get to the train, and what to do otherwise.
function Journey.Ask(go, stay)
  local station = Journey.Station()
  CommonTips.Ask {
    title = Text("MainUI/Leave", station.name), text = Text("MainUI/Ahead", Journey.Next().name, station.distance, station.weather),
    cost = { id = Oil(), num = station.oil },
    yes = Text("MainUI/AllAboard"), no = Text("MainUI/Stay"), onYes = function() Journey.Start(go, stay) end, onNo = stay,
  }
end

-- Saves where the train is and whether it stands there, so that the journey can continue on another day. If something holds it, it drives on, and
-- the player is asked again.
function Journey.Remember()
  -- Behind the loading screen the train doesn't stand yet, or is gone.
  if not isUnderWay or Manager("LoadingManager").isLoading then return end
  local trip, remain = Trip(), Trains().RemainDistance
  if not trip or remain <= 0 then return end
  trip.remain, trip.stands = remain, Journey.Stands() and not Journey.IsHeld()
  PlayerData.Save()
end

-- Called repeatedly while the journey is shown
function Journey.Watch()
  local trip, holder = Trip(), Holder()
  if not trip then return end
  if holder and not holder.isTold and not Journey.IsCovered() then Tell(holder) end
  Others.Watch(trip)
  Wayside.Watch()
  Lamp.Watch()
  if math.abs(trip.remain - Trains().RemainDistance) > stretch then Journey.Remember() end
end

-- The speed at which the train runs by itself
function Journey.Pace() return Lamp.IsWanted() and slow or cruise end

-- The program changes a higher speed at once, so a faster train brakes.
function Journey.Drive()
  if not MayDrive() then return end
  if Speed() == 0 then PlaySound "steam" end
  if Speed() < Journey.Pace() + 1 then return Trains():Drive(Journey.Pace()) end
  Trains():ChangeState(CS.Plume.TrainState.ReduceSpeed)
  Trains():SetTargetSpeed(Journey.Pace())
end

function Journey.Stands()
  local state, states = Trains().CurrTrainState, CS.Plume.TrainState
  return Journey.IsHeld() or state == states.Stop or state == states.Stopping or state == states.EventFinish
end

function Journey.Halt()
  if not Journey.Stands() then Trains():ChangeState(CS.Plume.TrainState.Stopping) end
end

-- The player's own halt is four times as hard, so that what he has just seen is still beside the train.
function Journey.HaltHere()
  Trains():SetAccerlationRatio(4)
  Journey.Halt()
  Trains():SetAccerlationRatio(1)
end

-- Whether the train brakes for a station, a fight or a pin, and would do so at full steam as well. Some obstacles only need a faster plough.
local function IsBraking()
  local state, states = Trains().CurrTrainState, CS.Plume.TrainState
  return state == states.Arriving or state == states.Eventing and Trains().CurrStrikeState ~= CS.Plume.StrikeState.Fail
end

-- Full steam costs oil, and isn't possible in fog without the lamp.
function Journey.Rush()
  if Trains().CurrTrainState == CS.Plume.TrainState.Rush or IsBraking() then return end
  if Lamp.IsWanted() or PlayerData.Num(Oil()) < steam then
    CommonTips.Note { text = Text(Lamp.IsWanted() and "Journey/TooThick" or "Journey/NoSteam"), icon = "icons/speed", isBad = true }
    return
  end
  PlaySound("whistle")
  PlayerData.Give(Oil(), -steam)
  Trains():Rush(0, full, 8, true, 30.2)
end

-- The action of the large button: breaks through an obstacle, or runs at full steam
function Journey.Hurry()
  PlayerData.See("full steam")
  if not MayDrive() then return end
  if Plough.isReady then
    Plough.Break()
    -- A second press sets a train going that was halted or turned back since.
    Trains():ChangeState(CS.Plume.TrainState.AddSpeed)
    -- The train may stand, or brake for the obstacle already; after full steam it keeps its speed.
    Trains():SetTargetSpeed(math.max(Speed(), Journey.Pace()))
  else
    Journey.Rush()
    Plough.TryAgain()
  end
end

-- Back on a platform, of the next station or of the one that the train has left
local function StepOut(isBack)
  local data, to = PlayerData.ServerData, isBack and Journey.Station() or Journey.Next()
  BehindLoading(function()
    Wayside.Leave()
    Trains():TravelOver()
    Manager("TrainCameraManager"):OpenCamera(platform)
    data.station, data.trip, isUnderWay, comesIn = to.id, nil, false, not isBack
    if not isBack then
      data.freed = nil
      PlayerData.Give(Config().ticketItemId, thanks)
      PlayerData.Did("Stop")
      Plough.Mend(to)
    end
    Journey.Arrange()
    Panels():GoHome()
    Panels():SetLoadingPercent(1)
  end, Journey.Here(), to.id)
end

-- The program reports the arrival only once.
function CommonTips.OpenArriveTip()
  Journey.Hold(function()
    PlaySound("notice")
    CommonTips.Ask {
      title = Text("Journey/Arrived", Journey.Next().name),
      text = Text("Journey/ArrivedWords", Journey.Next().welcome, thanks),
      yes = Text("Journey/StepOut"),
      onYes = function() StepOut(false) end,
    }
  end)
end

-- The train has run back all the way.
function Train.Back()
  Journey.Hold(function()
    CommonTips.Ask {
      title = Text("Journey/Arrived", Journey.Station().name), text = Text("Journey/BackWords"),
      yes = Text("Journey/StepOut"), no = Text("Journey/Drive"), isSudden = true, onYes = function() StepOut(true) end, onNo = Journey.Drive,
    }
  end)
end

-- The place of the next fight on the rails, as its index in the list, or nil
local function NextFight()
  local met = Trains().InternalTrainManager.EventCtrl.LevelCtrl.CurrEvent
  return met and met.areaId
end

-- The event that was next on the rails is over for this journey.
function Journey.Met()
  if NextFight() then Trip().met[tostring(NextFight())] = true end
end

-- Leaves the train for a fight: for a place on the rails ({ met = }) or in an adit ({ adit = }), beside which it waits, or for one from the console
function Journey.Fight(level, fight, isTest)
  Trip().fight = fight
  Journey.Remember()
  isUnderWay = false
  -- Otherwise the train would drive on without its crew.
  Battles.Start(level, function() Trains():TravelOver() end, isTest)
end

-- Something is on the rails: the player fights it or pays it off.
function Train.Event(_, event, _, _, place)
  Guides.Met(event)
  if KindOf(event) == "pin" then
    Wayside.Halt(event)
    return
  end
  local trip = Trip()
  Journey.Hold(function()
    local record, price = GetCA(event), math.min(bribe, PlayerData.Num(Oil()))
    CommonTips.Ask {
      title = record.name,
      text = record.eventDescribe .. "\n" .. Battles.Advice(GetCA(record.levelId)),
      yes = Text(record.isStrike and "Journey/Cut" or "Journey/Fight"),
      no = Text("Journey/WayPast", record.wayPast, price),
      isSudden = true,
      isTrouble = true,
      onYes = function() Journey.Fight(record.levelId, { met = tostring(place) }) end,
      onNo = function()
        trip.met[tostring(place)], trip.paid = true, event
        PlayerData.Give(Oil(), -price)
        Wayside.ShowBellman(trip)
        Trains():LevelEventFinish()
        Journey.Drive()
      end,
      -- Closing the prompt decides nothing; the player is asked again before the train moves.
      onClose = function() end,
    }
  end, function() return NextFight() == place end)
end

-- The journey's fight is won, so the foe is off the rails, or the adit deeper. This is saved together with what the fight has brought.
function Journey.Win()
  local trip = Trip()
  local fight = trip and trip.fight
  if not fight then return end
  if fight.met then trip.met[fight.met] = true else Wayside.Deeper(fight.adit) end
  trip.fight = nil
end

-- Continues a journey after a fight or on another day. False when there is none.
function Journey.Resume()
  local trip = Trip()
  if not trip then return false end
  trip.fight = nil
  Journey.Go()
  return true
end

-- The player tries to catch a crate beside the rails, which isn't possible at full steam.
function Train.Box(_, _, index)
  if Speed() > careful then
    CommonTips.Note { text = Text("Journey/Missed"), icon = "icons/speed", isBad = true }
    return
  end
  local found = 25
  Trip().met[tostring(Trains().InternalTrainManager.InnerTrainCtrl.CurrInfo.box_events[index].areaId)] = true
  PlaySound("reward")
  PlayerData.Give(Oil(), found)
  PlayerData.Did("Crate")
  CommonTips.Note { text = Text("Journey/Crate", found), icon = "icons/oil", isGain = true }
  Trains():DeleteBoxByIndex(index)
end

-- At its end, full steam changes to the usual speed, also when something else ends it early.
function Train.Rush(remaining)
  if isUnderWay and remaining < 0.1 then Trains():SetTargetSpeed(Journey.Pace()) end
end

-- The keys do what the buttons do, and only while these can be pressed.
local function WithButtons(action)
  return function()
    if not Journey.IsCovered() then action() end
  end
end

Train.KeyDrive = WithButtons(Journey.Drive)
Train.KeyStop = WithButtons(Journey.HaltHere)
Train.KeyRush = WithButtons(Journey.Hurry)
Train.KeyAstern = WithButtons(function()
  if MayDrive() then Trains():ChangeState(CS.Plume.TrainState.Astern) end
end)
