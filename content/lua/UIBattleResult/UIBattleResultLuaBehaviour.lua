local View = require "UIBattleResult/UIBattleResultView"

local Behaviour, Functions = {}, {}

local crew = {}

function Behaviour.deserialize()
  local result, paper = Battles.result, View.Group_Paper
  local outcome = result.isWin and "Won" or "Lost"
  PlaySound(result.isWin and "victory" or "defeat")
  View.Img_Glow:SetActive(result.isWin)
  paper.Group_Title.Txt_Title:SetText(Text("Battle/" .. outcome))
  paper.Btn_Home.Txt_Label:SetText(Battles.WayBack())
  paper.Txt_Words:SetText(Text("Battle/" .. outcome .. "Words", string.format("%d:%02d", math.floor(result.duration / 60), result.duration % 60)))
  crew = {}
  for id, role in pairs(result.roleInfoList) do
    role.id = tonumber(id)
    crew[#crew + 1] = role
  end
  table.sort(crew, function(a, b) return a.id < b.id end)
  ShowCells(paper.StaticGrid_Crew.self, #crew)
  local gain, found = Battles.gain, paper.Group_Found
  found.Txt_Exp:SetText(gain.exp > 0 and Text("Battle/Exp", gain.exp) or Text("Battle/NoExp"))
  ShowCells(found.StaticGrid_Things.self, math.min(6, #gain.found))
end

function Functions.BattleResult_Group_Paper_Group_Found_StaticGrid_Things_SetGrid(cell, index)
  ShowThing(cell, Battles.gain.found[index])
end

function Functions.BattleResult_Group_Paper_StaticGrid_Crew_SetGrid(cell, index)
  local role = crew[index]
  local person = GetCA(role.id)
  cell.Img_Face:SetSprite(GetCA(person.viewId).face)
  cell.Txt_Name:SetText(person.EnglishName)
  local isRisen = (Battles.gain.risen[tostring(role.id)] or 0) > 0
  cell.Group_Risen.self:SetActive(isRisen)
  if isRisen then cell.Group_Risen.Txt_Level:SetText(Text("Battle/Risen", Crew.Role(role.id).lv)) end
  cell.Txt_Damage:SetText(Digits(role.damage))
  cell.Txt_Hit:SetText(Digits(role.getHit))
  cell.Txt_Heal:SetText(Digits(role.heal))
end

function Functions.BattleResult_Group_Paper_Btn_Again_Click() Battles.Start(Battles.level) end

function Functions.BattleResult_Group_Paper_Btn_Home_Click() Battles.Leave() end

return { Behaviour, nil, Functions }
