-- Runs the steps of a story one after the other, until one takes time or waits for the player.
local People = require "UIDialog/People"
local Scenery = require "UIDialog/Scenery"
local Music = require "UIDialog/Music"

local Steps = {}

local view, read, onEnd
local queue, current, paragraph
local lines, line
local wait, isTyping, isSkipping, isOver = 0, false, false, true

-- Runs while the story waits for a step that takes time
local pause

-- The speed of the story, and an additional action for its next answer
local speed, onAnswer = 1, nil

-- Where the name stands on the speech's paper at least, from its middle
local leftmost = -506

-- Letters typed since the last tick
local untold = 0

-- The last line that was skipped
local passed

-- What the steps in other files know of the story: film and scene are the records of a film or staged scene that covers everything.
local story = {}

-- Turns a record's seconds into real ones
function story.pace(seconds) return isSkipping and 0 or seconds / speed end

function story.isSkipping() return isSkipping end

function story.ShowStage(isShown)
  view.Group_Stage.self:SetActive(isShown)
  view.Img_Foot:SetActive(isShown)
  if isShown then return view.Btn_Skip.self:SetActive(not paragraph.isBanSkip) end
  view.Group_Speech.self:SetActive(false)
  view.Txt_Caption:SetActive(false)
  view.Img_GoOn:SetActive(false)
end

function story.ShowSkip(isShown) view.Btn_Skip.self:SetActive(isShown) end

function story.ShowGoOn(y)
  lines = nil
  view.Img_GoOn:SetActive(true)
  view.Img_GoOn:SetAnchoredPositionY(y)
end

local function Insert(steps)
  for index = #steps, 1, -1 do table.insert(queue, 1, steps[index]) end
end

local function InsertRows(rows)
  local steps = {}
  for index, row in ipairs(rows) do steps[index] = GetCA(row.plotID, "PlotFactory") end
  Insert(steps)
end

local function InsertParagraph(id, label)
  if id > 0 then
    local steps = read(id, label ~= "" and label or nil)
    Insert(steps)
  end
end

-- Shows the speaker that the line names, or else that of the whole step
local function ShowSpeaker(said)
  local portrait = math.max(current.role or 0, current.roleSkel or 0)
  if said.faceID > 0 then
    People.Speak(GetCA(said.faceID, "PlotFactory"))
  elseif said.faceID == 0 then
    People.Clear(0.2)
  elseif portrait > 0 then
    People.Speak(GetCA(portrait, "PlotFactory"), current)
  end
end

-- Keeps the name below the speaker, also while he walks; when he has left, it stays, or goes to the place that is given.
local function PlaceName(otherwise)
  local speech, x = view.Group_Speech, People.SpeakersX()
  x = x and speech.self.Owner:ToLocalPoint(CS.Engine.Vector3(x, 0, 0)).x or otherwise
  if x then speech.Group_Name.self:SetAnchoredPositionX(math.max(leftmost, math.min(-leftmost, x))) end
end

local anchors = { UpperLeft = 0, UpperCenter = 1, UpperRight = 2, MiddleLeft = 3, MiddleCenter = 4, MiddleRight = 5, LowerLeft = 6, LowerCenter = 7, LowerRight = 8 }

-- Puts the player's name where the step has its placeholder, which may hold any signs.
local function Named(text)
  if not current.isReplaceName then return text end
  return (text:gsub(current.replaceType:gsub("%p", "%%%0"), function() return PlayerData.name end))
end

local function ShowLine()
  local said = lines[line]
  local speech = view.Group_Speech
  speech.self:SetActive(true)
  speech.Group_Name.self:SetActive(said.speakerName ~= "")
  speech.Group_Name.Txt_Name:SetText(Named(said.speakerName))
  ShowSpeaker(said)
  PlaceName(leftmost)
  isTyping = true
  speech.Img_Next:SetActive(false)
  speech.Txt_Words:SetAlignment(anchors[current.alignment] or 0)
  speech.Txt_Words:SetTweenContent(Named(said.content), function()
    isTyping = false
    speech.Img_Next:SetActive(true)
  end, speed > 1 and CS.GameSetting.Instance.uiTxtPerCharSpeed / speed or 0)
