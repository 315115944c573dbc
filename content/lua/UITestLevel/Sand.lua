-- The hourglass of a riddle: the minutes of sand on top and below
local Sand = {}

local theirs = 2

-- Whether the fight is a riddle
local isOn

-- The minutes shown on top
local top

function Sand.Begin() isOn = Battles.IsRiddle(Manager("LevelManager").currentLevel.ca.id) end

-- The glass while it stands; nil in other fights. The fight's beginning sets the minutes, so nothing shows before.
function Sand.Glass()
  if not isOn or Manager("BattleControlManager").currentState ~= CS.BattleControlManager.State.Fight then return nil end
  local foes = Manager("UnitManager"):GetUnitList(theirs)
  return foes.Count > 0 and foes[0] or nil
end

-- Shows the sand by quarters of an hour. Returns the figures, and where the glass is on the screen.
function Sand.Of(glass)
  local skeleton = glass.view.Skeleton
  -- A turn doesn't move the sand before the glass lies on its side.
  if skeleton.Animation.Name ~= "hit_back" or skeleton.Time > 0.37 then
    top = glass.property:GetValueSN("CurrentHp") / 10000
    skeleton:SetPart("sand", "sand" .. math.floor(top / 15))
  end
  local all = glass.property:GetValueSN("HpMax") / 10000
  local place = CS.Engine.Camera.Main:WorldToScreen(glass.view:GetSustainEffectPoint())
  return math.floor(top), math.floor(all - top), CS.Engine.Vector2(place.x, place.y)
end

return Sand
