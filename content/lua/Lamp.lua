-- The head lamp. It goes out when the oil does, and in fog the train only creeps until somebody has turned it up. By night it always is.
Lamp = {}

local fog = 50000012

-- Turned up for the fog that is there now, and out of oil
local isUp, isOut

-- What the train has been told last: true to creep
local isCreeping

WithEachPlayer(function() isUp, isOut, isCreeping = false, false, false end)

local function Trains() return Manager("TrainManager") end
local function IsFoggy() return Manager("TrainEnvirParamManager").WeatherId == fog end

-- The fog is too thick for the lamp as it burns.
function Lamp.IsWanted() return IsFoggy() and not isUp end

local function Turn(up)
  isUp = up
  Trains():SetLightingEffect(up)
end

-- Somebody could do something about the fog.
function Lamp.CanTurnUp() return Lamp.IsWanted() and not isOut end

-- Lights the lamp, or lets it go out while the engine sighs
function Lamp.Light(isLit)
  isOut = not isLit
  Trains():SetHuoOutSideCheLeight(isLit)
  Trains():SetOutSideTrainBreakEffect(not isLit)
  Turn(isLit and Journey.Line().isByNight)
end

function Lamp.TurnUp()
  PlaySound("lamp_lit")
  Turn(true)
end

-- Asked again and again while the journey is shown: slows the train down as fog comes, and lets it run again
function Lamp.Watch()
  if isUp and not IsFoggy() and not Journey.Line().isByNight then Turn(false) end
  if Lamp.IsWanted() == isCreeping then return end
  isCreeping = not isCreeping
  if isCreeping then CommonTips.Note { text = Text("Journey/Fog"), icon = "icons/fog" } end
  local state, states = Trains().CurrTrainState, CS.Plume.TrainState
  if state ~= states.Running and state ~= states.AddSpeed and state ~= states.ReduceSpeed then return end
  if isCreeping then
    Trains():SetTargetSpeed(Journey.Pace())
    Trains():ChangeState(states.ReduceSpeed)
  else
    Journey.Drive()
  end
end
