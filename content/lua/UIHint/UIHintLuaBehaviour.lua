local View = require "UIHint/UIHintView"

local Behaviour = {}

local Vector2 = CS.Engine.Vector2

-- The panel that the hint belongs to, and its button
local panel, target, time, seconds = nil, nil, 0, 0

-- How far from the middle the buttons at the foot of the screen begin
local foot = -300

-- The light lies around the button, the words beside it, towards the middle of the screen. At the foot, where buttons stand
-- side by side, they lie above it.
local function Place()
  local size, mark, words = target.Rect.Size, View.Group_Mark.self, View.Group_Words.self
  mark:SetPosition(target.Position)
  mark:SetWidthHeight(size.x, size.y)
  words:SetPosition(target.Position)
  local x, y, arrow = words:GetAnchoredPositionX(), words:GetAnchoredPositionY(), View.Group_Words.Img_Arrow
  if y < foot then
    local room = View.self.Owner.Rect.Size.x / 2 - 320
    local middle = math.max(-room, math.min(room, x))
    words:SetAnchoredPosition(Vector2(middle, y + size.y / 2 + 104))
    arrow:SetAnchoredPosition(Vector2(x - middle, -62))
    arrow:SetRotate(-90)
    return
  end
  local side = x > 0 and 1 or -1
  words:SetAnchoredPositionX(x - side * (size.x / 2 + 300))
  arrow:SetAnchoredPosition(Vector2(side * 282, 0))
  arrow:SetRotate(side > 0 and 0 or 180)
end

function Behaviour.deserialize(text)
  local hint = Json.decode(text)
  panel, target, time = Panels():GetCurrentPanelURL(), Manager("GuideManager"):GetPanelUI(hint.panel, hint.node), 0
  seconds = hint.seconds
  View.Group_Words.Txt_Words:SetText(hint.text)
  Place()
end

local function IsPressed(thing)
  local input = CS.Engine.Input
  local point = input.ButtonPressed(0) and View.self.Owner:Get(CS.Engine.Canvas):ToLocal(thing.Rect, input.Pointer)
  return point and thing.Rect.Local:Contains(point)
end

-- Whoever presses the button has understood, and whoever presses the words wants to see what they cover.
-- The hint waits below a question, which would close with it.
function Behaviour.update()
  if Panels():IsTipOpened("UI/Common/Prompt") then return end
  time = time + 1 / 60
  if time > seconds or Panels():GetCurrentPanelURL() ~= panel or IsPressed(target) or IsPressed(View.Group_Words.self.Owner) then
    return View.self:CloseUI()
  end
  View.Group_Mark.Img_Frame:SetAlpha(0.65 + 0.35 * math.sin(time * 5))
end

function Behaviour.disenable() Guides.HintGone() end

return { Behaviour, nil, {} }