end

-- When lines are skipped, the last one still shows with the question that follows it.
local function ShowPassed(question)
  current, lines, line = passed, passed.contextList, #passed.contextList
  ShowLine()
  view.Group_Speech.Txt_Words:CompleteTween()
  current, passed = question, nil
end

-- The function for each kind of step: it returns the seconds that the step takes, or true if the story is continued from elsewhere.
local Kinds = { ["基础剧情"] = function() end }
Steps.Kinds = Kinds

local Advance

Kinds["文本剧情"] = function(data)
  local isForOthers = data.textType == "ManText" and not PlayerData.IsMale() or data.textType == "WomanText" and PlayerData.IsMale()
  if #data.contextList == 0 or isForOthers then return end
  passed = isSkipping and data
  if isSkipping then return end
  Scenery.TakeTerms(story)
  lines, line, wait = data.contextList, 1, data.keepTime
  ShowLine()
  return true
end

Kinds["角色"] = function(data) return People.Enter(data, story.pace) end
Kinds["角色动画"] = Kinds["角色"]
Kinds["主角立绘"] = function(data) return People.Enter(GetCA(PlayerData.IsMale() and data.BoyID or data.GirlID, "PlotFactory"), story.pace) end
Kinds["立绘移动"] = function(data) return People.Move(data, story.pace) end
Kinds["立绘状态"] = function(data) return People.SetState(data, story.pace) end
Kinds["切换表情"] = People.SetFace
Kinds["切换动画"] = People.Act

Kinds["隐藏文本"] = function() view.Group_Speech.self:SetActive(false) end
Kinds["显示文本"] = function() view.Group_Speech.self:SetActive(true) end
Kinds["声音"] = function(data) return Music.Play(data, story.pace) end
Kinds["剧情树"] = function(data) InsertRows(data.plotIdList) end

Kinds["字幕"] = function(data)
  if isSkipping then return end
  view.Group_Speech.self:SetActive(false)
  view.Txt_Caption:SetActive(true)
  view.Txt_Caption:SetAnchoredPosition(CS.Engine.Vector2(data.X, 60 + data.Y))
  view.Txt_Caption:SetText(data.content)
  local isFading = data.exchangeEffect ~= "Null"
  view.Txt_Caption:SetTextAlpha(isFading and 0 or 1)
  if isFading then view.Txt_Caption:SetTweenFade(1, story.pace(data.fadeDuration)) end
  story.ShowGoOn(-120 + data.Y)
  -- It isn't typed, so a double click on the line before would skip it.
  wait = 0.3
  return true
end

Kinds["隐藏字幕"] = function()
  view.Txt_Caption:SetActive(false)
  view.Img_GoOn:SetActive(false)
end

Kinds["加速回顾"] = function(data) speed = data.isAddSpeed and math.max(1, data.accelerateSpeed) or 1 end
Kinds["复选框按钮回调"] = function(data) onAnswer = data end

-- Only an answer continues the story.
local function Ask()
  if passed then ShowPassed(current) end
  lines = nil
  view.Group_Speech.Img_Next:SetActive(false)
  view.Btn_Skip.self:SetActive(false)
  Guard(view.Group_Haste.self)
end

local function IsAsking() return view.Group_Answers.self.Owner.Active or view.Group_Gender.self.Owner.Active end

Kinds["复选框"] = function(data)
  local texts = {}
  for answer = 1, 3 do
    local own = PlayerData.IsMale() and "" or data["girlText_" .. answer]
    texts[answer] = own ~= "" and own or data["text_" .. answer]
  end
  if table.concat(texts) == "" then return end
  Ask()
  local answers = view.Group_Answers
  answers.self:SetActive(true)
  for answer, text in ipairs(texts) do
    answers["Btn_" .. answer].self:SetActive(text ~= "")
    answers["Btn_" .. answer].Txt_Label:SetText(text)
  end
  return true
