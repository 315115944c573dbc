local View = require "UISquads/UISquadsView"

local Behaviour, Functions = {}, {}

-- The chosen level; the next fight, which may be one of a chain; and the crew members who can take part or are brought along
local level, fight, crew = nil, nil, {}

-- The player's own crew, if there is a place for them, then the people whom the level brings along. Things that it brings have no figure.
local function Gather()
  crew = {}
  if not Battles.IsLent(fight) then
    for index, id in ipairs(Squads.Everybody(fight)) do crew[index] = { id = id, lv = Crew.Role(id).lv } end
  end
  for _, role in ipairs(Squads.Guests(fight)) do
    if GetCA(GetCA(role.unitId).viewId).skelUrl ~= "" then
      local own = role.usePlayerRoleData and Crew.Role(role.unitId)
      crew[#crew + 1] = { id = role.unitId, lv = (own or role).lv, isBrought = true }
    end
  end
end

-- The lamps of a chain, and what has been read on the way
local function ShowChain(chain)
  local way, lines = Chains.Way(chain), {}
  ShowCells(View.Group_Page.Group_Chain.StaticGrid_Lamps.self, #chain.levelChainList)
  for index, id in ipairs(way.gifts) do
    local words, gift = SkillWords(id)
    lines[index] = gift.name .. "\n" .. words
  end
  View.Group_Page.Group_Chain.Txt_Title:SetActive(#lines > 0)
  View.Group_Page.Group_Chain.Txt_Gifts:SetText(#lines > 0 and table.concat(lines, "\n") or chain.description)
end

local function ShowPage()
  local record, page, chain = GetCA(fight), View.Group_Page, Chains.Of(fight)
  local isLent = Battles.IsLent(fight)
  page.Txt_Name:SetText(record.levelName)
  page.Txt_Words:SetText(isLent and record.crewWords or Battles.About(record))
  page.Group_Lesson.self:SetActive(isLent)
  page.Group_Lesson.Txt_Title:SetText(Text(Battles.IsRiddle(fight) and "Squads/Question" or "Squads/Lesson"))
  page.Group_Lesson.Txt_Words:SetText(record.lesson .. (Battles.Hint(fight) and "\n\n" .. Battles.Hint(fight) or ""))
  page.Group_Chain.self:SetActive(chain ~= nil)
  if chain then ShowChain(chain) end
  page.Txt_Hint:SetActive(not isLent and not chain)
  local advice, colour = Battles.Advice(record)
  page.Txt_Level:SetText(isLent and (Battles.IsRiddle(fight) and "" or Text("Squads/Learn")) or advice)
  page.Txt_Level:SetColor(colour)
end

local function ShowCrew() ShowCells(View.StaticGrid_Crew.self, #crew) end

-- Unread letters come first.
local function OfferLetters()
  local chain = Chains.Of(fight)
  if not chain or not Chains.Offer(chain) then return false end
  Panels():Open("UI/Squads/Gift", tostring(chain.id))
  return true
end

local function Show()
  fight = Chains.Next(level)
  Gather()
  Squads.ShowLand(View.Group_Land, fight)
  ShowPage()
  ShowCrew()
  Chains.onChosen = ShowPage
  OfferLetters()
end

-- Shows or hides everything in front of the place, for stories that are told there
function Squads.ShowFront(alpha)
  for _, group in ipairs { View.StaticGrid_Crew, View.Group_Page, View.Group_Header } do group.self:SetAlpha(alpha) end
end

function Behaviour.serialize() return Json.encode { levelId = level } end

function Behaviour.deserialize(text)
  level = Json.decode(text).levelId
  local chain = Chains.Of(level)
  View.Group_Header.Txt_Line:SetText(chain and chain.levelChainName or GetCA(level).levelName)
  Show()
end

function Functions.Squads_StaticGrid_Crew_SetGrid(cell, index)
  local one, person = crew[index], GetCA(crew[index].id)
  local goes = one.isBrought or Squads.Goes(fight, one.id)
  local leads = one.isBrought and index == 1 or Squads.Chosen(fight)[1] == one.id
  Wardrobe.Show(cell.Skel_Figure, GetCA(person.viewId).skelUrl, "stand")
  cell.Skel_Figure:SetColor(goes and "#ffffff" or "#7d89b4")
  cell.Txt_Name:SetText(person.name)
  cell.Txt_Role:SetText(person.spName)
  cell.Txt_Level:SetText(tostring(one.lv))
  cell.Btn_Lead.self:SetActive(leads or not one.isBrought)
  cell.Btn_Lead.Img_Leads:SetActive(leads)
  cell.Btn_Lead.Txt_Label:SetText(Text(leads and "Squads/Leads" or goes and "Squads/Lead" or "Squads/Stays"))
  cell.Btn_Lead.Txt_Label:SetColor(leads and "#3a1a0e" or "#fff4d6")
  cell.Btn_Go.self:SetClickParam(tostring(index))
  cell.Btn_Lead.self:SetClickParam(tostring(index))
end

-- Why the last change wasn't possible, or nil
local obstacle

local function Turn(one)
  obstacle = one.isBrought and Text "Squads/Needed" or Squads.Turn(fight, one.id)
  if obstacle then CommonTips.Note { text = obstacle, icon = "icons/crew", isOver = function() return not obstacle end } end
  ShowCrew()
end

function Functions.Squads_StaticGrid_Crew_Item_Btn_Go_Click(_, index) Turn(crew[tonumber(index)]) end

function Functions.Squads_StaticGrid_Crew_Item_Btn_Lead_Click(_, index)
  local one = crew[tonumber(index)]
  if one.isBrought then return end
  if not Squads.Goes(fight, one.id) then return Turn(one) end
  Squads.Lead(one.id)
  ShowCrew()
end

function Functions.Squads_Group_Page_Group_Chain_StaticGrid_Lamps_SetGrid(cell, index)
  local won = Chains.Way(Chains.Of(fight)).won
  cell.Img_Lamp:SetSprite(index <= won and "map/lamp_lit" or index == won + 1 and "map/lamp_next" or "map/lamp_out")
end

function Functions.Squads_Group_Page_Btn_Go_Click()
  if not OfferLetters() then Battles.Start(fight) end
end

function Functions.Squads_Group_Header_Btn_Back_Click() Panels():GoBack() end

return { Behaviour, nil, Functions }
