-- Inside the old signal box: three levers set the signal outside, and a lamp burns when it shows "go".
SignalBox = {}

local levers = { "Red", "Blue", "Yellow" }
local clear = { Red = false, Blue = true, Yellow = true }
local go = -45

local room
local isDown = {}

-- The arm's present angle, and its target
local angle, target = 0, 0

local function Show(name)
  room[name].Picture:SetSprite("signal/" .. name:lower() .. (isDown[name] and "_down" or "_up"))
end

local function IsClear()
  for _, name in ipairs(levers) do
    if (isDown[name] or false) ~= clear[name] then return false end
  end
  return true
end

local function Light() room.Lamp:SetSprite(target == go and "signal/lamp_lit" or "signal/lamp_dark") end

local function Pull(name)
  -- Of a double click
  if CS.Engine.PointerEvents.Pointer.IsSecondPress then return end
  isDown[name] = not isDown[name]
  PlaySound("signal_lever")
  Show(name)
  local wanted = IsClear() and go or 0
  if wanted == target then return end
  target = wanted
  PlaySound("signal_arm")
  if target == go then Manager("MapSessionManager"):ApplyProduct(FindRecord("MapEventFactory", "信号楼/放行"), nil, nil, nil, nil) end
end

local function RoomCamera() return CS.Engine.World.Find("Event_Camera_System/SignalRoom").Components[0] end

local function Shape() return CS.Engine.Screen.Width / CS.Engine.Screen.Height end

-- The window's shape for which the camera was placed
local shape

-- Moves the camera so near that the room also fills a wide window
local function Fit()
  local height = 30.2
  shape = Shape()
  RoomCamera().FieldOfView = 2 * math.deg(math.atan(math.tan(math.rad(height / 2)) / math.max(1, shape * 9 / 16)))
end

-- Fits the view to a window that has changed since. A camera that is still on its way arrives first.
local function Refit()
  local seen = CS.Engine.Camera.Main
  if shape == Shape() or seen.FieldOfView ~= RoomCamera().FieldOfView then return end
  Fit()
  seen.FieldOfView = RoomCamera().FieldOfView
end

-- Sets the levers as the player has left them. Returns "break" on the first visit, so that the camera may look around first.
function SignalBox.Enter()
  local panel = Panels():GetPanel("UI/MapSession/MapSession")
  room = panel:SetLuaView(CS.Engine.World.Find("LeverRoom").Components[0], nil, nil)
  local isSet = Wayside.Flag("signal", "line") == "clear"
  for _, name in ipairs(levers) do
    isDown[name] = isSet and clear[name]
    room[name].self:SetClickParam(name)
    room[name].self:SetClickFunction(Pull)
    Show(name)
  end
  target = isSet and go or 0
  angle = target
  room.Arm.Owner.LocalEulerAngles = CS.Engine.Vector3(0, 0, 0)
  room.Arm:Rotate(angle)
  Light()
  Fit()
  return not Wayside.HasGiven("signal box") and "break" or nil
end

-- The template for a sight: a signal that was cleared on an earlier journey stays clear.
function SignalBox.Outside(sight)
  return sight == "Road/Wayside/StopSignal" and Wayside.Flag("signal", "line") == "clear" and "Road/Wayside/ClearSignal" or sight
end

-- Called whenever the camera has arrived at a view. The signal outside exists only while the camera is near, and then shows what the levers say.
function SignalBox.Tell()
  local signal = Wayside.Flag("signal", "line") == "clear" and CS.Engine.World.Find "StopSignal(Clone)"
  if not signal then return end
  signal = signal:Get(CS.Onlooker)
  signal.Alone, signal.Halted = "clear", "clear"
end

-- Called in every frame while a view shows, with its record
function SignalBox.Watch(view)
  if view.cameraPath == "SignalRoom" then Refit() end
  if angle == target or IsNull(room.self) then return end
  local step = math.max(-3, math.min(3, target - angle))
  room.Arm:Rotate(step)
  angle = angle + step
  if angle == target then Light() end
end
