-- What the steps of lessons do. The program asks for each step and whether it is done.
local isDone, jumpTo, begun
WithEachPlayer(function() isDone, jumpTo, begun = true, -1, nil end)

-- Only now the lesson is noted down: whoever leaves in the middle of a story sees it again.
local function Finish()
  isDone = true
  if begun then PlayerData.SetGuide(begun) end
end

local Steps = {}

Steps["剧情"] = function(step)
  PlayStory(step.paragraphId, Finish)
end

Steps["打开面板"] = function(step)
  Panels():Open(step.panel)
  Finish()
end

-- Points at a button; whoever would rather look around first may.
Steps["指向按钮"] = function(step)
  Panels():Open("UI/Guidance/Hint", Json.encode { panel = step.panel, node = step.node, text = step.text })
  Finish()
end

function GuideOrderController.ExcuteOrder(id)
  local step = GetCA(id, "GuideOrderFactory")
  isDone, jumpTo = false, -1
  Steps[step.mod](step)
end

function GuideOrderController.IsCurrentOrderFinish() return isDone end
function GuideOrderController.GetJumpToOrderId() return jumpTo end

function Net.SendGuideNO(_, number)
  begun = number
  Manager("GuideManager"):SetGuideNO(number)
end

-- Plays a paragraph over what is on the screen; onEnd gets the place of the last answer.
function PlayStory(id, onEnd)
  local paragraph = CS.CBus.Instance:GetFactory("ParagraphFactory"):Produce(id)
  paragraph:OnApply(nil, nil, function(_, answer) onEnd(answer) end, nil, nil)
end
