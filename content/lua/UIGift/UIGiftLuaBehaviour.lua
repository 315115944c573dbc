local View = require "UIGift/UIGiftView"

local Behaviour, Functions = {}, {}

local chain, offer

function Behaviour.serialize() return tostring(chain.id) end

function Behaviour.deserialize(text)
  chain = GetCA(tonumber(text))
  offer = Chains.Offer(chain) or {}
  ShowCells(View.StaticGrid_Letters.self, #offer)
end

function Functions.Gift_StaticGrid_Letters_SetGrid(cell, index)
  local words, gift = SkillWords(offer[index].skillId)
  cell.Img_Icon:SetSprite(gift.iconPath)
  cell.Txt_Name:SetText(gift.name)
  cell.Txt_Words:SetText(gift.levelUpDescription)
  cell.Txt_Effect:SetText(words)
  cell.Btn_Read.self:SetClickParam(tostring(index))
end

function Functions.Gift_StaticGrid_Letters_Item_Btn_Read_Click(_, index)
  Chains.Choose(chain, offer[tonumber(index)].skillId)
  PlaySound("reward")
  View.self:CloseUI()
  Chains.onChosen()
end

function Functions.Gift_Btn_Later_Click() View.self:CloseUI() end

return { Behaviour, nil, Functions }
