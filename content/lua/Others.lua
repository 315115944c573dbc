-- Other trains on the line: one that passes, and the Thistle, which brings oil to a train that has run out.
Others = {}

local engine, coach, relief = 70500011, 70500012, 70500013

-- Where a train without oil comes to stand, and how far behind it the Thistle is when it begins to brake. The map's camera "Tail" looks to where
-- they meet.
local stop, behind = 83, 34

-- The text with the name of the train that passes
local name = "Journey/Passing1"

local function Trains() return Manager("TrainManager") end

-- Another train passes in the opposite direction. It comes anew each time, so the last one goes first.
function Others.Pass()
  local trains, piece, come = Trains(), Journey.PieceBefore(math.random(200, 330))
  name = "Journey/Passing" .. math.random(3)
  trains:DisposeDisplay()
  trains:InitBasicDisplayTrainEnv({ engine, coach, coach }, false, 120, 160, 40, 50, 0, piece, come, Text(name))
  trains:InitDisplayTrainSkin()
  trains:ChangeDisplayState(CS.Plume.DisplayTrainState.Running)
end

-- Writes the name in the player's present language.
function Others.WriteName() Trains().DisplayTrainCtrl.Title = Text(name) end

local function Await() CommonTips.Note { text = Text("Journey/RunDry"), icon = "icons/oil", isBad = true } end

-- If the player leaves before the Thistle has arrived, the train runs out of oil again when the journey continues.
function Others.Watch(trip)
  if not trip.isDry or Journey.IsHeld() or Journey.Reach() < stop then return end
  Journey.Hold(Await, function() return trip.isDry end)
  PlaySound("lamp_out")
  Lamp.Light(false)
  Trains():ChangeState(CS.Plume.TrainState.Stopping)
  Trains():InitBasicTrailerTrain({ relief }, 3, 8, 2, 2.5, behind)
  Trains():TrailerStart()
  Manager("MapSessionManager"):MoveTo("Tail", true, 4, nil)
end

local function DriveOn()
  PlayerData.ServerData.trip.isDry = false
  PlaySound("lamp_lit")
  Lamp.Light(true)
  Manager("MapSessionManager"):ResetCamera(false, 0)
  Trains().FreeCamera:StopTrace()
  Journey.Drive()
end

-- The question returns whenever the player wants to drive, in case another panel has replaced it.
function Train.TrailerStop()
  local trip = PlayerData.ServerData.trip
  PlaySound("whistle")
  Journey.Hold(function()
    CommonTips.Ask { title = Text("Journey/Thistle"), text = Text("Journey/ThistleWords"), isSpoken = true, yes = Text("Journey/Drive"), onYes = DriveOn }
  end, function() return trip.isDry end)
end
