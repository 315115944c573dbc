local View = require "UIMapSession/UIMapSessionView"

local Behaviour, Functions = {}, {}

local record

-- The train has to clear the view, and the camera rides on it until it stands: this is where it stops. Nil once it does.
local stop
local length = 15

local function Sessions() return Manager("MapSessionManager") end

-- The camera is there: what belongs to the view happens, and the player may look around a little.
local function Arrived()
  View.Group_Paper.self:SetActive(true)
  if record.rotationMaxX > 0 then
    Sessions():EnableSessionCameraInput(true, record.rotationMinX, record.rotationMaxX, record.rotationMinY, record.rotationMaxY)
  end
  Sessions():SessionOnEnd(nil)
end

-- The parameters name the view, which may say that the camera stays.
function Behaviour.deserialize(text)
  record = GetCA(math.floor(Json.decode(text).id))
  Panels():GetPanel("UI/Journey/Journey").Owner:SetActive(false)
  View.Group_Header.Txt_Title:SetText(record.title)
  View.Group_Header.Txt_Line:SetText(Journey.Station().name .. " – " .. Journey.Next().name)
  View.Group_Paper.Txt_Words:SetText(record.text)
  View.Group_Paper.self:SetActive(false)
  stop = GetCA(Journey.Line().areaId).sightList[1].pos_x + length
end

function Behaviour.update()
  if not stop then return end
  local speed, place = Manager("TrainManager").CurrSpeed, Journey.Place()
  if speed == 0 and place > stop - 2 then
    stop = nil
    if Sessions():SessionOnInit() == "break" then Arrived() else Sessions():MoveTo(Arrived) end
  elseif speed == 0 then
    Journey.Drive()
  elseif not Journey.Stands() and place + speed * speed / 5 > stop then
    Journey.Halt()
  end
end

function Functions.MapSession_Group_Header_Btn_Back_Click()
  local isLast = record.onLeaveActon ~= "POP"
  if isLast then View.self:CloseUI() end
  Sessions():Goback()
  if isLast then
    -- The camera's own rig knows where it belongs.
    Manager("TrainManager").FreeCamera:StopTrace()
    Journey.Drive()
  end
end

return { Behaviour, nil, Functions }
