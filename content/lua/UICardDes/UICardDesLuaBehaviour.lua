local View = require "UICardDes/UICardDesView"

local Behaviour = {}

-- The default position of the words
local x, y = 0, 500

function Behaviour.deserialize(text)
  local card = Json.decode(text)
  local skill, group = GetCA(card.id), View.Group_Card
  group.Txt_Name:SetText(skill and skill.name or "")
  group.Txt_Words:SetText(card.cardDes)
  group.self:SetAnchoredPosition(CS.Engine.Vector2(x + card.offsetX, y + card.offsetY))
end

return { Behaviour, nil, {} }
