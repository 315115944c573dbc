-- The head lamp. It goes out without oil, and in fog the train only creeps until the player has turned it up. By night it is always up.
Lamp = {}

local fog = 50000012

-- Whether the lamp is turned up for the present fog, and whether it is out of oil
local isUp, isOut

-- The last order to the train: true to creep
local isCreeping

WithEachPlayer(function() isUp, isOut, isCreeping = false, false, false end)

local function Trains() return Manager("TrainManager") end
local function IsFoggy() return Manager("TrainEnvirParamManager").WeatherId == fog end

-- Whether the fog is too thick for the lamp at its present strength
function Lamp.IsWanted() return IsFoggy() and not isUp end

local function Turn(up)
  isUp = up
  Trains():SetLightingEffect(up)
end

-- Whether the player can turn the lamp up against the fog
function Lamp.CanTurnUp() return Lamp.IsWanted() and not isOut end

-- Lights the lamp, or puts it out while the engine lets off steam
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

-- Called repeatedly while the journey is shown: slows the train down in fog, and speeds it up again afterwards
function Lamp.Watch()
  if isUp and not IsFoggy() and not Journey.Line().isByNight then Turn(false) end
  if Lamp.IsWanted() == isCreeping then return end
  isCreeping = not isCreeping
  if isCreeping then CommonTips.Note { text = Text("Journey/Fog"), icon = "icons/fog", isOver = function() return not Lamp.IsWanted() end } end
  local state, states = Trains().CurrTrainState, CS.Plume.TrainState
  if state == states.Running or state == states.AddSpeed or state == states.ReduceSpeed then Journey.Drive() end
end
