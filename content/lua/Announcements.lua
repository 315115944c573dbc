-- The announcement at a station when the train comes in: a chime, the station's own notes, and a guard whose words can't be
-- understood. The program ends it when a screen opens.
Announcements = {}

local function Sounds() return Manager("SoundManager") end

function Announcements.Begin(station)
  Sounds():PlaySoundList { FindRecord("SoundFactory", "station_chime"), station.chimeId, FindRecord("SoundFactory", "announcement") }
  CommonTips.Note { text = Text("Journey/Announced", station.name), icon = "icons/journey", isHeard = true }
end

-- If one sound can't be played, the announcement never finishes by itself; the rest is dropped here.
function Announcements.End()
  Sounds():PlaySoundList(nil)
  Sounds().IsPlayTrainSound = false
end
