-- Plays the steps of a story one after the other, until one takes its time or waits for the player.
local Movements = require "UIDialog/Movements"

local Steps = {}

local view, stage, read, onEnd
local queue, current, paragraph
local lines, line
local wait, isMoving, isTyping, isSkipping, isOver = 0, false, false, false, false

-- The last line that was skipped
local passed
local speakers = {}

-- Who speaks stands a step nearer.
local function Near(name, isNear)
  local size = isNear and 1 or 0.9
  stage[name]:SetLocalScale(name == "Skel_Right" and -size or size, size, 1, 0.2)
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

-- Places are numbered from the left, 0 to 6; there is room for three people.
local function PlaceOf(index) return index < 3 and "Skel_Left" or index == 3 and "Skel_Middle" or "Skel_Right" end

local function ShowSpeaker(data)
  local name = PlaceOf(data.toIndex)
  local figure, path = stage[name], GetCA(data.unitViewID).skelUrl
  if speakers[name] ~= path then
    speakers[name] = path
    figure:SetActive(true)
    figure:SetData(path, "stand")
  end
  if data.aniName ~= "" and data.aniName ~= "stand" then
    figure:SetAction(data.aniName, data.isLoop, true)
    if not data.isLoop then figure:SetAction("stand", true, false) end
  end
  for other in pairs(speakers) do Near(other, other == name) end
end

local function HideSpeakers()
  for name in pairs(speakers) do stage[name]:SetActive(false) end
  speakers = {}
end

local function ShowLine()
  local said = lines[line]
  local speech = view.Group_Speech
  speech.self:SetActive(true)
  speech.Group_Name.self:SetActive(said.speakerName ~= "")
  speech.Group_Name.Txt_Name:SetText(said.speakerName)
  if said.faceID > 0 then ShowSpeaker(GetCA(said.faceID, "PlotFactory")) elseif said.faceID == 0 then HideSpeakers() end
  local text = said.content
  if current.isReplaceName then text = text:gsub(current.replaceType, function() return PlayerData.name end) end
  isTyping = true
  speech.Img_Next:SetActive(false)
  speech.Txt_Words:SetTweenContent(text, function()
    isTyping = false
    speech.Img_Next:SetActive(true)
  end)
end

-- Whoever skips still sees what he is asked.
local function ShowPassed(question)
  current, lines, line = passed, passed.contextList, #passed.contextList
  ShowLine()
  view.Group_Speech.Txt_Words:CompleteTween()
  current, passed = question, nil
end

local Kinds = {}

Kinds["文本剧情"] = function(data)
  if #data.contextList == 0 then return false end
  passed = isSkipping and data
  if isSkipping then return false end
  lines, line, wait = data.contextList, 1, data.keepTime
  ShowLine()
  return true
end

Kinds["背景"] = function(data)
  stage.Img_Place:SetActive(data.bgResUrl ~= "")
  if data.bgResUrl ~= "" then stage.Img_Place:SetSprite(data.bgResUrl) end
end

Kinds["角色动画"] = ShowSpeaker
Kinds["主角立绘"] = function(data) ShowSpeaker(GetCA(PlayerData.IsMale() and data.BoyID or data.GirlID, "PlotFactory")) end

Kinds["切换动画"] = function(data)
  stage[PlaceOf(data.posIndex)]:SetAction(data.aniName, data.isLoop, data.isChangeImmediately)
end

Kinds["隐藏文本"] = function() view.Group_Speech.self:SetActive(false) end
Kinds["显示文本"] = function() view.Group_Speech.self:SetActive(true) end
Kinds["声音"] = function(data) PlaySound(data.soundId) end
Kinds["剧情树"] = function(data) InsertRows(data.plotIdList) end

Kinds["字幕"] = function(data)
  if isSkipping then return false end
  view.Group_Speech.self:SetActive(false)
  view.Txt_Caption:SetActive(true)
  view.Txt_Caption:SetText(data.content)
  view.Txt_Caption:SetTextAlpha(0)
  view.Txt_Caption:SetTweenFade(1, data.fadeDuration)
  view.Img_GoOn:SetActive(true)
  lines = nil
  return true
end

Kinds["隐藏字幕"] = function()
  view.Txt_Caption:SetActive(false)
  view.Img_GoOn:SetActive(false)
