local View = require "UICrewMember/UICrewMemberView"

local Behaviour, Functions = {}, {}

local id, person
local greetings, greeting = { "wave", "talk", "victory" }, 0

function Behaviour.serialize() return tostring(id) end

function Behaviour.deserialize(text)
  id = tonumber(text)
  person = GetCA(id)
  PlayerData.See(id)
  local page = View.Group_Page
  View.Skel_Figure:SetData(GetCA(person.viewId).skelUrl, "stand")
  View.Group_Header.Txt_Title:SetText(Text("Crew/Title"))
  View.Group_Header.Txt_Line:SetText(Text("Crew/Level", PlayerData.ServerData.roles[tostring(id)].lv))
  page.Txt_Name:SetText(person.name)
  page.Txt_Role:SetText(person.spName)
  page.Txt_About:SetText(person.specialGiftDes)
  page.Group_Health.Txt_Num:SetText(Digits(person.hp_SN))
  page.Group_Attack.Txt_Num:SetText(Digits(person.atk_SN))
  page.Group_Defence.Txt_Num:SetText(Digits(person.def_SN))
  page.StaticGrid_Stars.self:SetDataCount(person.qualityInt + 1)
  page.StaticGrid_Cards.self:SetDataCount(#person.allSkillList)
  page.StaticGrid_Cards.self:RefreshAllElement()
end

-- How many of a card are in the deck. What their skills bring along comes once.
local function Times(skillId)
  for _, row in ipairs(person.skillList) do
    if row.skillId == skillId then return row.num end
  end
  return 1
end

function Functions.CrewMember_Group_Page_StaticGrid_Cards_SetGrid(cell, index)
  local skillId = person.allSkillList[index].skillId
  local skill = GetCA(skillId)
  -- With the third they lead.
  local leads = skillId == person.skillList[3].skillId
  cell.Group_Card.self:SetActive(not leads)
  cell.Group_Leader.self:SetActive(leads)
  if leads then ShowLeaderCard(cell.Group_Leader, person, skill) else ShowCard(cell.Group_Card, skill) end
  cell.Txt_Below:SetText(leads and skill.leaderCardConditionDesc or Text("Crew/Times", Times(skillId)))
end

-- Everybody answers in turn, each time with something else.
function Functions.CrewMember_Btn_Figure_Click()
  greeting = greeting % #greetings + 1
  View.Skel_Figure:SetAction(greetings[greeting], false, true)
  View.Skel_Figure:SetAction("stand", true, false)
end

function Functions.CrewMember_Group_Header_Btn_Back_Click() CS.CBus.Instance:GetManager("UIManager"):GoBack() end

return { Behaviour, nil, Functions }
