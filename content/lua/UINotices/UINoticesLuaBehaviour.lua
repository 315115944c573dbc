local View = require "UINotices/UINoticesView"

local Behaviour, Functions = {}, {}

local chosen, shown = 1, nil

local function Leave() View.self:CloseUI() end

local function Show()
  local notice, sheet = Notices.list[chosen], View.Group_Window.Group_Sheet
  if notice then Notices.See(notice) end
  sheet.Img_Icon:SetSprite(notice and notice.img or "")
  sheet.Img_Icon:SetActive(notice ~= nil)
  sheet.Txt_Title:SetText(notice and notice.title or Text("Notices/Empty"))
  sheet.Txt_Line:SetText(notice and notice.left_titile)
  sheet.Txt_Words:SetTextCallback(Notices.WithLinks(notice and notice.content or "", Leave))
  if notice and notice.size_des > 0 then
    sheet.Txt_Words:SetColor("#" .. notice.color_des)
    sheet.Txt_Words:SetTxtFontSize(notice.size_des)
  end
  local list = View.Group_Window.ScrollGrid_List.grid.self
  list:SetDataCount(#Notices.list)
  list:RefreshAllElement()
  shown = PlayerData.changes
end

function Behaviour.deserialize()
  chosen = 1
  Notices.Read()
  Show()
  View.Group_Window.ScrollGrid_List.grid.self:MoveToTop()
end

function Behaviour.update()
  if shown ~= PlayerData.changes then Show() end
end

function Functions.Notices_Group_Window_ScrollGrid_List_SetGrid(cell, index)
  local notice = Notices.list[index]
  cell.Img_Icon:SetSprite(notice.img)
  cell.Txt_Title:SetText(notice.title)
  cell.Txt_Title:SetColor(notice.color)
  cell.Txt_Line:SetText(notice.left_titile)
  cell.Img_Chosen:SetActive(index == chosen)
  cell.Img_New:SetActive(Notices.IsNew(notice))
  cell.Btn_Read:SetClickParam(tostring(index))
end

function Functions.Notices_Group_Window_ScrollGrid_List_Item_Btn_Read_Click(_, index)
  chosen = tonumber(index)
  Show()
end

Functions.Notices_Group_Window_Btn_Close_Click = Leave

return { Behaviour, nil, Functions }
