-- A level where the crew guards a place: the progress of the work there, and the strength left of the guarded thing
local Hold = {}

-- The fraction of its strength below which the guarded thing calls for help
Hold.low = 0.45

-- What a frame of the fight turns: a part of what is left, since heavy things come to rest slowly, and a little more, so that they do
local pull, creep = 1 / 90, 1 / 20000

-- How far the wheel's rim goes round during the whole work, in units of the figure that walks on it
local way = 14500

local ours, theirs = 1, 2

local guarded, worker, left, waves, wave, most, done, work, frame, place, scenery, sound, walker

-- The first fighter that the level brings along is the guarded thing.
function Hold.Begin()
  local level = GetCA(Manager("LevelManager").currentLevel.ca.id)
  guarded, worker, left, waves, wave, most, done, work, frame = nil, nil, 1, #level.enemyWaveList, 0, 0, 0, 0, 0
  place, scenery, sound, walker = nil, nil, nil, nil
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
  -- Elsewhere nothing turns.
  local yard = CS.Engine.World.Find("Turntable(Clone)")
  if not yard then return end
  place, scenery, sound = yard:Get(CS.Engine.Animator), yard:Find("Scenery"):Get(CS.FacesCamera), yard:Find("Turning")
  if not worker then return end
  local figure = yard:Find("Scenery/Middle/Worker"):Get(CS.Engine.SkeletonRenderer)
  figure.Data = Manager("ResManager"):GetSkeletonData(GetCA(GetCA(worker).viewId).resDir, figure)
  Wardrobe.Dress(figure.Owner)
  walker = figure.Skeleton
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

-- Turns the place as far as the work is done, and the worker's feet with the wheel. Without the lamp it is dark.
local function Turn(turned, frames)
  local isTurning, isOver = work < done, Manager("LevelManager").IsGameOver
  place:PlayFromStart("turn", work)
  -- Nothing moves during a pause or behind the result.
  sound:SetActive(isTurning and not CS.OEF.Instance.isSysPause and not isOver)
  -- The result says that the lamp is lit again.
  scenery.IsDark = left == 0 and not isOver
  if not walker then return end
  local stance = isTurning and "move" or "stand"
  if walker.Animation.Name ~= stance then walker:Play(stance, true, 0.2) end
  walker:Advance(isTurning and turned * way / walker.Animation.Travel * walker.Animation.Length or frames / 60)
end

-- Goes on with the work. Returns how much of it is done and how much strength is left, each from 0 to 1.
function Hold.Step()
  local now, before = Manager("BattleControlManager"):GetBattleFrame(), work
  done = math.max(done, Done())
  work = math.min(done, work + ((done - work) * pull + creep) * (now - frame))
  if place then Turn(work - before, now - frame) end
  frame = now
  if left > 0 then left = guarded.isAlive and guarded.property:GetHpPercentSN() / 10000 or 0 end
  return work, left
end

return Hold
