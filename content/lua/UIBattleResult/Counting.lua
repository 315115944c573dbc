-- Counts up the gains of a fight: first the experience, then one item after the other
local View = require "UIBattleResult/UIBattleResultView"

local Counting = {}

local tweens = CS.TweenTools
local cells, running = {}, {}
local isHurried

local function Remember(tween) running[#running + 1] = tween end

-- Shows one item, and counts up its number.
local function Show(index, row)
  local cell = cells[index]
  cell.self:SetActive(true)
  if isHurried then return end
  PlaySound("coins")
  if row.num > 1 then Remember(tweens.DoTextProgress(cell.Txt_Num, 0, row.num, 0.35, nil, nil, nil, false, "#,0")) end
end

-- The list passes its cells as it fills them.
function Counting.Take(cell, index) cells[index] = cell end

-- The action runs when everything is counted; without one, everything shows at once.
function Counting.Begin(gain, onEnd)
  local text, things = View.Group_Paper.Group_Found.Txt_Exp, math.min(6, #gain.found)
  running, isHurried = {}, false
  text:SetText(gain.exp > 0 and Digits(gain.exp) or "")
  if not onEnd then return end
  for index = 1, things do cells[index].self:SetActive(false) end
  local from = 0.4
  if gain.exp > 0 then
    Remember(tweens.DoTextProgress(text, 0, gain.exp, 0.8, nil, nil, nil, false, "#,0"))
    from = 0.9
  end
  for index = 1, things do
    Remember(tweens.Delay(from + index * 0.2, function() Show(index, gain.found[index]) end))
  end
  Remember(tweens.Delay(from + things * 0.2 + 0.8, onEnd))
end

-- Skips the counting: everything shows at once.
function Counting.Complete()
  isHurried = true
  while #running > 0 do tweens.KillTween(table.remove(running, 1)) end
end

-- Stops when the panel closes before the end
function Counting.Stop()
  for _, tween in ipairs(running) do tween:Kill(false) end
  running = {}
end

return Counting
