local View = require "UIBattle_tutorial/UIBattle_tutorialView"

local Behaviour, Functions = {}, {}

local pictures, page

-- The texts are called like the pictures.
local function Show(index)
  page = index
  local paper, picture = View.Group_Paper, pictures[index].path
  paper.Img_Picture:SetSprite(picture)
  paper.Group_Title.Txt_Title:SetText(Text(picture .. "/title"))
  paper.Txt_Words:SetText(Text(picture))
  paper.Txt_Page:SetText(#pictures > 1 and page .. " / " .. #pictures or "")
  paper.Btn_Back.self:SetActive(page > 1)
  paper.Btn_Next.self:SetAnchoredPositionX(page > 1 and 170 or 0)
  paper.Btn_Next.Txt_Label:SetText(Text(page < #pictures and "Lesson/Next" or "Lesson/Done"))
end

-- The lesson's step is known by its number.
function Behaviour.deserialize(id)
  pictures = GetCA(math.floor(tonumber(id)), "GuildanceOrderFactory").list
  Show(1)
end

function Functions.Battle_tutorial_Group_Paper_Btn_Back_Click() Show(page - 1) end

function Functions.Battle_tutorial_Group_Paper_Btn_Next_Click()
  if page < #pictures then return Show(page + 1) end
  View.self:CloseUI()
  View.self:Confirm()
end

return { Behaviour, nil, Functions }
