local View = require "UIJourney/UIJourneyView"

local Behaviour, Functions = {}, {}

-- The widths of the two bars when they are full, and the speed at which the second one is full
local way, gauge, fastest = 826, 168, 260

-- The landscape that is shown, and the density of the mist that hides the change to another one, with its sheets
local look, mist, sheets = nil, 0, {}

local function ShowWay()
  local left = Journey.Left()
  local line = View.Group_Line
  line.Txt_Left:SetText(Text("Journey/Left", math.floor(left * Journey.Station().distance + 0.5)))
  line.Img_Done:SetImgWidthAndHeight(math.max(12, way * (1 - left)), 12)
  line.Img_Train:SetAnchoredPositionX(37 + way * (1 - left))
end

local function ShowSpeed(trains)
  local speed = math.max(0, trains.CurrSpeed) * 20
  View.Group_Speed.Txt_Speed:SetText(tostring(math.floor(speed * 0.6 + 0.5)))
  View.Group_Speed.Img_Speed:SetImgWidthAndHeight(math.max(10, gauge * math.min(1, speed / fastest)), 10)
  View.Group_Wheels.self:SetActive(speed > 0 and Manager("SoundManager"):GetVolume "Music" == 0)
end

local function ShowMist(density)
  mist = density
  for _, sheet in ipairs(sheets) do
    if not IsNull(sheet) then sheet.Color = sheet.Color:WithAlpha(mist) end
  end
end

local function ShowLand()
  local next = Journey.Look()
  if next == look and mist == 0 then return end
  ShowMist(next == look and math.max(0, mist - 1 / 70) or math.min(1, mist + 1 / 40))
  if mist < 1 then return end
  Manager("TrainEnvirParamManager"):SetSpline(next)
  look = next
end

function Behaviour.deserialize()
  View.Group_Line.Txt_From:SetText(Journey.Station().name)
  View.Group_Line.Txt_To:SetText(Journey.Next().name)
  Others.WriteName()
  look = Manager("TrainEnvirParamManager").lastPathID
  local land = CS.Engine.World.Find "LandMist"
  sheets = land and { land:Find("Behind"):Get(CS.Engine.SpriteRenderer), land:Find("Before"):Get(CS.Engine.SpriteRenderer) } or {}
end

-- Views and talks that cover this screen show the land without mist.
function Behaviour.disenable() ShowMist(0) end

-- The line has no screen to go back to.
function Behaviour.escape() Panels():Open "UI/Settings/Settings" end

function Behaviour.update()
  local trains = Manager("TrainManager")
  -- The panel remains for a while after the journey, until the screen is covered.
  if not trains.IsInTrainMap or not Journey.IsUnderWay() then return end
  ShowWay()
  ShowSpeed(trains)
  ShowLand()
  Journey.Watch()
  View.Btn_Rush.Txt_Label:SetText(Text(Plough.isReady and "Journey/Ram" or "Journey/Rush"))
  View.Btn_Halt.Txt_Label:SetText(Text(Journey.Stands() and "Journey/Drive" or "Journey/Halt"))
  View.Btn_Lamp.self:SetActive(Lamp.CanTurnUp())
  SetUsable(View.Btn_Rush.self, Plough.isReady or not Lamp.CanTurnUp())
end

function Functions.Journey_Btn_Halt_Click()
  if Journey.Stands() then Journey.Drive() else Journey.HaltHere() end
end

function Functions.Journey_Btn_Rush_Click() Journey.Hurry() end

function Functions.Journey_Btn_Lamp_Click() Lamp.TurnUp() end

Functions.Journey_Btn_Settings_Click = Behaviour.escape

return { Behaviour, nil, Functions }
