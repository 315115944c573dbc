local View = require "UILog/UILogView"
local Forms = require "UILog/Forms"
local Signature = require "UILog/Signature"

local Behaviour, Functions = {}, {}

local width = 1484

-- The pages of the leaves; the first leaf is for the signature.
local pages

-- The open leaf, counted from 1, its form, and whether it has stopped moving
local open, form, rests = 1, nil, false

-- The leaf that the book is turning to after a click
local heading

-- How far a leaf has turned, from 0 to 1, and its direction: 1 is forwards; nil while it lies still
local turned, direction

-- The form on each leaf and the table of its widgets
local shown = {}

-- Where the book lies in upright windows, with each page in sight
local pageMiddles = { 420, -460 }

-- The page that is seen in an upright window, 1 or 2, and whether the window is one
local side, isUpright = 1, false

local function Leaves() return View.Group_Book.Page_Leaves.grid.self end

local function Leave()
  if form and rests and form.leave then form.leave(shown[open].view, pages[open]) end
  rests = false
end

-- Shows the buttons to the next pages, and moves the book until the page is visible
local function Lean(seconds)
  local book, corners = View.Group_Book, not isUpright
  book.Btn_Back.self:SetActive(corners and open > 1)
  book.Btn_Next.self:SetActive(corners and open < #pages)
  View.Btn_Before:SetActive(isUpright and (open > 1 or side > 1))
  View.Btn_After:SetActive(isUpright and (open < #pages or side < 2))
  local x = isUpright and pageMiddles[side] or Signature.middle
  if seconds > 0 then return CS.TweenTools.DOLocalMove(book.self.Owner, x, 0, 0, seconds) end
  book.self.Owner.LocalPosition = CS.Engine.Vector3(x, 0, 0)
end

local function SeeWindow()
  isUpright = CS.Engine.Screen.IsUpright
  -- Dragging would turn the leaf before both pages were seen.
  Leaves().ScrollRect.Horizontal = not isUpright
  Lean(0)
end

local function TurnTo(leaf)
  Leave()
  open, form = leaf, shown[leaf] and shown[leaf].form
  Lean(0.25)
  for name, kind in pairs(Log.kinds) do View.Group_Book.Group_Tabs["Btn_" .. name].Img_Chosen:SetActive(pages[open].mod == kind) end
end

local function FirstLeaf(kind)
  for leaf, page in ipairs(pages) do
    if page.mod == kind then return leaf end
  end
end

-- Opens where it was closed, or at the pages of a tab
function Behaviour.deserialize(tab)
  pages = Records("LogFactory")
  table.insert(pages, 1, {})
  if Log.kinds[tab] then open, side = FirstLeaf(Log.kinds[tab]), 1 end
  View.Group_Cover.self:SetActive(true)
  View.Group_Book.self:SetActive(false)
end

function Functions.Log_Group_Cover_Btn_Open_Click()
  PlaySound("page_turn")
  View.Group_Cover.self:SetActive(false)
  View.Group_Book.self:SetActive(true)
  View.Group_Book.self:SetLocalScale(0.94, 0.94, 1)
  View.Group_Book.self:SetLocalScale(1, 1, 1, 0.22)
  local leaves = Leaves()
  leaves:SetDataCount(#pages)
  leaves:RefreshAllElement()
  leaves:LocatElementImmediate(open - 1)
  heading = nil
  SeeWindow()
  TurnTo(open)
end

function Functions.Log_Group_Book_Page_Leaves_SetPage(cell, leaf)
  local place, page = cell.Group_Leaf.Prefab_Form, pages[leaf]
  local kind = Forms.Of(page)
  place.self:SetData("UI/Log/" .. kind.template)
  shown[leaf] = { form = kind, view = place.Group_CommonTable }
  kind.show(place.Group_CommonTable, page, leaf)
  if leaf == open then form = kind end
end

-- A leaf goes over within a third of a second, and its edge uncovers the new pages.
local function TurnPaper()
  if not turned then return end
  turned = turned + 1 / 20
  local old, edge = View.Group_Book.Img_Old, math.cos(math.pi * turned) * 800
  old.self:SetActive(turned < 1)
  old.self:SetFilledImgAmount(0.5 + edge / 1720)
  old.Img_Edge:SetPos(edge * direction, 1)
  if turned >= 1 then turned = nil end
end

local function Turn(leaf)
  if leaf == open then return end
  PlaySound("page_turn")
  -- The next leaf follows while the last one still turns, so that the pages are seen also by leafing quickly.
  turned, direction = turned and 0.5 or 0, leaf > open and 1 or -1
  View.Group_Book.Img_Old.self.Img.FillFrom = CS.Engine.ImageSide[direction > 0 and "Left" or "Right"]
  TurnTo(leaf)
end

function Behaviour.update()
  if not View.Group_Book.self.Owner.Active then return end
  if isUpright ~= CS.Engine.Screen.IsUpright then SeeWindow() end
  TurnPaper()
  local leaves = Leaves()
  local place = 1 - leaves.RectTransform.AnchoredPosition.x / width
  if leaves.ScrollRect.IsHeld then heading = nil end
  -- While the player drags, the nearest leaf counts as open.
  if not heading then Turn(math.max(1, math.min(#pages, math.floor(place + 0.5)))) end
  if not rests and math.abs(place - open) < 0.001 then
    rests, heading = true, nil
    if form.rest then form.rest(shown[open].view, pages[open]) end
  end
  if rests and form.update then form.update(shown[open].view, pages[open]) end
end

function Behaviour.ondestroy() Leave() end

-- What runs on the open leaf must end before its widgets are reused.
local function GoTo(leaf)
  -- The pager takes only one request in a step, and after a slow frame several presses come at once.
  if Leaves().ThisFrameFlag.LocateElement then return end
  heading = leaf
  Turn(leaf)
  Leaves():LocatElement(leaf - 1)
end

function Functions.Log_Btn_After_Click()
  side = 3 - side
  if side == 2 then return Lean(0.25) end
  GoTo(open + 1)
end

function Functions.Log_Btn_Before_Click()
  side = 3 - side
  if side == 1 then return Lean(0.25) end
  GoTo(open - 1)
end

function Functions.Log_Group_Book_Btn_Next_Click() GoTo(math.min(#pages, open + 1)) end
function Functions.Log_Group_Book_Btn_Back_Click() GoTo(math.max(1, open - 1)) end

for name, kind in pairs(Log.kinds) do
  Functions["Log_Group_Book_Group_Tabs_Btn_" .. name .. "_Click"] = function()
    side = 1
    GoTo(FirstLeaf(kind))
  end
end

-- The buttons of the forms; only those of the open leaf can be clicked.
for number = 1, 2 do
  Functions["Group_Leaf_Prefab_Btn00" .. number .. "_Click"] = function()
    if rests and form.click then form.click(shown[open].view, pages[open], number) end
  end
end

function Functions.Log_Btn_Close_Click() View.self:CloseUI() end

return { Behaviour, nil, Functions }
