-- What the steps of lessons do. The program asks for each step and whether it is done.
local isDone, jumpTo = true, -1

local function Finish() isDone = true end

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

-- The player's data remembers the last lesson that has begun, and the program hears that it is noted down.
function Net.SendGuideNO(_, number)
  PlayerData.SetGuide(number)
  Manager("GuideManager"):SetGuideNO(number)
end

-- Plays a paragraph over what is on the screen; onEnd gets the place of the last answer.
function PlayStory(id, onEnd)
  local paragraph = CS.CBus.Instance:GetFactory("ParagraphFactory"):Produce(id)
  paragraph:OnApply(nil, nil, function(_, answer) onEnd(answer) end, nil, nil)
end
