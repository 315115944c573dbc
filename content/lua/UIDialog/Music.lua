-- The music and sounds of a story. The music that played before it returns at its end.
local Music = {}

-- The music before the story, the story's own, and all sounds that it has begun
local before, own, playing

local function Sounds() return Manager("SoundManager") end

function Music.Begin() before, own, playing = Sounds().MusicId, nil, {} end

-- Starts a sound, at once or softly, or fades out one that the story has started.
function Music.Play(data, pace)
  local sound = playing[data.soundId]
  if data.switchType == "FadeOut" then
    local seconds = pace(data.duration)
    if not sound then return seconds end
    CS.Engine.Tweens.Value(sound:GetVolume(), data.minVolume, seconds, function(volume)
      if playing[data.soundId] == sound then sound:SetVolume(volume) end
    end):OnComplete(function()
      if data.minVolume <= 0 and playing[data.soundId] == sound then sound:Stop() end
    end)
    return seconds
  end
  sound = Sounds():CreateSound(data.soundId, "")
  if not sound then return 0 end
  playing[data.soundId] = sound
  sound:SetEndCallBack(function() playing[data.soundId] = nil end)
  sound:Play()
  if Sounds().MusicId == data.soundId then own = data.soundId end
  if data.switchType ~= "FadeIn" then return 0 end
  local seconds = pace(data.fadeInDuration)
  CS.Engine.Tweens.Value(0, data.fadeInVolume, seconds, function(volume)
    if playing[data.soundId] == sound then sound:SetVolume(volume) end
  end)
  return seconds
end

function Music.End()
  if own and before > 0 and Sounds().MusicId == own then PlaySound(before) end
  own = nil
  Sounds():PauseBGM(false)
end

return Music
