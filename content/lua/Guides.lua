-- What the steps of lessons do. The program asks for each step and whether it is done.
Guides = {}

Saves.Keep("guides", { "boolean" })

local isDone, onHintGone
WithEachPlayer(function() isDone, onHintGone = true, nil end)

local function Manage() return Manager("GuideManager") end

-- By their last step, the numbers of the lessons in the list, and the ids of the others: each of these belongs to a panel
local numbers, own = {}, {}

-- The lesson is stored only at its end, so that a player who leaves in the middle sees it again.
local function Finish(step)
  isDone = true
  if numbers[step.id] then PlayerData.SetGuide(numbers[step.id]) end
  local lesson = own[step.id]
  if not lesson then return end
  PlayerData.ServerData.guides[tostring(lesson)] = true
  PlayerData.Save()
  Manage():CompletePanelTriggerGuideId(lesson)
end

-- Tells the program which lessons still wait for their panels.
function Guides.Await()
  local listed, ids, panels = {}, {}, {}
  for _, row in ipairs(GetCA(99900035).guideList) do listed[row.guideId] = row.guideNO end
  for _, lesson in ipairs(Records("GuideFactory")) do
    local last = lesson.orderList[#lesson.orderList].orderId
    numbers[last] = listed[lesson.id]
    if not listed[lesson.id] then
      own[last] = lesson.id
      if not PlayerData.ServerData.guides[tostring(lesson.id)] then
        for panel in lesson.triggerPanelName:gmatch("[^#]+") do ids[#ids + 1], panels[#panels + 1] = lesson.id, panel end
      end
    end
  end
  Manage():SetPanelTriggerGuideInfo(ids, panels, ids)
end

-- Reports an event of the line, of an errand or of the server to the lessons
function Guides.Met(event) Manage():TriggerMeetEvent(event) end
function Guides.Completed(errand) Manage():CompleteQuestCallBack({ errand }) end
function Guides.Answered(protocol) Manage():ProtocolCallback(protocol) end

function HomeUpdateHandler.IsReachStation(station)
  local data = PlayerData.ServerData
  return data.station == station or data.visits.count[tostring(station)] ~= nil
end

local Steps = {}

-- Some stories depend on the player's answer in an earlier one.
Steps["剧情"] = function(step)
  local isOther = step.answerName ~= "" and PlayerData.Answer(step.answerName) == 2
  local story = isOther and step.otherParagraphId or step.paragraphId
  Told.Once(story, function(whenOver) PlayStory(story, whenOver) end, function() Finish(step) end)
end

Steps["打开面板"] = function(step)
  Panels():Open(step.panel)
  Finish(step)
end

-- Points at a button. The player may do something else first. The next step waits only for a hint that must be read before it.
Steps["指向按钮"] = function(step)
  onHintGone = nil
  Told.Once(step.known ~= "" and step.known or step.id, function(whenRead)
    Panels():Open("UI/Guidance/Hint", tostring(step.id))
    if not step.isWaited then return whenRead() end
    -- The list goes on without a hint that was cut off. Any other lesson comes again with its panel, from that hint.
    onHintGone = function(isRead)
      if isRead then return whenRead() end
      Manage():ClearClientGuide()
      if not own[step.id] then Finish(step) end
    end
  end, function() Finish(step) end)
end

function Guides.HintGone(isRead)
  local go = onHintGone
  onHintGone = nil
  if go then go(isRead) end
end

function GuideOrderController.ExcuteOrder(id)
  local step = GetCA(id, "GuideOrderFactory")
  isDone = false
  Steps[step.mod](step)
end

-- The panel of the next step would close a prompt, so the player answers that first.
function GuideOrderController.IsCurrentOrderFinish() return isDone and not Panels():IsTipOpened("UI/Common/Prompt") end
function GuideOrderController.GetJumpToOrderId() return -1 end

function Net.SendGuideNO(_, number, _, isAtOnce)
  if isAtOnce then PlayerData.SetGuide(number) end
  Manage():SetGuideNO(number)
end

-- Plays a paragraph over what is on the screen; onEnd gets the place of the last answer. If something else closes the story, onCut runs
-- instead, where there is one.
function PlayStory(id, onEnd, onCut)
  local paragraph = CS.CBus.Instance:GetFactory("ParagraphFactory"):Produce(id)
  paragraph:OnApply(nil, nil, function(_, answer) onEnd(answer) end, onCut, nil)
end
