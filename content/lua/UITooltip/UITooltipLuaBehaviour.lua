local View = require "UITooltip/UITooltipView"

local Behaviour = {}

local alpha = 0
local edge = 12

-- Receives the text's id and the control's place on the canvas: its middle, and its lower and upper edge from above.
function Behaviour.deserialize(tip)
  tip = Json.decode(tip)
  local room, scale, group = View.self.Owner.Rect, View.self.Owner.LocalScale.x, View.Group_Tip
  group.Txt_Words:SetText(Text(tip.text))
  local width, height = group.Txt_Words:GetWidth() + 40, 52
  group.self:SetWidthHeight(width, height)
  local left = math.max(edge, math.min(room.Width - width - edge, tip.middle / scale - width / 2))
  local below = tip.lower / scale + edge
  group.self.Rect:PlaceFromUpperLeft(left, below + height < room.Height and below or tip.upper / scale - edge - height)
  alpha = 0
end

function Behaviour.update()
  if alpha < 1 then
    alpha = math.min(1, alpha + 0.15)
    View.Group_Tip.self:SetAlpha(alpha)
  end
end

return { Behaviour, nil, {} }
