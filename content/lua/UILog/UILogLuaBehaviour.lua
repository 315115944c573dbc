local View = require "UILog/UILogView"
local Forms = require "UILog/Forms"

local Behaviour, Functions = {}, {}

local width = 1484

-- What the leaves are about; the first one is for the signature.
local pages

-- The leaf that lies open, counted from 1, the form on it, and whether it has come to rest
local open, form, rests = 1, nil, false

-- The form on each leaf and the table of its widgets
local shown = {}

local function Leaves() return View.Group_Book.Page_Leaves.grid.self end

local function Leave()
  if form and rests and form.leave then form.leave(shown[open].view, pages[open]) end
  rests = false
end

local function TurnTo(leaf)
  Leave()
  open, form = leaf, shown[leaf] and shown[leaf].form
  View.Group_Book.Btn_Back.self:SetActive(open > 1)
  View.Group_Book.Btn_Next.self:SetActive(open < #pages)
  for name, kind in pairs(Log.kinds) do View.Group_Book.Group_Tabs["Btn_" .. name].Img_Chosen:SetActive(pages[open].mod == kind) end
end

function Behaviour.deserialize()
  pages = Records("LogFactory")
  table.insert(pages, 1, {})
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

-- However a leaf was turned, by hand, by its corner or by a tab: the nearest one counts.
function Behaviour.update()
  if not View.Group_Book.self.Owner.Active then return end
  local way = 1 - Leaves().RectTransform.AnchoredPosition.x / width
  local nearest = math.max(1, math.min(#pages, math.floor(way + 0.5)))
  if nearest ~= open then
    PlaySound("page_turn")
    TurnTo(nearest)
  end
  if not rests and math.abs(way - nearest) < 0.001 then
    rests = true
    if form.rest then form.rest(shown[open].view, pages[open]) end
  end
  if rests and form.update then form.update(shown[open].view, pages[open]) end
end

function Behaviour.ondestroy() Leave() end

local function GoTo(leaf) Leaves():LocatElement(leaf - 1) end

function Functions.Log_Group_Book_Btn_Next_Click() GoTo(math.min(#pages, open + 1)) end
function Functions.Log_Group_Book_Btn_Back_Click() GoTo(math.max(1, open - 1)) end

for name, kind in pairs(Log.kinds) do
  Functions["Log_Group_Book_Group_Tabs_Btn_" .. name .. "_Click"] = function()
    for leaf, page in ipairs(pages) do
      if page.mod == kind then return GoTo(leaf) end
    end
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
