local View = require "UIStaged/UIStagedView"

local Behaviour, Functions = {}, {}

local scene

-- How dark it is; the scene begins and ends in the dark. When it is over nothing of it is left, so the veil falls a little earlier.
local dark, isShown, isOver, isGone = 0, false, false, false
local early = 0.3

local function Close()
  if not isShown then return end
  isShown = false
  Staged.Close(scene)
end

function Behaviour.deserialize(id)
  scene = GetCA(math.floor(tonumber(id)))
  dark, isShown, isOver, isGone = 0, false, false, false
end

function Behaviour.update()
  if isGone then return end
  dark = MoveVeil(View.Img_Veil, dark, isOver or not isShown)
  if dark < 1 then return end
  if isOver then
    isGone = true
    Close()
    View.self:Confirm()
    Panels():GoHome()
  elseif not isShown then
    isShown = true
    Staged.Play(scene, function() isOver = true end, early)
  end
end

-- Also when the whole scene ends, such as after signing out: the camera would outlast it.
function Behaviour.ondestroy() Close() end

-- A press that comes before the scene was meant for something else.
function Functions.Staged_Btn_Skip_Click() isOver = isShown end

return { Behaviour, nil, Functions }