end

Kinds["道具展示"] = function(data)
  stage.Img_Thing:SetActive(true)
  stage.Img_Thing:SetSprite(data.itemPath)
end

Kinds["关闭道具"] = function() stage.Img_Thing:SetActive(false) end

Kinds["全屏遮罩"] = function(data)
  local veil = view.Img_Veil
  veil:SetActive(data.aEnd > 0)
  veil:SetColor(string.format("#%02x%02x%02x", data.r, data.g, data.b))
  veil:SetAlpha(data.aEnd)
end

Kinds["复选框"] = function(data)
  if passed then ShowPassed(data) end
  lines = nil
  -- Only an answer leads on.
  view.Group_Speech.Img_Next:SetActive(false)
  view.Btn_Skip.self:SetActive(false)
  local answers = view.Group_Answers
  answers.self:SetActive(true)
  for answer = 1, 3 do
    local own = PlayerData.IsMale() and "" or data["girlText_" .. answer]
    local text = own ~= "" and own or data["text_" .. answer]
    answers["Btn_" .. answer].self:SetActive(text ~= "")
    answers["Btn_" .. answer].Txt_Label:SetText(text)
  end
  return true
end

Kinds["跳跃命令"] = function(data)
  for _ = 1, data.indexInList do table.remove(queue, 1) end
  InsertParagraph(data.insertParagraph, data.insertLabel)
end

-- The story waits for a movement if its record says so, but not for somebody in a hurry.
for kind, move in pairs(Movements) do
  Kinds[kind] = function(data)
    move(view.Group_Stage, data, isSkipping and 0 or data.duration, data.status and stage[PlaceOf(data.index)])
    isMoving = data.isWaitFinish and not isSkipping
    if isMoving then wait = data.duration end
    return isMoving
  end
end

local function End()
  if paragraph.nextParagraph > 0 then return Steps.Play(paragraph.nextParagraph) end
  if not isOver then
    isOver = true
    onEnd()
  end
end

local function Advance()
  while #queue > 0 do
    current = table.remove(queue, 1)
    local play = Kinds[current.mod]
    if play and play(current) then return end
  end
  End()
end

function Steps.Begin(panel, reader, ended)
  view, stage, read, onEnd, isOver, isSkipping, isMoving, passed = panel, panel.Group_Stage.Group_View, reader, ended, false, false, false, nil
  stage.self:SetLocalScale(1, 1, 1)
  stage.self:SetAnchoredPosition(CS.Engine.Vector2(0, 0))
  HideSpeakers()
  for _, name in ipairs { "Skel_Left", "Skel_Middle", "Skel_Right" } do stage[name]:SetActive(false) end
  view.Group_Speech.self:SetActive(false)
  view.Group_Answers.self:SetActive(false)
end

function Steps.Play(id, label)
  queue, paragraph = read(id, label)
  view.Btn_Skip.self:SetActive(not paragraph.isBanSkip)
  Advance()
end

function Steps.Update()
  if wait > 0 then wait = wait - 1 / 60 end
  if isMoving and wait <= 0 then
    isMoving = false
    Advance()
  end
end

-- A click ends the typing first, then goes on.
function Steps.Next()
  if isOver or wait > 0 or view.Group_Answers.self.Owner.Active then return end
  if isTyping then return view.Group_Speech.Txt_Words:CompleteTween() end
  if lines and line < #lines then
    line = line + 1
    return ShowLine()
  end
  Advance()
end

function Steps.Answer(answer)
  view.Group_Answers.self:SetActive(false)
  view.Btn_Skip.self:SetActive(not paragraph.isBanSkip)
  Manager("PlotManager"):SetSelection(current.id or 0, current.name, answer)
  InsertParagraph(current["paragraph_" .. answer], current["parg_" .. answer])
  InsertRows(current["plotList_" .. answer])
  isSkipping = false
  Advance()
end

-- Goes on to the next question, or to the end.
function Steps.Skip()
  if isOver or view.Group_Answers.self.Owner.Active then return end
  view.Group_Speech.Txt_Words:CompleteTween()
  isSkipping, isMoving, wait = true, false, 0
  if lines then passed = { contextList = lines, isReplaceName = current.isReplaceName, replaceType = current.replaceType } end
  Advance()
end

return Steps
