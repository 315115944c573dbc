-- What cards say and how they look

-- 0.25 as "25%", 3.0 as "3"
local function Write(number, isPercent)
  local text = string.format("%.2f", isPercent and number * 100 or number):gsub("%.?0+$", "")
  return isPercent and text .. "%" or text
end

-- A skill's description, with the values of the given level instead of its placeholders
function SkillWords(skill, level)
  local row, place = skill.skillParamList[level] or {}, 0
  return (skill.description:gsub("#r", function()
    place = place + 1
    local param = skill.desParamList[place]
    return param and Write(row["skillRate" .. param.param .. "_SN"] or 0, param.isPercent)
  end))
end

-- Fills a card from its skill.
function ShowCard(view, skill)
  local card = GetCA(skill.cardID)
  local colour = card.color:lower()
  view.Img_Frame:SetSprite("cards/card_" .. colour)
  view.Img_Sign:SetSprite("cards/sign_" .. colour)
  view.Img_Art:SetSprite(card.iconPath)
  view.Txt_Name:SetText(skill.name)
  view.Txt_Words:SetText(SkillWords(skill, 1))
  view.Group_Cost.CardCost_Num:SetNum(math.ceil(card.cost_SN))
end

-- Fills the leader's card.
function ShowLeaderCard(view, person, skill)
  view.Group_Face.Img_Face:SetSprite(GetCA(person.viewId).resUrl)
  view.Txt_Name:SetText(person.EnglishName)
  view.Txt_Skill:SetText(skill.name)
  view.Txt_Words:SetText(SkillWords(skill, 1))
end
