local View = require "UICardYard/UICardYardView"

local Behaviour, Functions = {}, {}

local piles, shown = {}, "Deck"

local function Battle() return Manager("BattleControlManager") end

-- What a card does in this fight. Its owner may have fallen.
local function Words(row)
  local units = Manager("UnitManager")
  local owner = units:GetSpecifiedUnit(row.roleId) or units:GetDeadUnit(1, row.roleId)
  return CS.CBus.Instance:GetFactory("SkillFactory"):GetSkillDes(row.skillId, owner.property)
end

local function Count(pile)
  local count = 0
  for _, row in ipairs(pile) do count = count + row.num end
  return count
end

local function Show(name)
  shown = name
  for tab, pile in pairs(piles) do
    View.Group_Window.Group_Tabs["Btn_" .. tab].Txt_Label:SetText(Text("Battle/" .. tab) .. "  " .. Count(pile))
  end
  ShowTabs(View.Group_Window.Group_Tabs, name)
  local grid = View.Group_Window.ScrollGrid_Cards.grid.self
  grid:SetDataCount(#piles[name])
  grid:RefreshAllElement()
  grid:MoveToTop()
end

function Behaviour.deserialize()
  View.self:PauseGame(true)
  piles = { Deck = Json.decode(Battle():SendDeckDataToLua()), Played = Json.decode(Battle():SendGraveYardDataToLua()) }
  Show("Deck")
end

function Functions.CardYard_Group_Window_ScrollGrid_Cards_SetGrid(cell, index)
  local row = piles[shown][index]
  ShowCard(cell.Group_Card, GetCA(row.skillId), Words(row))
  cell.Txt_Num:SetText("×" .. row.num)
end

for _, tab in ipairs { "Deck", "Played" } do
  Functions["CardYard_Group_Window_Group_Tabs_Btn_" .. tab .. "_Click"] = function() Show(tab) end
end

function Functions.CardYard_Group_Window_Btn_Close_Click() View.self:CloseUI() end

return { Behaviour, nil, Functions }