end

local function ShowGender(isMale)
  local choice = view.Group_Gender
  choice.Btn_Boy.Img_Picture:SetSprite(isMale == true and current.selectedBoyPath or current.unselectedBoyPath)
  choice.Btn_Girl.Img_Picture:SetSprite(isMale == false and current.selectedGirlPath or current.unselectedGirlPath)
end

Kinds["性别选择"] = function(data)
  Ask()
  local choice = view.Group_Gender
  choice.self:SetActive(true)
  choice.Btn_Boy.Txt_Label:SetText(data.boyText)
  choice.Btn_Girl.Txt_Label:SetText(data.girlText)
  ShowGender()
  return true
end

Kinds["跳跃命令"] = function(data)
  for _ = 1, data.indexInList do table.remove(queue, 1) end
  InsertParagraph(data.insertParagraph, data.insertLabel)
end

for kind, play in pairs(Scenery.Kinds) do Kinds[kind] = function(data) return play(data, story) end end

local function End()
  if paragraph.nextParagraph > 0 then return Steps.Play(paragraph.nextParagraph) end
  if not isOver then
    Steps.Leave()
    onEnd()
  end
end

-- Continues after some seconds. Like the step's own movements, the pause is a tween, so that it ends after them.
local function Pause(seconds)
  pause = CS.Engine.Tweens.After(seconds, function()
    pause = nil
    Advance()
  end, view.self.Owner)
end

local function EndPause()
  if pause then pause:Kill() end
  pause = nil
end

-- Continues until the story waits: for the player, for a film, or for a movement whose record says so. The curtain has no
-- such setting, since changes behind it must stay hidden.
function Advance()
  while #queue > 0 do
    current = table.remove(queue, 1)
    local lasts = Kinds[current.mod](current)
    if lasts == true then return end
    if lasts and lasts > 0 and (current.isWaitFinish or current.mod == "幕布开关") then
      view.Group_Speech.Img_Next:SetActive(false)
      return Pause(lasts)
    end
  end
  End()
end

function Steps.Begin(panel, reader, ended)
  -- Another story may still be running.
  Steps.Leave()
  view, read, onEnd, isOver, isSkipping, isTyping, wait = panel, reader, ended, false, false, false, 0
  passed, lines, speed, onAnswer = nil, nil, 1, nil
  story.view, story.stage, story.Advance, story.film, story.scene, story.hasTerms = panel, panel.Group_Stage.Group_View, Advance, nil, nil, nil
  story.hidden, story.focus = {}, nil
  local stage = story.stage
  CS.Engine.Tweens.Kill(stage.self.Owner)
  stage.self:SetLocalScale(1, 1, 1)
  stage.self:SetAnchoredPosition(CS.Engine.Vector2(0, 0))
  for _, part in ipairs { view.Group_Stage.self, view.Img_Foot, view.Img_Shade } do part:SetActive(true) end
  for _, part in ipairs {
    stage.Img_Place, stage.Skel_Place, view.Video_Film.self, view.Img_Veil, view.Group_Curtain.self, view.Group_Thing.self, view.Txt_Caption, view.Img_GoOn,
    view.Group_Speech.self, view.Group_Answers.self, view.Group_Gender.self, view.Group_Terms.Group_Term1.self, view.Group_Terms.Group_Term2.self,
    view.Group_Haste.self,
  } do part:SetActive(false) end
  People.Begin(stage)
  Music.Begin()
end

-- Restores everything that the story has changed, also when another script closes it.
function Steps.Leave()
  if isOver then return end
  isOver = true
  EndPause()
  Scenery.EndFilm(story)
  if story.scene then Scenery.EndScene(story) end
  Scenery.ShowHidden(story)
  Music.End()
