local View = require "UIDialog/UIDialogView"
local Steps = require "UIDialog/StorySteps"
local Backstage = require "UIDialog/Backstage"

local Behaviour, Functions = {}, {}

local parser

-- The steps of a paragraph: a text of its own, or the records that it names
local function Read(id, label)
  local paragraph = GetCA(id, "ParagraphFactory")
  local isWoman = not PlayerData.IsMale()
  if not paragraph.path then
    local rows = isWoman and #paragraph.plotListGril > 0 and paragraph.plotListGril or paragraph.plotList
    local steps = {}
    for index, row in ipairs(rows) do steps[index] = GetCA(row.plotID, "PlotFactory") end
    return steps, paragraph
  end
  local path = isWoman and paragraph.girlPath ~= "" and paragraph.girlPath or paragraph.path
  local pattern = isWoman and paragraph.girlPattern ~= "" and paragraph.girlPattern or paragraph.pattern
  parser = parser or CS.ParseParagraphScript()
  local read = parser:Parse(path, label or pattern)
  local steps = {}
  for index = 1, read and read.plotBaseCAs.Count - 1 or 0 do steps[index] = read.plotBaseCAs[index] end
  return steps, paragraph
end

function Behaviour.deserialize(text)
  local start = Json.decode(text)
  Steps.Begin(View, Read, function()
    Manager("PlotManager"):SetPlotStatus(true)
    View.self:CloseUI()
    View.self:Confirm()
  end)
  Steps.Play(start.id, start.label)
end

function Behaviour.update()
  Backstage.Hide()
  Steps.Update()
  if CS.Engine.Input.KeyPressed(CS.Engine.Key.Space) and not View.self.IsCovered then Steps.Next() end
end

function Behaviour.disenable()
  Steps.Leave()
  Backstage.Return()
end

function Functions.Dialog_Btn_Next_Click() Steps.Next() end
function Functions.Dialog_Btn_Skip_Click() Steps.Skip() end

for answer = 1, 3 do
  Functions["Dialog_Group_Answers_Btn_" .. answer .. "_Click"] = function() Steps.Answer(answer) end
end

for clue = 1, 4 do
  Functions["Dialog_Group_Thing_Btn_Clue_00" .. clue .. "_Click"] = function() Steps.ShowClue(clue) end
end

function Functions.Dialog_Group_Gender_Btn_Boy_Click() Steps.ChooseGender(true) end
function Functions.Dialog_Group_Gender_Btn_Girl_Click() Steps.ChooseGender(false) end

return { Behaviour, nil, Functions }
