local Backstage = require "UIDialog/Backstage"

-- The people on the stage of a story. Places are numbered from the left: 1 to 5 are visible, 0 and 6 lie beside the stage.
local People = {}

local tweens = CS.Engine.Tweens

local step, beside, floor = 280, 1280, -450

-- The speaker is drawn a little larger.
local near, far = 1, 0.9

-- The figures' faces by number; painted portraits have their own.
local faces = { "face_glad", "face_hurt", "face_firm", "face_talk", "face_blink" }
local colors = { Darken = "#6f7796", Brighten = "#ffffff" }
local shakes = { ShakeLeftRight = { 18, 0 }, ShakeUpDown = { 0, 18 } }

-- The unused groups of the stage, the people who are present, and those who are fading out
local free, present, leaving
local speaker

local function X(place) return place < 1 and -beside or place > 5 and beside or (place - 3) * step end

-- The picture of a record's person: a figure or a painted portrait
local function Look(data)
  if data.unitViewID then return GetCA(data.unitViewID).skelUrl end
  local view = GetCA(GetCA(data.unitID).viewId)
  local painted = view.plotResList[data.portraitIndex]
  return painted and painted.plotResUrl or view.resUrl
end

local function Find(look)
  for _, person in ipairs(present) do
    if person.look == look then return person end
  end
end

function People.At(place)
  for _, person in ipairs(present) do
    if person.place == place then return person end
  end
end

-- Where the speaker stands in the world; nil if he has left, or isn't on the stage
function People.SpeakersX() return speaker and speaker.group.self.Owner.Position.x end

local function Remove(list, person)
  for index, other in ipairs(list) do
    if other == person then return table.remove(list, index) end
  end
end

local function Fade(person, to, seconds, ease, done)
  if person.fade then person.fade:Kill() end
  person.fade = CS.TweenTools.DOFade(person.group.self.Owner, to, seconds):SetEase(ease or "OutQuad")
  if done then person.fade:OnComplete(done) end
end

