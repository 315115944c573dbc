-- Where the crew holds one place: how far the work there has come, and how much is left of what they guard
local Hold = {}

-- Below this much of it the guarded thing calls for help.
Hold.low = 0.45

-- The bar runs on this much a frame at most.
local pull = 1 / 400

local ours, theirs = 1, 2

local guarded, worker, left, waves, wave, most, work

-- What the level brings along is what they guard.
function Hold.Begin()
  local level = GetCA(Manager("LevelManager").currentLevel.ca.id)
  guarded, worker, left, waves, wave, most, work = nil, nil, 1, #level.enemyWaveList, 0, 0, 0
  if level.mod ~= "防守关卡" then return end
  local id, crew = GetCA(level.levelRoleList[1].id).unitId, Manager("UnitManager"):GetUnitList(ours)
  local fights = {}
  for index = 0, crew.Count - 1 do
    fights[crew[index].ca.id] = true
    if crew[index].ca.id == id then guarded = crew[index] end
  end
  for _, one in ipairs(Squads.Everybody()) do
    if not fights[one] then worker = one end
  end
end

-- Whoever doesn't fight works; of several, the one who came aboard last
function Hold.Worker() return worker end

function Hold.IsOn() return guarded ~= nil end

-- Each wave is an equal part of the work, and within a wave each foe that has fallen.
local function Done()
  local now, foes = Manager("LevelManager").currentEnemyWave, Manager("UnitManager"):GetUnitList(theirs).Count
  if now ~= wave then wave, most = now, 0 end
  most = math.max(most, foes)
  return (wave - 1 + (most > 0 and 1 - foes / most or 0)) / waves
end

-- Gives how much is done and how much is left, each from 0 to 1.
function Hold.Step()
  work = math.max(work, math.min(Done(), work + pull))
  if left > 0 then left = guarded.isAlive and guarded.property:GetHpPercentSN() / 10000 or 0 end
  return work, left
end

return Hold
