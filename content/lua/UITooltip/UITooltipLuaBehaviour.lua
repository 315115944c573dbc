local View = require "UITooltip/UITooltipView"

local Behaviour = {}

local tip
local alpha, step = 0, 0.15
local edge = 12

local function Place()
  local room, scale, group = View.self.Owner.Rect, View.self.Owner.LocalScale.x, View.Group_Tip
  local width, height = group.Txt_Words:GetWidth() + 40, 52
  group.self:SetWidthHeight(width, height)
  local left = math.max(edge, math.min(room.Width - width - edge, tip.middle / scale - width / 2))
  local below = tip.lower / scale + edge
  group.self.Rect:PlaceFromUpperLeft(left, below + height < room.Height and below or tip.upper / scale - edge - height)
end

-- Receives the words, or a text's id, and the control's place on the canvas: its middle, and its lower and upper edge from above.
function Behaviour.deserialize(text)
  tip = Json.decode(text)
  View.Group_Tip.Txt_Words:SetText(tip.words or Text(tip.text))
  alpha = -step
end

-- In a tall window a new panel grows only at the end of its first frame, so the tip finds its place anew while it appears.
function Behaviour.update()
  if alpha < 1 then
    Place()
    alpha = math.min(1, alpha + step)
    View.Group_Tip.self:SetAlpha(alpha)
  end
end

return { Behaviour, nil, {} }