end

-- At the beginning, after each answer and after a skipped film; the Return key turns the pages again.
local function GoOn()
  view.Btn_Skip.self:SetActive(not paragraph.isBanSkip)
  view.Btn_Next:Focus()
  Advance()
end

function Steps.Play(id, label)
  queue, paragraph = read(id, label)
  isSkipping = isSkipping and not paragraph.isBanSkip
  GoOn()
end

-- Every third letter ticks.
local function Tick()
  untold = untold + speed / 60 / CS.GameSetting.Instance.uiTxtPerCharSpeed
  if untold < 3 then return end
  untold = untold - 3
  PlaySound("type_tick")
end

function Steps.Update()
  Scenery.Refocus(story)
  PlaceName()
  if isTyping then Tick() end
  if wait > 0 then wait = wait - 1 / 60 end
end

-- Whether a film or a staged scene is running, during which nothing can be clicked
local function IsCovered() return story.scene ~= nil or story.film ~= nil and story.film.isWaitFinish ~= false end

-- A click first completes the typed text, then continues.
function Steps.Next()
  if isOver or pause or wait > 0 or IsAsking() or IsCovered() then return end
  if isTyping then return view.Group_Speech.Txt_Words:CompleteTween() end
  if lines and line < #lines then
    line = line + 1
    return ShowLine()
  end
  if current.mod == "道具展示" then view.Img_GoOn:SetActive(false) end
  Advance()
end

local function Answered()
  isSkipping = false
  GoOn()
end

-- A panel may have asked for the next answer.
local function Tell(answer)
  local wanted = onAnswer
  onAnswer = nil
  local panel = wanted and Panels():GetPanel(wanted.prefabName)
  if not panel then return end
  local functions = require(panel._luaScript .. "/" .. panel._luaScript .. "LuaBehaviour")[3]
  functions[wanted.callBackName](nil, tostring(answer))
end

function Steps.Answer(answer)
  view.Group_Answers.self:SetActive(false)
  Manager("PlotManager"):SetSelection(current.id or 0, current.name, answer)
  PlayerData.KeepAnswer(current.name, answer)
  InsertParagraph(current["paragraph_" .. answer], current["parg_" .. answer])
  InsertRows(current["plotList_" .. answer])
  Tell(answer)
  Answered()
end

-- The choice stays visible for a moment before the story continues.
function Steps.ChooseGender(isMale)
  if pause then return end
  PlayerData.SetMale(isMale)
  ShowGender(isMale)
  queue = { { mod = "hasChosen" }, table.unpack(queue) }
  Pause(0.6)
end

Kinds.hasChosen = function()
  view.Group_Gender.self:SetActive(false)
  view.Btn_Skip.self:SetActive(not paragraph.isBanSkip)
  isSkipping = false
end

function Steps.ShowClue(index) Scenery.ShowClue(story, index) end

-- Films and staged scenes can be skipped separately.
local function SkipCover()
  local isAlone
  if story.scene then
    isAlone = story.scene.isOnlySkipTimeLine
    Scenery.EndScene(story)
  else
    isAlone = story.film.isOnlySkipVideo
    Scenery.EndFilm(story)
    story.ShowStage(true)
  end
  return isAlone
end

-- Skips to the next question, or to the end.
function Steps.Skip()
  if isOver or IsAsking() then return end
  if IsCovered() and SkipCover() then return GoOn() end
  view.Group_Speech.Txt_Words:CompleteTween()
  isSkipping, wait = true, 0
  EndPause()
  -- Tweens that are still running would undo what the skipped steps set.
  CS.Engine.Tweens.Kill(story.stage.self.Owner, true)
  CS.Engine.Tweens.Kill(view.Img_Veil.Img, true)
  view.Txt_Caption:SetActive(false)
  view.Img_GoOn:SetActive(false)
  if current.mod == "文本剧情" then passed = current end
  Advance()
end

return Steps
