-- What a player learns once in a life: what a level has to say the first time, then each foe's trick where it is first seen.
-- A level's own lessons come before these, and until it is won.
Lessons = {}

-- Whether the present fight teaches, and whether the next one will: only one that the player has gone into, and none that he watches or shares
local teaches, isExpected, isListening = false, false, false

-- Those that come once, by their ids
local once = {}

function Lessons.Expect() isExpected = true end

local function Add(lesson)
  if lesson <= 0 or not PlayerData.IsNew(lesson) then return end
  once[lesson] = true
  Manager("GuildanceManager"):CreateGuildance(lesson)
end

-- Goes on with what is still new, once no other lesson is under way
local function GoOn()
  local underWay = Manager("GuildanceManager").lastGuildanceList
  if underWay.Count > 0 then return end
  Add(GetCA(Battles.level).onceLessonId)
  if underWay.Count > 0 then return end
  for _, foe in ipairs(Log.Standing()) do
    if foe.num >= foe.page.crowd then Add(foe.page.onceLessonId) end
  end
end

-- A wave's own lessons begin just after the wave.
local function MeetWave()
  if teaches then CS.OEF.Instance:DelayCall(0, GoOn) end
end

local function NoteDown()
  if not teaches then return end
  local ended = Manager("GuildanceManager").excutedGuildanceID
  local lesson = ended[ended.Count - 1]
  if once[lesson] then PlayerData.See(lesson) end
  GoOn()
end

-- A fight's screen is there. Listeners outlive the fight.
function Lessons.Begin()
  teaches, isExpected = isExpected, false
  if isListening then return end
  isListening = true
  local events, event = Manager("EventManager"), CS.Enum_Event
  events:AddListener(event.BattleStatus_BattleStart, MeetWave)
  events:AddListener(event.GuildanceCondition_Guildance, NoteDown)
end
