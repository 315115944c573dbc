-- Short staged scenes at stations, and how often the player has been there: records of TimeLineFactory
Staged = {}

Saves.Keep("visits", { count = { "number" }, seen = { "boolean" } })

-- Staged scenes are placed so high that no other camera sees them.
local height, distance = 3000, 154.6

local function Data()
  local data = PlayerData.ServerData
  data.visits = data.visits or { count = {}, seen = {} }
  return data.visits
end

-- How often the player has come to this station, including the first day
function Staged.Visits() return Data().count[tostring(PlayerData.ServerData.station)] or 0 end

-- The scene to show at this station, or nil, and its start time: the announcement comes first.
local due, start
local announcement = 8
WithEachPlayer(function() due = nil end)

-- Called when the player is at a station; counts as a visit if the last one was at another station.
function Staged.Arrive()
  local data, station = Data(), tostring(PlayerData.ServerData.station)
  if data.last ~= station then
    data.last, data.count[station] = station, (data.count[station] or 0) + 1
    PlayerData.Save()
  end
  due, start = nil, CS.Engine.Clock.Now + announcement
  for _, scene in ipairs(Records "TimeLineFactory") do
    if scene.stationId == PlayerData.ServerData.station then
      local isSeen, actor = data.seen[scene.idCN] == true, CS.Engine.World.Find(scene.actor)
      if not isSeen and data.count[station] >= scene.visit then due = scene end
      if actor then actor:SetActive(not isSeen) end
    end
  end
end

-- Called repeatedly while the platform is shown
function Staged.Watch()
  if not due or CS.Engine.Clock.Now < start or Panels():IsPanelOpened "UI/Dialog/Dialog" then return end
  Panels():Open("UI/Staged/Staged", tostring(due.id))
  due = nil
end

local function ShowCamera(isOn)
  Manager("TimeLineCameraManager"):SetActive(isOn, "", 0, height, -distance, 0, 4, "", "", "", "Station/TimelineCamera", "", false)
  Manager("MainManager").cam:SetActive(not isOn)
end

-- A stopped scene still reports its remaining sounds and words, which must not be played then.
local isPlaying = false

function Staged.Play(scene, whenOver)
  isPlaying = true
  Data().seen[scene.idCN] = true
  PlayerData.Save()
  ShowCamera(true)
  local scenes = Manager "TimelineManager"
  scenes:AddTimeLine(scene.id, scene.path, CS.Engine.Vector3(0, height, 0), whenOver)
  for _, row in ipairs(scene.soundList) do
    scenes:SetTimeLineTimeCallback(scene.path, row.time, function()
      if isPlaying then PlaySound(GetCA(row.sound).idCN) end
    end)
  end
end

-- Releases the scene and its camera
function Staged.Close(scene)
  isPlaying = false
  ShowCamera(false)
  Manager("TimelineManager"):CompleteRemoveTimeLine(scene.path)
  Staged.Arrive()
end
