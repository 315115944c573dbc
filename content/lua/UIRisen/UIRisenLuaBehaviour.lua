local View = require "UIRisen/UIRisenView"

local Behaviour, Functions = {}, {}

-- The crew members that are still to be shown; the first one is visible.
local risen = {}

local function Show()
  local one, paper = risen[1], View.Group_Paper
  local person = GetCA(one.id)
  paper.Img_Face:SetSprite(GetCA(person.viewId).face)
  paper.Txt_Name:SetText(person.EnglishName)
  paper.Group_Level.Txt_Level:SetText(Text("Battle/Risen", one.lv))
  for group, figure in pairs { Group_Health = "health", Group_Attack = "attack", Group_Defence = "defence" } do
    -- Some figures need several levels to grow by a whole point.
    local before, after = Digits(one.before[figure]), Digits(one.after[figure])
    paper[group].Txt_Before:SetText(before ~= after and before or "")
    paper[group].Txt_Arrow:SetActive(before ~= after)
    paper[group].Txt_After:SetText(after)
  end
  paper.Txt_Step:SetText(Crew.CanStepUp(one.id) and Text("Battle/CanStep") or "")
  View.Btn_Skip.self:SetActive(#risen > 1)
end

function Behaviour.deserialize(text)
  risen = Json.decode(text)
  Show()
end

-- The sheet stays open between members, so that a quick click doesn't hit the screen below.
function Functions.Risen_Btn_Next_Click()
  table.remove(risen, 1)
  if #risen == 0 then return View.self:CloseUI() end
  Show()
end

function Functions.Risen_Btn_Skip_Click() View.self:CloseUI() end

return { Behaviour, nil, Functions }
