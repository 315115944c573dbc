local View = require "UIHint/UIHintView"

local Behaviour = {}

local panel, target, time, seconds = nil, nil, 0, 0

-- The light lies around the button, the words beside it, towards the middle of the screen.
local function Place()
  local size, mark, words = target.Rect.Size, View.Group_Mark.self, View.Group_Words.self
  mark:SetPosition(target.Position)
  mark:SetWidthHeight(size.x, size.y)
  words:SetPosition(target.Position)
  local x = words:GetAnchoredPositionX()
  words:SetAnchoredPositionX(x + (x > 0 and -1 or 1) * (size.x / 2 + 300))
end

function Behaviour.deserialize(text)
  local hint = Json.decode(text)
  panel, target, time = hint.panel, Manager("GuideManager"):GetPanelUI(hint.panel, hint.node), 0
  seconds = hint.seconds
  View.Group_Words.Txt_Words:SetText(hint.text)
  Place()
end

function Behaviour.update()
  time = time + 1 / 60
  local current = Panels():GetCurrentPanelURL()
  if time > seconds or current ~= panel and current ~= "UI/Guidance/Hint" then return View.self:CloseUI() end
  View.Group_Mark.Img_Frame:SetAlpha(0.65 + 0.35 * math.sin(time * 5))
end

function Behaviour.disenable() Guides.HintGone() end

return { Behaviour, nil, {} }
