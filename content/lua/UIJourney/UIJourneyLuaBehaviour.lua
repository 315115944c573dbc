local View = require "UIJourney/UIJourneyView"

local Behaviour, Functions = {}, {}

-- The widths of the two bars when they are full, and the speed at which the second one is full
local way, gauge, fastest = 826, 168, 260

-- The density of the mist that hides the change between two landscapes, and its target
local mist, wanted = 1, 0
local look

local function ShowWay()
  local left = Journey.Left()
  local line = View.Group_Line
  line.Txt_Left:SetText(Text("Journey/Left", math.floor(left * Journey.Station().distance + 0.5)))
  line.Img_Done:SetImgWidthAndHeight(math.max(12, way * (1 - left)), 12)
  line.Img_Train:SetAnchoredPositionX(37 + way * (1 - left))
end

local function ShowSpeed(trains)
  local speed = trains.CurrSpeed * 20
  View.Group_Speed.Txt_Speed:SetText(tostring(math.floor(speed * 0.6 + 0.5)))
  View.Group_Speed.Img_Speed:SetImgWidthAndHeight(math.max(10, gauge * math.min(1, speed / fastest)), 10)
end

local function ShowMist()
  local next = Journey.Look()
  if next ~= look then wanted = 1 end
  mist = wanted > mist and math.min(1, mist + 1 / 40) or math.max(0, mist - 1 / 70)
  if mist == 1 and next ~= look then
    Manager("TrainEnvirParamManager"):SetSpline(next)
    look, wanted = next, 0
  end
  View.Img_Mist:SetAlpha(mist)
end

function Behaviour.deserialize()
  View.Group_Line.Txt_From:SetText(Journey.Station().name)
  View.Group_Line.Txt_To:SetText(Journey.Next().name)
  mist, wanted, look = 1, 0, Journey.Look()
end

function Behaviour.quit() Journey.Remember() end

-- The line has no screen to go back to.
function Behaviour.escape() Panels():Open "UI/Settings/Settings" end

function Behaviour.update()
  local trains = Manager("TrainManager")
  -- The panel remains for a while after the journey, until the screen is covered.
  if not trains.IsInTrainMap or not Journey.IsUnderWay() then return end
  ShowWay()
  ShowSpeed(trains)
  ShowMist()
  Journey.Watch()
  View.Btn_Rush.Txt_Label:SetText(Text(Plough.isReady and "Journey/Ram" or "Journey/Rush"))
  View.Btn_Halt.Txt_Label:SetText(Text(Journey.Stands() and "Journey/Drive" or "Journey/Halt"))
  View.Btn_Lamp.self:SetActive(Lamp.CanTurnUp())
end

function Functions.Journey_Btn_Halt_Click()
  if Journey.Stands() then Journey.Drive() else Journey.HaltHere() end
end

function Functions.Journey_Btn_Rush_Click() Journey.Hurry() end

function Functions.Journey_Btn_Lamp_Click() Lamp.TurnUp() end

return { Behaviour, nil, Functions }