local function Free(person)
  if not Remove(leaving, person) then return end
  if person.fade then person.fade:Kill() end
  tweens.Kill(person.group.self.Owner)
  person.group.self:SetActive(false)
  free[#free + 1] = person.group
end

local function Leave(person, seconds, ease)
  if not Remove(present, person) then return end
  if speaker == person then speaker = nil end
  leaving[#leaving + 1] = person
  if seconds <= 0 then return Free(person) end
  Fade(person, 0, seconds, ease, function() Free(person) end)
end

-- People look towards the middle, but those who walk look in their direction.
local function Size(person, seconds, direction)
  local size = person == speaker and near or far
  local isTurned = direction and direction < 0 or not direction and person.place > 3
  person.group.self:SetLocalScale((isTurned and -size or size) * person.scaleX, size * person.scaleY, 1, seconds or 0)
end

local function Act(person, name, isLoop, isNow)
  if person.isFigure then person.group.Skel_Figure:SetAction(name, isLoop, isNow) end
end

local function Walk(person)
  -- Foes only have the second of these animations.
  Act(person, "move", true, true)
  Act(person, "dorm_walk", true, true)
end

local function Paint(person)
  local portrait = person.group.Img_Portrait.self
  portrait:SetSprite(person.look)
  portrait:SetNativeSize()
  portrait:SetAnchoredPosition(CS.Engine.Vector2(0, 0))
  person.faces = {}
end

local function Make(data, look)
  if #free == 0 then Free(leaving[1]) end
  local person = { group = table.remove(free), look = look, isFigure = data.unitViewID ~= nil, scaleX = data.scaleX, scaleY = data.scaleY }
  present[#present + 1] = person
  Backstage.Call(GetCA(data.unitViewID or data.unitID).idCN)
  local group = person.group
  group.self:SetActive(true)
  group.Skel_Figure:SetActive(person.isFigure)
  group.Img_Portrait.self:SetActive(not person.isFigure)
  if person.isFigure then
    Wardrobe.Show(group.Skel_Figure, look, "stand", nil, GetCA(data.unitViewID).skin)
    group.Skel_Figure:SetFace("")
    group.Skel_Figure:SetColor(data.colorStr)
  else
    Paint(person)
    group.Img_Portrait.self:SetColor(data.colorStr)
  end
  return person
end

local function SetFace(person, index)
  if person.isFigure then return person.group.Skel_Figure:SetFace(faces[index] or "") end
  local face, own = person.group.Img_Portrait.Img_Face, person.faces[index]
  face:SetActive(own ~= nil)
  if not own then return end
  face:SetSprite(own.face)
  face:SetNativeSize()
end

-- Shows a portrait's face as the record says. Each record can bring faces, also for a portrait that came without.
local function Face(person, data)
  if #data.faces > 0 then
    person.faces = data.faces
    person.group.Img_Portrait.Img_Face:SetAnchoredPosition(CS.Engine.Vector2(data.faceX, data.faceY))
  end
  SetFace(person, data.faceIndex)
end

local function Order(person, isTop)
  person.isTop = isTop or person.isTop
  person.group.self.Owner:SetAsLastSibling()
  for _, other in ipairs(present) do
    if other.isTop then other.group.self.Owner:SetAsLastSibling() end
  end
end

-- Moves a person to a place; returns how long that takes.
local function Go(person, place, x, y, seconds, ease, whenThere)
  local owner = person.group.self.Owner
  local other = People.At(place)
  if other and other ~= person then Leave(other, math.min(seconds, 0.3)) end
  local way = x - owner.LocalPosition.x
  person.place = place
  tweens.Kill(owner)
  local function Arrive()
    Size(person)
    if place < 1 or place > 5 then return Leave(person, 0) end
    whenThere()
  end
  if seconds <= 0 or way == 0 and y == owner.LocalPosition.y then
    owner.LocalPosition = CS.Engine.Vector3(x, y, 0)
    Arrive()
    return 0
  end
  Size(person, 0, way)
  tweens.MoveLocal(owner, CS.Engine.Vector3(x, y, 0), seconds):SetEase(ease):OnComplete(Arrive)
  return seconds
end

-- Starts a person's action at the new place, perhaps after another one that prepares it
local function Begin(person, data, seconds)
  local name = data.aniName and data.aniName ~= "" and data.aniName or "stand"
  if not data.prepareAniName or data.prepareAniName == "" or seconds <= 0 then return Act(person, name, data.isLoop, true) end
  local frames = data.prepareAniDuration
  Act(person, data.prepareAniName, frames > 0, true)
  if frames <= 0 then return Act(person, name, data.isLoop, false) end
  tweens.After(frames / 60, function() Act(person, name, data.isLoop, true) end, person.group.self.Owner)
end

function People.Begin(stage)
  free, present, leaving, speaker = {}, {}, {}, nil
  for index = 9, 1, -1 do
    local group = stage.Group_People["Group_Speaker_00" .. index]
    tweens.Kill(group.self.Owner)
    group.self:SetActive(false)
    free[#free + 1] = group
  end
end

function People.Clear(seconds)
  for index = #present, 1, -1 do Leave(present[index], seconds) end
end

-- Brings a person onto the stage, or moves one who is there; returns how long that takes. "pace" turns a record's seconds into real ones.
function People.Enter(data, pace)
  local look, fade = Look(data), data.exchangeEffect == "Null" and 0 or pace(data.fadeDuration)
  local person = Find(look)
  if data.onlySetFadeOut then
    if person then Leave(person, fade, data.fadeEase) end
    return fade
  end
  local isNew = not person
  local before = People.At(data.toIndex)
  if before and before ~= person then Leave(before, fade, data.fadeEase) end
  person = person or Make(data, look)
  Order(person, data.alwaysTop)
  if not person.isFigure then Face(person, data) end
  local owner = person.group.self.Owner
  owner.LocalPosition = CS.Engine.Vector3(X(data.fromIndex) + data.fromOffsetX, floor + data.fromOffsetY, 0)
  if isNew then
    person.group.self:SetAlpha(data.exchangeEffect == "Fadein" and fade > 0 and 0 or 1)
    Fade(person, 1, data.exchangeEffect == "Fadein" and fade or 0, data.fadeEase)
  end
  local seconds = pace(data.duration)
  local lasts = Go(person, data.toIndex, X(data.toIndex) + data.toOffsetX, floor + data.toOffsetY, seconds, data.ease, function() Begin(person, data, seconds) end)
  if lasts > 0 then Walk(person) end
  return math.max(lasts, isNew and fade or 0)
end

-- Shows the speaker of a line, with the pose that the record names.
function People.Speak(data, offset)
  local look = Look(data)
  local person, before = Find(look), speaker
  if not person then
    local other = People.At(data.toIndex)
    if other then Leave(other, 0.2) end
    person = Make(data, look)
    person.place = data.toIndex
    person.group.self.Owner.LocalPosition = CS.Engine.Vector3(X(data.toIndex) + data.toOffsetX, floor + data.toOffsetY, 0)
    person.group.self:SetAlpha(0)
    Fade(person, 1, 0.2)
  end
  if offset then
    person.scaleX, person.scaleY = data.scaleX * offset.scaleX, data.scaleY * offset.scaleY
    person.group.self.Owner.LocalPosition = CS.Engine.Vector3(X(person.place) + data.toOffsetX + offset.offsetX, floor + data.toOffsetY + offset.offsetY, 0)
  end
  speaker = person
  Order(person)
  if before and before ~= person then Act(before, "stand", true, false) end
  if not person.isFigure then
    Face(person, data)
  elseif data.aniName ~= "" then
    Act(person, data.aniName, data.isLoop, true)
    if not data.isLoop then Act(person, "stand", true, false) end
  end
  for _, other in ipairs(present) do Size(other, 0.2) end
end

function People.Move(data, pace)
  local person = People.At(data.portraitIndex)
  if not person then return 0 end
  local to = data.targetPortraitIndex
  local lasts = Go(person, to, X(to) + data.offsetX, floor + data.offsetY, pace(data.duration), data.ease, function() Act(person, "stand", true, true) end)
  if lasts > 0 then Walk(person) end
  return lasts
end

-- Darkens, brightens or shakes a person
function People.SetState(data, pace)
  local person, seconds = People.At(data.index), pace(data.duration)
  if not person then return 0 end
  local color = colors[data.status]
  if not color then
    local x, y = table.unpack(shakes[data.status])
    if seconds > 0 then CS.TweenTools.DOShakePosition(person.isFigure and person.group.Skel_Figure.Owner or person.group.Img_Portrait.self.Owner, seconds, x, y, 0, 0, nil) end
  elseif person.isFigure then
    person.group.Skel_Figure:SetColor(color, seconds)
  else
    CS.TweenTools.ImageDOColorCallback(person.group.Img_Portrait.self, color, seconds, nil)
  end
  return seconds
end

function People.SetFace(data)
  local person = People.At(data.portraitIndex)
  if person then SetFace(person, data.faceIndex) end
end

function People.Act(data)
  local person = People.At(data.posIndex)
  if person then Act(person, data.aniName, data.isLoop, data.isChangeImmediately) end
end

return People
