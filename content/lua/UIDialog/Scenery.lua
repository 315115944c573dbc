-- The steps of a story that change the scenery: places, films, the curtain, things that are shown.
-- Each function gets the record and the story, and returns the seconds that it takes, or true if the story is continued from elsewhere.
local Kinds = {}
local Scenery = { Kinds = Kinds }

local tweens, Vector2 = CS.Engine.Tweens, CS.Engine.Vector2

-- The distance from the stage's middle to its edge, and between two places
local halfWidth, step = 960, 280
local curtainSeconds, thingSize = 0.9, 360

Kinds["背景"] = function(data, story)
  local place, figure = story.stage.Img_Place, story.stage.Skel_Place
  place:SetActive(data.bgResUrl ~= "")
  if data.bgResUrl ~= "" then place:SetSprite(data.bgResUrl) end
  figure:SetActive(data.skelUrl ~= "")
  if data.skelUrl ~= "" then
    figure:SetData(data.skelUrl, data.animName)
    figure:SetAction(data.animName, data.isLoop, true)
  end
end

Kinds["设置遮罩与背景"] = function(data, story)
  story.view.Img_Shade:SetActive(data.isActiveMask)
  story.stage.Img_Place:SetActive(data.isActiveBg)
end

Kinds["震动"] = function(data, story)
  local seconds = story.pace(data.duration)
  if seconds <= 0 then return end
  if data.isView then
    CS.TweenTools.DOShakePosition(story.stage.self.Owner, seconds, data.x, data.y, 0, 0, nil, data.vibrato):SetEase(data.ease)
  else
    CS.TweenTools.CameraDOShakePosition(seconds, data.x, data.y, 0, 0, nil, data.vibrato)
  end
  return seconds
end

-- Moves the view to one of the places, but never past the edge. An upright window would lose those on the other side.
Kinds["聚焦"] = function(data, story)
  story.focus, story.isUpright = data, CS.Engine.Screen.IsUpright
  local room, seconds = halfWidth * math.max(0, data.zoomRate - 1), story.pace(data.duration)
  local x = story.isUpright and 0 or (3 - data.index) * step * data.zoomRate + data.offsetX
  local seen = story.stage.self.Owner
  tweens.Scale(seen, CS.Engine.Vector3(data.zoomRate, data.zoomRate, 1), seconds):SetEase(data.ease)
  tweens.MoveLocal(seen, CS.Engine.Vector3(math.max(-room, math.min(room, x)), data.offsetY, 0), seconds):SetEase(data.ease)
  return seconds
end

-- Moves the view again when the window becomes upright, or wide.
function Scenery.Refocus(story)
  if story.focus and story.isUpright ~= CS.Engine.Screen.IsUpright then Kinds["聚焦"](story.focus, story) end
end

-- A colour or a picture over the stage; the words above it stay readable.
Kinds["全屏遮罩"] = function(data, story)
  local veil, seconds = story.view.Img_Veil, story.pace(data.duration)
  story.view.Group_Speech.self:SetActive(false)
  veil:SetActive(true)
  veil:SetSprite(data.resPath)
  veil:SetColor(data.resPath ~= "" and "#ffffff" or string.format("#%02x%02x%02x", data.r, data.g, data.b))
  veil:SetAlpha(data.aStart)
  tweens.Fade(veil.Img, data.aEnd, seconds):SetEase(data.ease):OnComplete(function() veil:SetActive(data.aEnd > 0) end)
  return seconds
end

-- Two halves, wide and high enough for every window. A curtain that opens must have been closed before.
Kinds["幕布开关"] = function(data, story)
  local curtain, seconds = story.view.Group_Curtain, story.pace(curtainSeconds)
  local room = curtain.self.Rect.Size
  local width, height, isOpen = room.x / 2 + 60, room.y + 40, data.isOpenMask
  story.view.Group_Speech.self:SetActive(false)
  curtain.self:SetActive(true)
  for name, side in pairs { Img_Left = -1, Img_Right = 1 } do
    local half = curtain[name]
    half:SetSprite "story/curtain"
    half:SetImgWidthAndHeight(width, height)
    local closed, open = side * (width / 2 - 20), side * (width * 1.5 + 40)
    half:SetAnchoredPosition(Vector2(isOpen and closed or open, 0))
    tweens.MoveLocalX(half.Owner, isOpen and open or closed, seconds):SetEase(isOpen and "InOutSine" or "OutSine")
  end
  if isOpen then tweens.After(seconds, function() curtain.self:SetActive(false) end, curtain.self.Owner) end
  return seconds
end

-- A film that the story doesn't wait for runs behind the people; any other one covers them, and is shown only once.
Kinds["视屏播放"] = function(data, story)
  if story.isSkipping() then return end
  local film, isBehind = story.view.Video_Film.self, data.isWaitFinish == false
  story.film = data
  story.stage.Img_Place:SetActive(false)
  film:SetActive(true)
  film:SetIsContinueBGM(data.isContinueBGMAfterPlayOver == true)
  if isBehind then
    film:Play(data.path, data.isLoop, false, data.isPauseBGM, nil, true)
    return
  end
  story.ShowStage(false)
  story.ShowSkip(data.isSkip)
  film:Play(data.path, false, false, data.isPauseBGM, function()
    if story.film ~= data then return end
    story.film = nil
    story.ShowStage(true)
    story.Advance()
  end, true)
  return true
