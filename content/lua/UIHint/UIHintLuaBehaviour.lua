local View = require "UIHint/UIHintView"

local Behaviour = {}

local Vector2 = CS.Engine.Vector2

-- The panel's path, the button that the hint points at, whether it has been visible, and how long the hint has been shown and may be
local panel, target, wasThere, time, seconds = nil, nil, false, 0, 0

local isShown, isUnderstood

-- The height of the area at the bottom of the screen where buttons are side by side
local foot = 240

-- The greatest width of the words' box, and its margins beside them
local widest, margins = 560, 84

-- The light lies around the button, the words beside it, towards the middle of the screen. At the foot they lie above it, and also near
-- the middle, where they would hide its neighbours or a face.
-- A screen may be larger than the hint in tall windows.
local function Place()
  local screen, mark, words = View.self.Owner, View.Group_Mark.self, View.Group_Words.self
  local size = target.Rect.Size * (target.LossyScale.x / screen.LossyScale.x)
  mark:SetPosition(target.Position)
  mark:SetWidthHeight(size.x, size.y)
  words:SetPosition(target.Position)
  local x, y, arrow = words:GetAnchoredPositionX(), words:GetAnchoredPositionY(), View.Group_Words.Img_Arrow
  local half = words.Owner.Rect.Size.x / 2
  if y < foot - screen.Rect.Size.y / 2 or math.abs(x) < widest / 2 then
    local room = screen.Rect.Size.x / 2 - half - 40
    local middle = math.max(-room, math.min(room, x))
    words:SetAnchoredPosition(Vector2(middle, y + size.y / 2 + 116))
    arrow:SetAnchoredPosition(Vector2(x - middle, -74))
    arrow:SetRotate(-90)
    return
  end
  local side = x > 0 and 1 or -1
  words:SetAnchoredPositionX(x - side * (size.x / 2 + half + 20))
  arrow:SetAnchoredPosition(Vector2(side * half, 0))
  arrow:SetRotate(side > 0 and 0 or 180)
end

-- The box is only as wide as its words: in 4:3 windows, it would hide a face.
local function Write(text)
  local box, height = View.Group_Words.self, View.Group_Words.self.Owner.Rect.Size.y
  box:SetWidthHeight(widest, height)
  View.Group_Words.Txt_Words:SetText(text)
  box:SetWidthHeight(math.min(widest, View.Group_Words.Txt_Words.Txt.PreferredSize.x + margins), height)
end

-- Receives the id of the lesson's step
function Behaviour.deserialize(text)
  local hint = GetCA(tonumber(text), "GuideOrderFactory")
  panel, target, wasThere, time = hint.panel, Manager("GuideManager"):GetPanelUI(hint.panel, hint.node), false, 0
  seconds, isShown, isUnderstood = hint.seconds, false, false
  Write(hint.text)
  -- The hint stays when its panel returns from below another one.
  if target then
    Panels():GetPanel(panel):RegChildPanel(View.self.url)
  elseif Panels():IsPanelOpened(panel) then
    CS.Engine.Log.Warning("'" .. panel .. "' has no '" .. hint.node .. "' for the hint '" .. hint.idCN .. "'.")
  end
end

-- The second press of a double click, or one more after a story's last line, comes before the hint was read.
local function IsPressed(thing)
  local input, pointer = CS.Engine.Input, CS.Engine.PointerEvents.Pointer
  if not input.ButtonPressed(0) or pointer.IsSecondPress or pointer.IsMeantForAnother then return false end
  local point = View.self.Owner:Get(CS.Engine.Canvas):ToLocal(thing.Rect, input.Pointer)
  return point and thing.Rect.Local:Contains(point)
end

-- Whether another panel lies over the button, such as the settings
local function IsCovered()
  local top = CS.Engine.PointerEvents.AtMiddleOf(target)
  return top and not top:IsUnder(Panels():GetPanel(panel).Owner)
end

-- A grey button isn't pointed at: the hint waits until it can be pressed.
local function IsUsable()
  local control = target:Get(CS.Engine.Control)
  return not control or control.CanBeUsed
end

-- The hint lies right above its panel.
local function Follow()
  local order = Panels():GetPanel(panel).CurrOrder + 1
  if View.self.CurrOrder ~= order then View.self:SetCanvasOrder(order) end
end

function Behaviour.update()
  -- Pressing the button ends the hint, and so does pressing the words, which may cover something.
  isUnderstood = isUnderstood or isShown and (IsPressed(target) or IsPressed(View.Group_Words.self.Owner))
  local isThere, isOpen, isAsked = target ~= nil and target.Active, Panels():IsPanelOpened(panel), Panels():IsTipOpened("UI/Common/Prompt")
  isShown = isThere and isOpen and not isAsked and not isUnderstood and IsUsable() and not IsCovered()
  View.Group_Mark.self:SetActive(isShown)
  View.Group_Words.self:SetActive(isShown)
  -- A prompt would close together with the hint.
  if isAsked then return end
  -- The button may have been replaced after a press, or may not exist yet. The whole panel may have closed before the hint appeared.
  local isGone = not target or wasThere and not isThere
  wasThere = isThere
  if isUnderstood or isGone or not isOpen or time > seconds then return View.self:CloseUI() end
  if not isShown then return end
  time = time + 1 / 60
  Follow()
  Place()
  View.Group_Mark.Img_Frame:SetAlpha(0.65 + 0.35 * math.sin(time * 5))
end

-- A hint that shows while the game closes comes again.
function Behaviour.disenable()
  if not CS.Engine.GameLoop.IsQuitting then Guides.HintGone(isUnderstood or time > seconds) end
end

-- A change of scene doesn't call disenable.
function Behaviour.ondestroy()
  if CS.CBus.Instance.IsDestroying then Behaviour.disenable() end
end

return { Behaviour, nil, {} }
