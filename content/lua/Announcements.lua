-- What is to be heard at a station when the train comes in: a chime, the station's own notes, and a guard whom nobody
-- understands. The program ends it when a screen opens.
Announcements = {}

local function Sounds() return Manager("SoundManager") end

function Announcements.Begin(station)
  Sounds():PlaySoundList { FindRecord("SoundFactory", "station_chime"), station.chimeId, FindRecord("SoundFactory", "announcement") }
  CommonTips.Note { text = Text("Journey/Announced", station.name), icon = "icons/journey" }
end

-- A sound that couldn't be played leaves the announcement unfinished; nobody waits for the rest.
function Announcements.End()
  Sounds():PlaySoundList(nil)
  Sounds().IsPlayTrainSound = false
end