end

function Scenery.EndFilm(story)
  local film = story.film
  story.film = nil
  if film then story.view.Video_Film.self:VideoOver(film.isContinueBGMAfterPlayOver == true) end
end

Kinds["关闭视屏"] = function(_, story) Scenery.EndFilm(story) end

-- A staged scene hides everything else.
Kinds["播放TimeLine"] = function(data, story)
  local scene = GetCA(data.TimeLine)
  if not scene or story.isSkipping() then return end
  story.scene = data
  story.ShowStage(false)
  story.view.Img_Shade:SetActive(false)
  story.ShowSkip(data.isSkip)
  Staged.Play(scene, function()
    if story.scene ~= data then return end
    Scenery.EndScene(story)
    story.Advance()
  end)
  return true
end

function Scenery.EndScene(story)
  local scene = GetCA(story.scene.TimeLine)
  story.scene = nil
  Staged.Close(scene)
  story.view.Img_Shade:SetActive(true)
  story.ShowStage(true)
end

-- Hides an open panel, or shows it again, as the story's end also does.
Kinds["设置UI"] = function(data, story)
  if not Panels():IsPanelOpened(data.path) then return end
  Panels():GetPanel(data.path).Owner:SetActive(data.isActive)
  story.hidden[data.path] = not data.isActive or nil
end

function Scenery.ShowHidden(story)
  for path in pairs(story.hidden) do
    -- A panel that was closed meanwhile stays hidden.
    if Panels():IsPanelOpened(path) then Panels():GetPanel(path).Owner:SetActive(true) end
  end
  story.hidden = {}
end

Kinds["道具展示"] = function(data, story)
  local thing, seconds = story.view.Group_Thing, story.pace(data.duration)
  thing.self:SetActive(true)
  thing.self:SetAnchoredPosition(Vector2(data.offsetX, 120 + data.offsetY))
  thing.Img_Thing:SetSprite(data.itemPath)
  thing.Img_Thing:SetNativeSize()
  local size = thing.Img_Thing:GetSize()
  local share = thingSize / math.max(size.x, size.y)
  thing.Img_Thing:SetImgWidthAndHeight(size.x * share, size.y * share)
  thing.Group_Found.self:SetActive(false)
  thing.self:SetAlpha(0)
  CS.TweenTools.DOFade(thing.self.Owner, 1, seconds / 2)
  thing.self:SetLocalScale(0.8 * data.scaleX, 0.8 * data.scaleY, 1)
  tweens.Scale(thing.self.Owner, CS.Engine.Vector3(data.scaleX, data.scaleY, 1), seconds):SetEase(data.ease)
  story.clues = data.list
  for index = 1, 4 do
    local mark, clue = thing["Btn_Clue_00" .. index], data.list[index]
    mark.self:SetActive(clue ~= nil)
    if clue then
      mark.self:SetAnchoredPosition(Vector2(clue.offsetX, clue.offsetY))
      mark.Txt_Number:SetText(tostring(math.floor(clue.identifier)))
    end
  end
  if #data.list == 0 or story.isSkipping() then return seconds end
  -- The player searches for as long as he likes, and then clicks to continue.
  story.ShowGoOn(-330)
  return true
end

function Scenery.ShowClue(story, index)
  local found = story.view.Group_Thing.Group_Found
  found.self:SetActive(true)
  found.Txt_Words:SetText(story.clues[index].clue)
end

Kinds["关闭道具"] = function(data, story)
  local thing, seconds = story.view.Group_Thing.self, story.pace(data.duration)
  if seconds <= 0 then return thing:SetActive(false) end
  CS.TweenTools.DOFade(thing.Owner, 0, seconds):SetEase(data.ease):OnComplete(function() thing:SetActive(false) end)
  return seconds
end

-- Explains words beside the lines that use them
Kinds["词条提示"] = function(data, story)
  for index, id in ipairs { data.tip01, data.tip02 } do
    local term, record = story.view.Group_Terms["Group_Term" .. index], id > 0 and GetCA(id, "DataFactory")
    term.self:SetActive(record and not story.isSkipping())
    if record then
      term.Txt_Name:SetText(record.name)
      term.Txt_Words:SetText(record.text)
      term.self:SetAnchoredPositionY(120)
      tweens.MoveAnchored(term.self.Rect, Vector2(term.self:GetAnchoredPositionX(), 0), story.pace(0.3)):SetEase "OutCubic"
    end
  end
  story.hasTerms = "new"
end

-- Removes the explanations together with their lines.
function Scenery.TakeTerms(story)
  if story.hasTerms == "read" then
    for index = 1, 2 do story.view.Group_Terms["Group_Term" .. index].self:SetActive(false) end
  end
  story.hasTerms = story.hasTerms == "new" and "read" or nil
end

return Scenery
