local View = require "UICrewMember/UICrewMemberView"
local Growth = require "UICrewMember/Growth"
local Gear = require "UICrewMember/Gear"

local Behaviour, Functions = {}, {}

local id, person
local tab = "Cards"
local greetings, greeting = { "wave", "talk", "victory" }, 0

-- Updates the page after a member has learnt something or changed gear
local function Refresh()
  local page, strength = View.Group_Page, Crew.Strength(id)
  View.Group_Header.Txt_Line:SetText(Text("Crew/Level", Crew.Role(id).lv))
  page.Group_Health.Txt_Num:SetText(Digits(strength.health))
  page.Group_Attack.Txt_Num:SetText(Digits(strength.attack))
  page.Group_Defence.Txt_Num:SetText(Digits(strength.defence))
  if tab == "Growth" then Crew.SeeStep(id) end
  page.Group_Tabs.Btn_Growth.Group_New.self:SetActive(Crew.HasNewStep(id))
  if tab == "Cards" then ShowCells(page.StaticGrid_Cards.self, #person.allSkillList) end
  if tab == "Growth" then Growth.Show(id) end
  if tab == "Gear" then Gear.Show(id) end
end

local function Turn(name)
  tab = name
  local page = View.Group_Page
  ShowTabs(page.Group_Tabs, tab)
  page.StaticGrid_Cards.self:SetActive(tab == "Cards")
  page.Group_Growth.self:SetActive(tab == "Growth")
  page.Group_Gear.self:SetActive(tab == "Gear")
  Refresh()
end

-- The member's passive skill that has a description is the first one in the list.
local function ShowHabit()
  local view, words, habit = View.Group_Page.Group_Habit, SkillWords(person.noUpgradeSkillList[1].skillId, id)
  view.Img_Pin:SetSprite(habit.iconPath)
  view.Txt_Name:SetText(habit.name)
  view.Txt_Words:SetText(words)
end

function Behaviour.serialize() return id .. tab end

-- Receives the member's id, and perhaps the first page: "10000001Growth"
function Behaviour.deserialize(text)
  local number, first = text:match "^(%d+)(%a*)$"
  -- The developers' editor passes more than the id.
  id = tonumber(number) or Json.decode(text).currentRoleId
  person = GetCA(id)
  Manager("SoundManager"):SetIndoors(true)
  PlayerData.See(id)
  local page = View.Group_Page
  Squads.ShowLand(View.Group_Room.Group_Land, Journey.Land())
  Wardrobe.Show(View.Skel_Figure, GetCA(person.viewId).skelUrl, "stand")
  View.Group_Header.Txt_Title:SetText(Text("Crew/Title"))
  page.Txt_Name:SetText(person.name)
  page.Txt_Role:SetText(person.spName)
  page.Txt_About:SetText(person.specialGiftDes)
  page.StaticGrid_Stars.self:SetDataCount(person.qualityInt + 1)
  ShowHabit()
  Turn(first ~= "" and first or "Cards")
end

function Behaviour.ondestroy() Manager("SoundManager"):SetIndoors(false) end

-- How many copies of a card are in the deck. Cards that come with other skills exist once.
local function Times(skillId)
  for _, row in ipairs(person.skillList) do
    if row.skillId == skillId then return row.num end
  end
  return 1
end

function Functions.CrewMember_Group_Page_StaticGrid_Cards_SetGrid(cell, index)
  local skillId = person.allSkillList[index].skillId
  local words, skill = SkillWords(skillId, id)
  -- The third skill is the leader's card.
  local leads = skillId == person.skillList[3].skillId
  cell.Group_Card.self:SetActive(not leads)
  cell.Group_Leader.self:SetActive(leads)
  if leads then ShowLeaderCard(cell.Group_Leader, person, skill, words) else ShowCard(cell.Group_Card, skill, words) end
  cell.Txt_Below:SetText(leads and skill.leaderCardConditionDesc or Text("Crew/Times", Times(skillId)))
end

for _, name in ipairs { "Cards", "Growth", "Gear" } do
  Functions["CrewMember_Group_Page_Group_Tabs_Btn_" .. name .. "_Click"] = function() Turn(name) end
end

local function Cheer(action)
  View.Skel_Figure:SetAction(action, false, true)
  View.Skel_Figure:SetAction("stand", true, false)
end

AddFunctions(Functions, Growth.Functions(Refresh, Cheer))
AddFunctions(Functions, Gear.Functions(Refresh))

-- Members answer a tap, each time with another line.
function Functions.CrewMember_Btn_Figure_Click()
  greeting = greeting % #greetings + 1
  Cheer(greetings[greeting])
end

function Functions.CrewMember_Group_Header_Btn_Back_Click() Panels():GoBack() end

return { Behaviour, nil, Functions }
