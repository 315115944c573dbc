local View = require "UIPrompt/UIPromptView"

local Behaviour, Functions = {}, {}

local prompt
local steps = 0

-- Where the words stand with a line of costs below them, and without
local high, low = -169, -198

local function ShowCost(cost)
  local paper = View.Group_Paper
  paper.Group_Cost.self:SetActive(cost ~= nil)
  paper.Txt_Words:SetAnchoredPositionY(cost and high or low)
  if cost then
    paper.Group_Cost.Img_Icon:SetSprite(GetCA(GetCA(cost.id).viewId).iconUrl)
    paper.Group_Cost.Txt_Num:SetText(Digits(cost.num))
    paper.Group_Cost.Txt_Own:SetText(Text("Tips/Of", Digits(PlayerData.Num(cost.id))))
  end
end

function Behaviour.deserialize()
  prompt, steps = CommonTips.prompt or prompt, 0
  local paper = View.Group_Paper
  paper.Group_Title.Txt_Title:SetText(prompt.title or Text("Tips/Title"))
  paper.Txt_Words:SetText(prompt.text)
  paper.Btn_Yes.Txt_Label:SetText(prompt.yes or Text("80600068"))
  paper.Btn_Yes.self:SetAnchoredPositionX(prompt.no and 180 or 0)
  paper.Btn_No.self:SetActive(prompt.no ~= nil)
  paper.Btn_No.Txt_Label:SetText(prompt.no)
  ShowCost(prompt.cost)
end

-- The key that asked must not answer as well.
function Behaviour.update()
  steps = steps + 1
  if steps == 3 then View.Group_Paper.Btn_Yes.self:Focus() end
end

local function Answer(action)
  View.self:CloseUI()
  if action then action() end
end

function Functions.Prompt_Group_Paper_Btn_Yes_Click() Answer(prompt.onYes) end
function Functions.Prompt_Group_Paper_Btn_No_Click() Answer(prompt.onNo) end
function Functions.Prompt_Group_Paper_Btn_Close_Click() Answer(prompt.onNo) end

return { Behaviour, nil, Functions }
