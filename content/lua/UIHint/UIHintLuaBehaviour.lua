local View = require "UIHint/UIHintView"

local Behaviour = {}

local Vector2 = CS.Engine.Vector2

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
    words:SetAnchoredPosition(Vector2(middle, y + size.y / 2 + 116))
    arrow:SetAnchoredPosition(Vector2(x - middle, -74))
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
  panel, target, time = hint.panel, Manager("GuideManager"):GetPanelUI(hint.panel, hint.node), 0
  seconds = hint.seconds
  View.Group_Words.Txt_Words:SetText(hint.text)
  Place()
end

-- The button that is meant has been pressed, or isn't there any more.
local function IsFollowed()
  if not target.Active then return true end
  if not CS.Engine.Input.ButtonReleased(0) then return false end
  local hit = CS.Engine.PointerEvents.At(CS.Engine.Input.Pointer)
  return hit ~= nil and (hit == target or hit:IsUnder(target))
end

-- Something else is to be read or answered first.
local function IsCovered()
  local current = Panels():GetCurrentPanelURL()
  return current ~= panel and current ~= "UI/Guidance/Hint" or Panels():IsTipOpened("UI/Common/Prompt")
end

function Behaviour.update()
  time = time + 1 / 60
  if time > seconds or IsFollowed() or IsCovered() then return View.self:CloseUI() end
  View.Group_Mark.Img_Frame:SetAlpha(0.65 + 0.35 * math.sin(time * 5))
end

function Behaviour.disenable() Guides.HintGone() end

return { Behaviour, nil, {} }
