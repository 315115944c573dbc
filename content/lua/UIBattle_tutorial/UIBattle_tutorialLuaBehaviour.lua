local View = require "UIBattle_tutorial/UIBattle_tutorialView"

local Behaviour, Functions = {}, {}

local pictures, page

-- The size of foes compared with those in the log, and where they stand
local size, ground = 0.6, -408

-- Shows a foe from its page of the log, with its moves.
local function ShowFoe(foe)
  local paper = View.Group_Paper
  local figure = paper.SkelAnimation_Figure
  figure.Owner.LocalScale = CS.Engine.Vector3(foe.scale, foe.scale, 1) * size
  figure:SetAnchoredPositionY(ground + foe.rise * size)
  figure:SetData(foe.figure, "skill_1", true)
  paper.Img_Picture:SetSprite("lessons/fog")
  paper.Group_Title.Txt_Title:SetText(GetCA(foe.subjectId).name)
  paper.Txt_Words:SetText(foe.trick)
end

-- Other texts have the names of their pictures.
local function ShowPicture(picture)
  local paper = View.Group_Paper
  paper.Img_Picture:SetSprite(picture)
  paper.Group_Title.Txt_Title:SetText(Text(picture .. "/title"))
  paper.Txt_Words:SetText(Text(picture))
end

local function Show(index)
  page = index
  local paper, picture = View.Group_Paper, pictures[index].path
  local foe = Log.Pictured(picture)
  paper.SkelAnimation_Figure:SetActive(foe ~= nil)
  if foe then ShowFoe(foe) else ShowPicture(picture) end
  paper.Txt_Page:SetText(#pictures > 1 and page .. " / " .. #pictures or "")
  paper.Btn_Back.self:SetActive(page > 1)
  paper.Btn_Next.self:SetAnchoredPositionX(page > 1 and 170 or 0)
  paper.Btn_Next.Txt_Label:SetText(Text(page < #pictures and "Lesson/Next" or "Lesson/Done"))
end

-- Receives the number of the lesson's step.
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
