-- A level where the crew guards a place: the progress of the work there, and the strength left of the guarded thing
local Hold = {}

-- The fraction of its strength below which the guarded thing calls for help
Hold.low = 0.45

-- The part of what is left to turn that a frame of the fight turns: heavy things come to rest slowly.
local pull = 1 / 90

local ours, theirs = 1, 2

local guarded, worker, left, waves, wave, most, done, work, frame, place, sound

-- The first fighter that the level brings along is the guarded thing.
function Hold.Begin()
  local level = GetCA(Manager("LevelManager").currentLevel.ca.id)
  guarded, worker, left, waves, wave, most, done, work, frame = nil, nil, 1, #level.enemyWaveList, 0, 0, 0, 0, 0
  if level.mod ~= "防守关卡" or #level.levelRoleList == 0 then return end
  local id, crew = GetCA(level.levelRoleList[1].id).unitId, Manager("UnitManager"):GetUnitList(ours)
  local fights = {}
  for index = 0, crew.Count - 1 do
    fights[crew[index].ca.id] = true
    if crew[index].ca.id == id then guarded = crew[index] end
  end
  for _, one in ipairs(Squads.Everybody()) do
    if not fights[one] then worker = one end
  end
  local yard = CS.Engine.World.Find("Turntable(Clone)")
  place, sound = yard:Get(CS.Engine.Animator), yard:Find("Turning")
end

-- The crew member who doesn't fight but works; of several, the last one
function Hold.Worker() return worker end

function Hold.IsOn() return guarded ~= nil end

-- Each wave is an equal part of the work, and so is each fallen foe within a wave.
local function Done()
  local now, foes = Manager("LevelManager").currentEnemyWave, Manager("UnitManager"):GetUnitList(theirs).Count
  if now ~= wave then wave, most = now, 0 end
  most = math.max(most, foes)
  return (wave - 1 + (most > 0 and 1 - foes / most or 0)) / waves
end

-- Turns the place as far as the work is done. Returns how far that is and how much strength is left, each from 0 to 1.
function Hold.Step()
  local now = Manager("BattleControlManager"):GetBattleFrame()
  done = math.max(done, Done())
  work, frame = work + (done - work) * math.min(1, pull * (now - frame)), now
  place:PlayFromStart("turn", work)
  sound:SetActive(done - work > 0.003)
  if left > 0 then left = guarded.isAlive and guarded.property:GetHpPercentSN() / 10000 or 0 end
  return work, left
end

return Hold
