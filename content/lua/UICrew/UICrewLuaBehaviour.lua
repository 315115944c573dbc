local View = require "UICrew/UICrewView"

local Behaviour, Functions = {}, {}

-- The ids of the crew, possible leaders first
local crew = {}

-- The member to whom the lamp leads: the first one about whom there is something new, or nil
local lit

-- The page to open for a member, such as "Growth"; the cards by default
local page

function Behaviour.serialize() return page end

function Behaviour.deserialize(text)
  Manager("SoundManager"):SetIndoors(true)
  page = text
  crew = {}
  for id in pairs(PlayerData.ServerData.roles) do crew[#crew + 1] = tonumber(id) end
  table.sort(crew)
  lit = nil
  for _, id in ipairs(crew) do lit = lit or Crew.HasNews(id) and id or nil end
  View.Group_Header.Txt_Line:SetText(Text("Crew/Aboard", #crew))
  Squads.ShowLand(View.Group_Coach.Group_Land, Journey.Land())
  -- The coach has the paint of the mail coach. It is drawn in the first one; the others are pictures above it.
  local paint = GetCA(Works.Worn(1)).iconPath:match "mail_(.+)"
  View.Group_Coach.Img_Shell:SetActive(paint ~= "body")
  if paint ~= "body" then View.Group_Coach.Img_Shell:SetSprite("rooms/shell_" .. paint) end
  local grid = View.Group_Coach.ScrollGrid_Members.grid.self
  grid:SetDataCount(#crew)
  grid:RefreshAllElement()
end

function Behaviour.ondestroy() Manager("SoundManager"):SetIndoors(false) end

function Functions.Crew_Group_Coach_ScrollGrid_Members_SetGrid(cell, index)
  local id = crew[index]
  local person = GetCA(id)
  Wardrobe.Show(cell.Skel_Figure, GetCA(person.viewId).skelUrl, "stand")
  cell.Txt_Name:SetText(person.name)
  cell.Txt_Role:SetText(person.spName)
  cell.Txt_Level:SetText(tostring(PlayerData.ServerData.roles[tostring(id)].lv))
  cell.Group_New.self:SetActive(id == lit)
  cell.Btn_Look.self:SetClickParam(tostring(id))
end

function Functions.Crew_Group_Coach_ScrollGrid_Members_Item_Btn_Look_Click(_, id)
  Panels():Open("UI/CrewMember/CrewMember", id .. (page or ""))
end

function Functions.Crew_Group_Header_Btn_Back_Click() Panels():GoBack() end

return { Behaviour, nil, Functions }
