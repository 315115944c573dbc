local View = require "UIPrompt/UIPromptView"

local Behaviour, Functions = {}, {}

local prompt
local isOpen

-- The words' place and height with something below them, and without: then three lines fit.
local above, alone = { y = -169, height = 90 }, { y = -198, height = 110 }

local function ShowLine(cost)
  local paper = View.Group_Paper
  paper.Group_Cost.self:SetActive(cost ~= nil)
  paper.Toggle_Again.self:SetActive(prompt.notAgain ~= nil)
  paper.Toggle_Again.self:SetIsOn(false)
  paper.Btn_Settings.self:SetActive(prompt.hasSettings or false)
  local words = (cost or prompt.notAgain or prompt.hasSettings) and above or alone
  paper.Txt_Words:SetAnchoredPositionY(words.y)
  paper.Txt_Words.Rect.Height = words.height
  if cost then
    paper.Group_Cost.Img_Icon:SetSprite(ThingIcon(GetCA(cost.id)))
    NameOnTip(paper.Group_Cost.self, nil, cost)
    local isEnough = PlayerData.CanPay { cost }
    paper.Group_Cost.Txt_Num:SetText(Digits(cost.num))
    paper.Group_Cost.Txt_Num:SetColor(isEnough and "#2b2440" or "#b3321d")
    paper.Group_Cost.Txt_Own:SetText(Text(isEnough and "Tips/Of" or "Tips/Only", Digits(PlayerData.Num(cost.id))))
  end
end

local function Answer(action)
  isOpen = false
  View.self:CloseUI()
  if action then action() end
end

-- Closing the prompt also answers it, whether by another prompt, by a panel that opens or by the end of the scene, when no answer is needed.
local function Dismiss()
  if not isOpen then return end
  isOpen = false
  local action = Panels().uiCanvas and (prompt.onClose or prompt.onNo)
  if action then action() end
end

function Behaviour.ondestroy() Dismiss() end

function Behaviour.deserialize()
  if prompt ~= CommonTips.prompt then Dismiss() end
  prompt, isOpen = CommonTips.prompt or prompt, true
  local paper = View.Group_Paper
  paper.Group_Title.Txt_Title:SetText(prompt.title or Text("Tips/Title"))
  paper.Txt_Words:SetText(prompt.text)
  paper.Img_Peek:SetActive(not prompt.isSpoken)
  paper.Img_Peek:SetSprite(prompt.isTrouble and "ui/tam_peeks_sorry" or "ui/tam_peeks")
  paper.Btn_Yes.Txt_Label:SetText(prompt.yes or Text("80600068"))
  paper.Btn_Yes.self:SetAnchoredPositionX(prompt.no and 180 or 0)
  paper.Btn_No.self:SetActive(prompt.no ~= nil)
  paper.Btn_No.Txt_Label:SetText(prompt.no)
  ShowLine(prompt.cost)
  -- A double press must not answer the question that it has raised; one that comes unasked waits until it is seen.
  local guard = View.Group_Haste.self
  guard.Owner:Get(CS.Plume.HasteGuard).Seconds = (prompt.isSudden or not prompt.no) and 0.8 or 0.3
  Guard(guard)
end

-- A prompt may open within a step of the battle, so the pause waits until that step has ended. A scene that has just loaded ends all pauses,
-- so this one is set in each step.
function Behaviour.update() View.self:PauseGame(isOpen and prompt.holdsGame or false) end

function Functions.Prompt_Group_Paper_Btn_Yes_Click()
  if prompt.notAgain and View.Group_Paper.Toggle_Again.self:IsOn() then prompt.notAgain() end
  Answer(prompt.onYes)
end

function Functions.Prompt_Group_Paper_Btn_No_Click() Answer(prompt.onNo) end
function Functions.Prompt_Group_Paper_Btn_Close_Click() Answer(prompt.onClose or prompt.onNo) end

-- The text of a held card may have raised the prompt's order, so the settings go above it.
function Functions.Prompt_Group_Paper_Btn_Settings_Click()
  local settings = "UI/Settings/Settings"
  Panels():OpenSpecialUI(settings)
  Panels():GetPanel(settings):SetCanvasOrder(View.self.CurrOrder + 1)
end

return { Behaviour, nil, Functions }
