-- Plays the log's records. The screen's own music waits until the page is turned.
local Gramophone = { template = "Record" }

-- Seconds from the movement of the needle to the first note, and the record's revolutions per second
local silence, speed = 1.2, 0.55

-- The piece on the turntable, the position in it, and the seconds until the needle is down; nil while it is up
local music, place, wait = nil, 0, nil
local isPlaying, isHeld, angle = false, false, 0

local function Sounds() return Manager("SoundManager") end

local function Clock(seconds) return string.format("%d:%02d", math.floor(seconds / 60), math.floor(seconds) % 60) end

local function ShowPlace(view, length)
  if not isHeld then view.Slider_Place.self:SetSliderValue(place / length) end
  view.Txt_Time:SetText(Clock(place) .. " / " .. Clock(length))
end

local function ShowSign(view) view.Btn_2.Img_Sign:SetSprite(isPlaying and "icons/pause" or "icons/play") end

function Gramophone.show(view, page)
  local record = GetCA(page.subjectId)
  view.Group_Words.Txt_Kind:SetText(Log.Heading(page))
  view.Group_Words.Txt_Name:SetText(record.name)
  view.Group_Words.Txt_Words:SetText("")
  view.Btn_2.Img_Sign:SetSprite("icons/play")
  view.Slider_Place.self:SetSliderValue(0)
  view.Txt_Time:SetText(Clock(0) .. " / " .. Clock(record.time))
end

local function Sound(view)
  music:Pause(false, place)
  view.VisualMusic_Bars.self:Visual(music.audioSource)
end

function Gramophone.rest(view, page)
  place, isHeld = 0, false
  local length = GetCA(page.subjectId).time
  view.Slider_Place.self:SetSliderEvent(function(_, share)
    if isHeld then place = share * length end
  end, function() isHeld = true end, function()
    isHeld = false
    if isPlaying and not wait then Sound(view) end
  end)
end

function Gramophone.click(view)
  isPlaying = not isPlaying
  PlaySound(isPlaying and "needle_down" or "needle_up")
  ShowSign(view)
  if isPlaying then
    Sounds():PauseBGM(true)
    wait = silence
  else
    wait = nil
    if music then music:Pause(true, place) end
  end
end

local function Begin(view, page)
  wait = nil
  if not music then
    music = Sounds():CreateBM(page.subjectId)
    music:Play(place)
  end
  Sound(view)
end

function Gramophone.update(view, page)
  local step = CS.Engine.Clock.Step
  if isPlaying then
    angle = (angle - 360 * speed * step) % 360
    view.Img_Disc:SetRotate(angle)
  end
  if wait then
    wait = wait - step
    if wait <= 0 then Begin(view, page) end
  elseif isPlaying and not isHeld then
    place = music.audioSource.Time
  end
  ShowPlace(view, GetCA(page.subjectId).time)
end

function Gramophone.leave(view)
  if isPlaying then PlaySound("needle_up") end
  if music then music:Stop() end
  music, wait, isPlaying = nil, nil, false
  ShowSign(view)
  Sounds():PauseBGM(false)
end

return Gramophone
