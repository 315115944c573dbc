local View = require "UINotices/UINoticesView"

local Behaviour, Functions = {}, {}

-- The newest first
local notices, chosen = {}, 1

local function Show(index)
  chosen = index
  local notice, sheet = notices[index], View.Group_Window.Group_Sheet
  sheet.Img_Icon:SetSprite(notice.resStr)
  sheet.Txt_Title:SetText(notice.mainTitle)
  sheet.Txt_Line:SetText(notice.subhead)
  sheet.Txt_Words:SetText(notice.text)
  PlayerData.See(notice.id)
  View.Group_Window.ScrollGrid_List.grid.self:RefreshAllElement()
end

function Behaviour.deserialize()
  notices = {}
  for _, notice in ipairs(Records("NoticeFactory")) do table.insert(notices, 1, notice) end
  View.Group_Window.ScrollGrid_List.grid.self:SetDataCount(#notices)
  Show(1)
end

function Functions.Notices_Group_Window_ScrollGrid_List_SetGrid(cell, index)
  local notice = notices[index]
  cell.Img_Icon:SetSprite(notice.resStr)
  cell.Txt_Title:SetText(notice.mainTitle)
  cell.Txt_Line:SetText(notice.subhead)
  cell.Img_Chosen:SetActive(index == chosen)
  cell.Img_New:SetActive(PlayerData.IsNew(notice.id))
  cell.Btn_Read:SetClickParam(tostring(index))
end

function Functions.Notices_Group_Window_ScrollGrid_List_Item_Btn_Read_Click(_, index) Show(tonumber(index)) end
function Functions.Notices_Group_Window_Btn_Close_Click() View.self:CloseUI() end

return { Behaviour, nil, Functions }
