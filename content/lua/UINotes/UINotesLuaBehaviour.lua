local View = require "UINotes/UINotesView"

local Behaviour = {}

-- Durations in steps of a sixtieth of a second; two lines take longer to read.
local arrive, leave, shown, shownLong = 13, 9, 240, 420
local gap = 84

-- The width beside the text, and the maximum width. Longer notes get two lines, since they would cover the middle of the screen; each line
-- then has about half of the text.
local beside, widest, share = 120, 720, 0.57

local function IsLong(words) return beside + words > widest end

local function WidthFor(words)
  return math.min(widest, math.max(440, beside + (IsLong(words) and words * share or words)))
end

-- What shows now, the newest first
local lines = {}

-- These screens have their title, currencies and close button where notes would appear: how far notes keep from the right above them. The
-- Log lies above the bag.
local windows = {
  { "UI/Log/Log", 138 }, { "UI/Bag/Bag", 38 }, { "UI/Shop/Shop", 38 }, { "UI/Notices/Notices", 38 }, { "UI/Settings/Settings", 38 }, { "UI/Signin/Signin", 38 },
}

local function OpenWindow()
  for _, window in ipairs(windows) do
    if Panels():IsPanelOpened(window[1]) then return window end
  end
end

-- How far notes keep from the right and from the top. On the platform that corner belongs to the sign post; the other
-- screens of the station have nothing there.
local function Corner()
  local window = OpenWindow()
  if window then return window[2], 12 end
  -- In a tall window the title's name reaches as far as the notes.
  if Panels():IsPanelOpened("UI/Login/Login") and CS.Engine.Screen.Height > CS.Engine.Screen.Width * 0.6 then return 38, 330 end
  local platform = Panels():GetPanel("UI/MainUI/MainUI")
  if platform and platform.Owner.Active then return CS.Engine.Screen.IsUpright and 38 or 540, 126 end
  -- Beside what the map says about a fight, and beside the money in a store
  if Panels():IsPanelOpened("UI/InsZone/InsZone") and not CS.Engine.Screen.IsUpright then return 576, 40 end
  if Panels():IsPanelOpened("UI/Eatery/Eatery") then return 228, 40 end
  -- In the wood, beside the way out and above the buttons that some skills bring.
  if Panels():IsPanelOpened("UI/Adv/AdvMain") then return 138, 40 end
  -- On the way and in a fight, that corner has buttons.
  return 38, Manager("MainManager", true) and Journey.isArranged and not CS.CBus.Instance.IsInBattle and 40 or 146
end

local function Free()
  for index = 1, 3 do
    local group, isTaken = View["Group_Note" .. index], false
    for _, line in ipairs(lines) do isTaken = isTaken or line.group == group end
    if not isTaken then return group end
  end
  return table.remove(lines).group
end

-- A repeated note extends the time of the one that is still shown. Notes about gains are always shown separately.
local function IsStillThere(note)
  for _, line in ipairs(lines) do
    if line.text == note.text and line.age < line.shown and not note.isGain then
      line.age, line.isOver = math.min(line.age, arrive), note.isOver
      return true
    end
  end
  return false
end

local function Add(note)
  if not note.isGain and not note.isHeard then PlaySound(note.isBad and "error" or "notice") end
  if IsStillThere(note) then return end
  local group = Free()
  group.Txt_Words:SetText(note.text)
  local words = group.Txt_Words:GetWidth()
  group.self:SetWidth(WidthFor(words))
  group.Img_Mark:SetColor(note.isBad and "#f0563c" or "#ffcf73")
  local _, top = Corner()
  table.insert(lines, 1, { group = group, text = note.text, isOver = note.isOver, age = 0, shown = IsLong(words) and shownLong or shown, place = top, icon = note.icon or (note.isBad and "icons/close" or "icons/notices") })
end

-- Comes from a little below, moves down for newer ones, and fades.
local function Show(line, index)
  -- Above a window there is room for only one note.
  local mustGo = index > 1 and OpenWindow() or line.isOver and line.isOver()
  line.age = math.max(line.age + 1, mustGo and line.shown or 0)
  local come, go = math.min(1, line.age / arrive), math.max(0, (line.age - line.shown) / leave)
  local soft = 1 - (1 - come) ^ 3
  local right, top = Corner()
  local wanted = top + (index - 1) * gap
  line.place = line.place + (wanted - line.place) * 0.25
  line.group.self:SetAlpha(soft * (1 - go))
  line.group.self.Rect:PlaceFromUpperLeft(View.self.Owner.Rect.Width - right - line.group.self.Rect.Width, line.place + 12 * (1 - soft))
  return go < 1
end

-- A new panel starts without the notes of the last one.
function Behaviour.awake() lines = {} end

function Behaviour.deserialize()
  for _, note in ipairs(CommonTips.notes) do Add(note) end
  CommonTips.notes = {}
  for index, line in ipairs(lines) do
    -- Reopening the panel has released the pictures of the notes that are still shown.
    line.group.Img_Icon:SetSprite(line.icon)
    Show(line, index)
  end
end

function Behaviour.update()
  for index = #lines, 1, -1 do
    if not Show(lines[index], index) then table.remove(lines, index) end
  end
  if #lines == 0 then View.self:SetActive(false) end
end

return { Behaviour, nil, {} }
