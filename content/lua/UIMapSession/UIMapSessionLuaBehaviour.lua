local View = require "UIMapSession/UIMapSessionView"

local Behaviour, Functions = {}, {}

local record

-- The place where the train must stop so that it doesn't hide the view; the camera follows it until then. Nil after the stop.
local stop
local length = 15

-- A train that stands at least so far before the view does not hide it either, and its lamp lights it.
local before = 6.5

local function Sessions() return Manager("MapSessionManager") end

-- How dark it still is after the camera has changed its place at once
local dark = 0

local function Lift()
  dark = math.max(0, dark - 1 / 30)
  View.Img_Veil:SetActive(dark > 0)
  View.Img_Veil:SetAlpha(dark)
end

-- Whether this view leads back to the train, and not to another view
local function IsFirst()
  local view = Sessions().currentSession
  return not (record.onLeaveActon:find "POP" and view and view.parent)
end

-- Called when the camera has arrived: starts the events of the view, and lets the player look around a little.
local function Arrived()
  View.Group_Paper.self:SetActive(true)
  View.Btn_Drive.self:SetActive(IsFirst())
  if record.rotationMinX + record.rotationMaxX + record.rotationMinY + record.rotationMaxY > 0 then
    Sessions():EnableSessionCameraInput(true, record.rotationMinX, record.rotationMaxX, record.rotationMinY, record.rotationMaxY)
  end
  SignalBox.Tell()
  Sessions():SessionOnEnd(nil)
end

-- Another panel may take this one's place for a while, such as that for choosing a crew.
function Behaviour.serialize() return Json.encode { id = record.id, hasArrived = not stop } end

-- Receives the view, and whether the player has been there since.
function Behaviour.deserialize(text)
  local view = Json.decode(text)
  record = GetCA(math.floor(view.id))
  Manager("SoundManager"):SetIndoors(record.cameraPath == "SignalRoom")
  Panels():GetPanel("UI/Journey/Journey").Owner:SetActive(false)
  -- Questions about what stands beside the rails end with the train driving on, away from the view.
  Manager("TrainManager"):MaskAllEvent(true)
  View.Group_Header.Txt_Title:SetText(record.title)
  View.Group_Header.Txt_Line:SetText(Journey.Station().name .. " – " .. Journey.Next().name)
  View.Group_Paper.Txt_Words:SetText(record.text)
  View.Group_Paper.self:SetActive(view.hasArrived == true)
  View.Btn_Drive.self:SetActive(view.hasArrived == true and IsFirst())
  if view.hasArrived then return end
  dark = record.durationFrame == 0 and 1 or 0
  local camera = CS.Engine.World.Find("Event_Camera_System/" .. record.cameraPath)
  stop = (camera and camera.Position.x or tonumber(record.cameraData:match "[^,]+") or 0) + length
end

local function TurnBack()
  -- While the panel fades out it is still updated, and would brake for the view again.
  stop = nil
  if not IsFirst() then return Sessions():Goback() end
  Panels():GoHome()
  Sessions():GobackToMainScene()
  Manager("SoundManager"):SetIndoors(false)
  -- The camera's rig then returns it to its place.
  Manager("TrainManager").FreeCamera:StopTrace()
  Journey.Drive()
end

function Behaviour.update()
  Lift()
  SignalBox.Watch(record)
  if not stop then return end
  local trains, states, place = Manager("TrainManager"), CS.Plume.TrainState, Journey.Place()
  local speed, state, nextPin = trains.CurrSpeed, trains.CurrTrainState, trains.InternalTrainManager.EventCtrl.NeedleEventCtrl.CurrEvent
  if Journey.IsHeld() then
    -- Something on the rails comes before the view; driving on tells the player what.
    TurnBack()
  elseif speed == 0 and Journey.Stands() and (not IsFirst() or place > stop - 2 or state == states.EventFinish or place < stop - length - before and not nextPin) then
    -- A pin on the rails halts the train where it leaves the view free, so the train first goes on to one that is still ahead.
    -- For a nearer view it stays.
    stop = nil
    if Sessions():SessionOnInit() == "break" then Arrived() else Sessions():MoveTo(Arrived) end
  elseif speed == 0 or state == states.Astern then
    Journey.Drive()
  elseif not Journey.Stands() and Journey.Reach() > stop then
    Journey.Halt()
  end
end

-- The view's leave event may keep the player there, or lead elsewhere by itself.
function Functions.MapSession_Group_Header_Btn_Back_Click()
  local leaves = record.onLeaveId > 0 and Sessions():ApplyProduct(record.onLeaveId, record.onLeaveArgs, nil, nil, nil)
  if leaves ~= "break" and record.onLeaveActon ~= "NONE" then TurnBack() end
end

Functions.MapSession_Btn_Drive_Click = TurnBack

return { Behaviour, nil, Functions }
