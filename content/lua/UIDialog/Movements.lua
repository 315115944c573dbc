-- Steps of a story in which the stage moves: it trembles, is looked at more closely, and its people step back or forward.
-- Each gets the stage, its record, how many seconds it lasts, and the figure at the place that it names.
local Movements = {}

local tweens = CS.TweenTools

-- How far the stage's middle is from its edge, and one place from the next
local halfWidth, step = 960, 280
local colors = { Darken = "#6f7796", Brighten = "#ffffff" }
local shakes = { ShakeLeftRight = { 18, 0 }, ShakeUpDown = { 0, 18 } }

Movements["震动"] = function(stage, data, seconds)
  if seconds <= 0 then return end
  if data.isView then
    tweens.DOShakePosition(stage.Group_View.self.Owner, seconds, data.x, data.y, 0, 0, nil, data.vibrato)
  else
    tweens.CameraDOShakePosition(seconds, data.x, data.y, 0, 0, nil, data.vibrato)
  end
end

-- Looks at one of the places, but never past the edge.
Movements["聚焦"] = function(stage, data, seconds)
  local room = halfWidth * math.max(0, data.zoomRate - 1)
  local x = (3 - data.index) * step * data.zoomRate + data.offsetX
  local seen = stage.Group_View.self.Owner
  tweens.DOScaleCallback(seen, data.zoomRate, seconds, nil)
  tweens.DOLocalMove(seen, math.max(-room, math.min(room, x)), data.offsetY, 0, seconds)
end

Movements["立绘状态"] = function(_, data, seconds, figure)
  if colors[data.status] then return figure:SetColor(colors[data.status]) end
  local x, y = table.unpack(shakes[data.status])
  if seconds > 0 then tweens.DOShakePosition(figure.Owner, seconds, x, y, 0, 0, nil) end
end

return Movements
