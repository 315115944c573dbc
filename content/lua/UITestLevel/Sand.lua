-- The hourglass of a riddle: the minutes of sand on top and below
local Sand = {}

local theirs = 2

-- Whether the fight is a riddle
local isOn

function Sand.Begin() isOn = Battles.IsRiddle(Manager("LevelManager").currentLevel.ca.id) end

-- The glass while it stands; nil in other fights
function Sand.Glass()
  if not isOn then return nil end
  local foes = Manager("UnitManager"):GetUnitList(theirs)
  return foes.Count > 0 and foes[0] or nil
end

-- Returns the figures, and where the glass is on the screen.
function Sand.Of(glass)
  local top, all = glass.property:GetValueSN("CurrentHp") / 10000, glass.property:GetValueSN("HpMax") / 10000
  local place = CS.Engine.Camera.Main:WorldToScreen(glass.view:GetSustainEffectPoint())
  return math.floor(top), math.floor(all - top), CS.Engine.Vector2(place.x, place.y)
end

return Sand
