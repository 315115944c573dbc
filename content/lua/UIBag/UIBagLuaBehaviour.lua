local View = require "UIBag/UIBagView"

local Behaviour, Functions = {}, {}

local tabs = { All = { "ItemFactory", "SourceMaterialFactory", "EquipmentFactory" }, Things = { "ItemFactory" }, Materials = { "SourceMaterialFactory" }, Gear = { "EquipmentFactory" } }
local colours = { White = "#b9c3e2", Blue = "#3f8ddd", Purple = "#8d5ed0", Golden = "#f7b436", Orange = "#f2932a" }

local tab, chosen = "All", nil
local items = {}

-- What was new when the bag was opened, by id. To have opened it is enough; the marks stay until a press or the next time.
local fresh = {}

local function Describe(view, item)
  view.Img_Icon:SetSprite(ThingIcon(item))
  view.Txt_Name:SetText(item.name)
  view.Txt_Kind:SetText(Text("Bag/" .. item.quality))
  view.Txt_Words:SetText(ThingWords(item))
end

local function ShowDetail()
  local detail = View.Group_Window.Group_Detail
  Describe(detail, chosen)
  detail.Btn_Use.self:SetActive(IsUsable(chosen))
  detail.Group_Own.Txt_Own:SetText(table.concat({ Text("Bag/Own", Digits(PlayerData.Num(chosen.id))), Crew.WornBy(chosen.id) }, " · "))
end

-- Shows the items of the tab. Where one is named that the player still has, it stays chosen, and the list in its place.
local function Fill(last)
  items = {}
  for _, factory in ipairs(tabs[tab]) do
    for _, item in ipairs(Records(factory)) do
      if PlayerData.Num(item.id) > 0 then
        items[#items + 1] = item
        fresh[item.id] = fresh[item.id] or PlayerData.IsNew(item.id)
        PlayerData.See(item.id)
      end
    end
  end
  ShowTabs(View.Group_Window.Group_Tabs, tab)
  chosen = items[1]
  for _, item in ipairs(items) do
    if item == last then chosen = item end
  end
  local grid = View.Group_Window.ScrollGrid_Items.grid.self
  grid:SetDataCount(#items)
  grid:RefreshAllElement()
  if chosen ~= last then grid:MoveToTop() end
  View.Group_Window.Group_Detail.self:SetActive(chosen ~= nil)
  View.Group_Window.Group_Nothing.self:SetActive(chosen == nil)
  View.Group_Window.Group_Luggage.self:SetActive(#items < 10)
  if chosen then ShowDetail() end
end

function Behaviour.deserialize()
  View.Group_Large.self:SetActive(false)
  -- The lamp may have led here for something new of any kind.
  tab, fresh = "All", {}
  Fill()
end

-- An item shows large while it is held.
function Behaviour.update()
  if not CS.Engine.Input.ButtonHeld(0) then View.Group_Large.self:SetActive(false) end
end

function Functions.Bag_Group_Window_ScrollGrid_Items_Item_Btn_Look_LongPress(_, index)
  Describe(View.Group_Large, items[tonumber(index)])
  View.Group_Large.self:SetActive(true)
end

function Functions.Bag_Group_Window_ScrollGrid_Items_SetGrid(cell, index)
  local item = items[index]
  cell.Img_Icon:SetSprite(ThingIcon(item))
  cell.Img_Quality:SetColor(colours[item.quality])
  cell.Txt_Num:SetText(PlayerData.Num(item.id) > 1 and Digits(PlayerData.Num(item.id)) or "")
  cell.Img_Chosen:SetActive(item == chosen)
  cell.Img_New:SetActive(fresh[item.id])
  cell.Btn_Look:SetClickParam(tostring(index))
  NameOnTip(cell.Btn_Look, item.name)
end

function Functions.Bag_Group_Window_ScrollGrid_Items_Item_Btn_Look_Click(_, index)
  chosen = items[tonumber(index)]
  fresh[chosen.id] = false
  View.Group_Window.ScrollGrid_Items.grid.self:RefreshAllElement()
  ShowDetail()
end

function Functions.Bag_Group_Window_Group_Detail_Btn_Use_Click()
  PlaySound("reward")
  for id, num in pairs(UseThing(chosen)) do CommonTips.Got(id, num) end
  Fill(chosen)
end

for name in pairs(tabs) do
  Functions["Bag_Group_Window_Group_Tabs_Btn_" .. name .. "_Click"] = function()
    tab = name
    Fill()
  end
end

-- The log opens above the bag, and closes with it.
function Functions.Bag_Group_Window_Btn_Log_Click()
  View.self:RegChildPanel("UI/Log/Log")
  Panels():Open("UI/Log/Log")
end

function Functions.Bag_Group_Window_Btn_Close_Click() View.self:CloseUI() end

return { Behaviour, nil, Functions }
