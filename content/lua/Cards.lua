-- What cards say and how they look

-- What a skill does, in words, and its record. A member's steps and talents change its numbers, or put another skill in its place.
function SkillWords(skill, member)
  local data, role = Manager("DataManager"), member and Crew.Role(member)
  if role then data:GetUnitCard(member, role.step or 0, role.talents or 0) end
  local card = Json.decode(data:GetCardDes(skill))
  return card.des, GetCA(tonumber(card.id))
end

-- Fills a card from its skill and what that does.
function ShowCard(view, skill, words)
  local card = GetCA(skill.cardID)
  local colour = card.color:lower()
  view.Img_Frame:SetSprite("cards/card_" .. colour)
  view.Img_Sign:SetSprite("cards/sign_" .. colour)
  view.Img_Art:SetSprite(card.iconPath)
  view.Txt_Name:SetText(skill.name)
  view.Txt_Words:SetText(words)
  view.Group_Cost.CardCost_Num:SetNum(math.ceil(card.cost_SN))
end

-- Fills the leader's card.
function ShowLeaderCard(view, person, skill, words)
  view.Group_Face.Img_Face:SetSprite(GetCA(person.viewId).resUrl)
  view.Txt_Name:SetText(person.EnglishName)
  view.Txt_Skill:SetText(skill.name)
  view.Txt_Words:SetText(words)
end
