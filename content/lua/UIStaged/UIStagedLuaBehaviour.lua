local View = require "UIStaged/UIStagedView"

local Behaviour, Functions = {}, {}

local scene

-- How dark it is; the scene begins and ends in the dark.
local dark, isShown, isOver, isGone = 0, false, false, false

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
    Panels():GoHome()
  elseif not isShown then
    isShown = true
    Staged.Play(scene, function() isOver = true end)
  end
end

function Behaviour.disenable() Close() end

function Functions.Staged_Btn_Skip_Click() isOver = true end

return { Behaviour, nil, Functions }
