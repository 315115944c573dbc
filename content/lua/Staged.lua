-- Short staged scenes at stations, and how often the player has been there: records of TimeLineFactory
Staged = {}

Saves.Keep("visits", { count = { "number" }, seen = { "boolean" } })

-- Staged scenes are placed so high that no other camera sees them.
local height, distance = 3000, 154.6

local function Data() return PlayerData.ServerData.visits end

-- How often the player has come to this station, including the first day
function Staged.Visits() return Data().count[tostring(PlayerData.ServerData.station)] or 0 end

-- The scene to show at this station, or nil. It comes after the announcement, and only once the player has seen the platform, and nothing
-- else, for a while.
local due, start, watched
local announcement, pause = 8, 1.5
WithEachPlayer(function() due, start, watched = nil, 0, 0 end)

local function IsNew(scene) return PlayerData.IsNew(scene.idCN) and not Data().seen[scene.idCN] end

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
      local isNew, actor = IsNew(scene), CS.Engine.World.Find(scene.actor)
      if isNew and data.count[station] >= scene.visit then due = scene end
      if actor then actor:SetActive(isNew) end
    end
  end
end

-- Whether the train stands, and the player has nothing else on the screen
local function IsQuiet()
  return not PlayerData.ServerData.trip and not Manager("LoadingManager").isLoading and Panels():IsOnTop "UI/MainUI/MainUI"
end

-- Called repeatedly while the platform is shown. What the last visit has left untold comes first.
function Staged.Watch()
  local now, isQuiet = CS.Engine.Clock.Now, IsQuiet()
  if isQuiet and PlayerData.ServerData.sequel then
    return Told.GoOn(function(found)
      PlaySound "main"
      if #found > 0 then CommonTips.Note { text = Text("Battle/Brought", NameThings(found)), icon = "icons/bag" } end
    end)
  end
  if not isQuiet or now > watched + pause then start = math.max(start, now + pause) end
  watched = now
  if not due or now < start then return end
  Told.Once(due.idCN, function(whenOver) Panels():Open("UI/Staged/Staged", tostring(due.id), whenOver) end, Staged.Arrive)
end

local function ShowCamera(isOn)
  Manager("TimeLineCameraManager"):SetActive(isOn, "", 0, height, -distance, 0, 4, "", "", "", "Station/TimelineCamera", "", false)
  Manager("MainManager"):SetEnvirmentCamera(not isOn)
end

-- A stopped scene still reports its remaining sounds and words, which must not be played then.
local isPlaying = false

-- The action runs at the scene's end, or the given number of seconds earlier.
function Staged.Play(scene, whenOver, early)
  isPlaying = true
  ShowCamera(true)
  local scenes = Manager "TimelineManager"
  scenes:AddTimeLine(scene.id, scene.path, CS.Engine.Vector3(0, height, 0), whenOver)
  if early then scenes:SetTimeLineTimeCallback(scene.path, scenes:GetTimeLineByPath(scene.path).duration - early, whenOver) end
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
end
