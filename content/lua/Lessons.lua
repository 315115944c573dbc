-- Lessons that a player gets once: those of a level, then each foe's trick in the fight where it first appears.
-- A level's own lessons come first, and repeat until the level is won.
Lessons = {}

-- Whether the present fight has lessons, and whether the next one will: only the player's own fights do, not those that are watched or shared
local teaches, isExpected, isListening = false, false, false

-- The lessons of this fight that come only once, by their ids and by those of the lessons that end them
local once = {}

function Lessons.Expect() isExpected = true end

local function Add(lesson)
  if lesson <= 0 or not PlayerData.IsNew(lesson) then return end
  once[lesson] = lesson
  Manager("GuildanceManager"):CreateGuildance(lesson)
end

-- What it means that a foe gathers itself. Any foe may be the first to do so. The lesson hands out one of Tam's cards.
local gathering, tam = 20300111, 10000004

-- How to play a card. Each fight teaches it until one is won: the next try may be weeks later.
local playing = 20300001
local function IsNewcomer() return PlayerData.IsAboard() and not PlayerData.HasWon() end

-- Starts the next new lesson, unless another one is under way that the player still needs. Before a fight there are no cards to teach with.
local function GoOn()
  if Manager("BattleControlManager").currentState ~= CS.BattleControlManager.State.Fight then return end
  local lessons = Manager "GuildanceManager"
  local underWay = lessons.lastGuildanceList
  if underWay.Count > 0 and not PlayerData.IsNew(underWay[0].ca.id) then lessons:ClearGuildance() end
  if underWay.Count == 0 and IsNewcomer() then Add(playing) end
  if underWay.Count > 0 then return end
  Add(GetCA(Battles.level).onceLessonId)
  if underWay.Count == 0 then
    for _, foe in ipairs(Log.Standing()) do
      if foe.num >= foe.page.crowd then Add(foe.page.onceLessonId) end
    end
  end
  -- A level's lesson may wait for the first card, but a heavy blow doesn't.
  if Squads.Goes(Battles.level, tam) then Add(gathering) end
end

-- A wave's own lessons begin just after the wave.
local function MeetWave()
  if teaches then CS.OEF.Instance:DelayCall(0, GoOn) end
end

-- The lesson that another one starts with its last step, or nil
local function Sequel(lesson)
  local steps = GetCA(lesson).orderList
  return #steps > 0 and GetCA(steps[#steps].orderID).guildanceID or nil
end

-- A lesson may leave its page to a sequel. Only the end of that counts, since the fight may end first.
local function NoteDown()
  if not teaches then return end
  local ended = Manager("GuildanceManager").excutedGuildanceID
  local lesson = ended[ended.Count - 1]
  local first = once[lesson]
  local sequel = first and Sequel(lesson)
  if sequel then once[sequel] = first elseif first then PlayerData.See(first) end
  GoOn()
end

-- A player who has asked for a new hand needs no lesson about that.
function Lessons.KnowNewHand()
  PlayerData.See(20300004)
  if teaches then GoOn() end
end

-- Called when a fight's screen is ready. The listeners remain after the fight, so they are added only once.
function Lessons.Begin()
  teaches, isExpected, once = isExpected, false, {}
  if teaches and IsNewcomer() then PlayerData.ServerData.seen[tostring(playing)] = nil end
  if isListening then return end
  isListening = true
  local events, event = Manager("EventManager"), CS.Enum_Event
  events:AddListener(event.BattleStatus_BattleStart, MeetWave)
  events:AddListener(event.GuildanceCondition_Guildance, NoteDown)
end
