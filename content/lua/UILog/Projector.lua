-- Shows a film on its page
local Projector = { template = "Film" }

local isRunning, angle = false, 0

local function Switch(view, isOn)
  isRunning = isOn
  view.Group_Running.self:SetActive(isOn)
  view.Img_Still:SetActive(not isOn)
  view.Video_Film.self:SetActive(isOn)
  view.Btn_1.Txt_Label:SetText(Text(isOn and "Log/StopFilm" or "Log/Watch"))
end

function Projector.show(view, page)
  view.Group_Words.Txt_Kind:SetText(Log.Heading(page))
  view.Group_Words.Txt_Name:SetText(page.name)
  view.Group_Words.Txt_Words:SetText(page.words)
  view.Img_Still:SetSprite(page.picture)
  Switch(view, false)
end

function Projector.click(view, page)
  if Ending.Has(page.film) then
    local before = Manager("SoundManager").MusicId
    Ending.Play(function() PlaySound(before) end, page.film)
  elseif isRunning then
    view.Video_Film.self:VideoOver()
  else
    Switch(view, true)
    view.Video_Film.self:Play(page.film, false, false, true, function() Switch(view, false) end)
  end
end

function Projector.update(view)
  if not isRunning then return end
  angle = (angle - 3) % 360
  view.Img_Reel:SetRotate(angle)
end

function Projector.leave(view)
  if isRunning then view.Video_Film.self:VideoOver() end
end

return Projector
