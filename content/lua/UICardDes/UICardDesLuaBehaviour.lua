local View = require "UICardDes/UICardDesView"

local Behaviour = {}

-- The default position of the words
local x, y = 0, 500

-- The fighter who plays the skill
local function Owner(skill)
  local crew = Manager("UnitManager"):GetUnitList(1)
  for index = 0, crew.Count - 1 do
    for _, row in ipairs(GetCA(crew[index].ca.id).allSkillList or {}) do
      if row.skillId == skill then return crew[index] end
    end
  end
end

local function IsByAttack(skill)
  for _, param in ipairs(skill.desParamList) do
    if param.isPercent then return true end
  end
end

-- What the card itself leaves out: what charges it, what its owner's attack is now, and what its words mean
local function Words(card)
  local skill, owner, words = GetCA(card.id), Owner(card.id), {}
  if not skill then return "" end
  -- In the hand of others, a leader's card needs no charge.
  local leading = Manager("BattleControlManager").currentPlayerTeamData.cardSystem.leaderCard
  if leading and leading.card.skillCA.id == card.id then words[1] = skill.leaderCardConditionDesc end
  if owner and IsByAttack(skill) then
    words[#words + 1] = Text("Battle/Attack", GetCA(owner.ca.id).EnglishName, math.floor(owner.property:GetValueSN("Atk") / 10000))
  end
  for _, row in ipairs(GetCA(skill.cardID).tagList) do
    local tag = GetCA(row.tagId)
    if tag.isShowDetail then words[#words + 1] = Text("Battle/Term", tag.tagName, tag.detail) end
  end
  return table.concat(words, "\n")
end

function Behaviour.deserialize(text)
  local card, group = Json.decode(text), View.Group_Card
  local words = Words(card)
  group.self:SetActive(words ~= "")
  group.Txt_Words:SetText(words)
  group.self:SetAnchoredPosition(CS.Engine.Vector2(x + card.offsetX, y + card.offsetY))
end

return { Behaviour, nil, {} }
