-- What stands beside the line: hush pools, old adits, people who wave, and sights. ServerData.wayside stores what has happened to them.
Wayside = {}

local poolOil = 15

local function Trains() return Manager("TrainManager") end
local function Sessions() return Manager("MapSessionManager") end
local function Oil() return Config().goldItemId end

Saves.Keep("wayside", { pools = { "boolean" }, adits = { "number" }, pins = { "boolean" }, flags = { {} }, gifts = { "boolean" } })

local function Data() return PlayerData.ServerData.wayside end

local function Key(area, index) return area .. ":" .. math.floor(index) end

local function Event(name) return FindRecord("AFKEventFactory", name) end

local function Found(text, id, num)
  PlaySound("reward")
  PlayerData.Give(id, num)
  CommonTips.Got(id, num, text)
end

-- Gifts from scripts, each of them only once under its name
function Wayside.HasGiven(name) return Data().gifts[name] == true end

-- Gives the player a number of items, which are found by their record's name, and shows a note
function Wayside.Give(name, thing, number)
  if Wayside.HasGiven(name) then return end
  Data().gifts[name] = true
  Found("Journey/Look", FindRecord("ItemFactory", thing), number)
end

-- The action that ends a stop beside the line: the train drives on, unless the player had halted it before.
local function GoOn() return Journey.Stands() and function() end or Journey.Drive end

-- Opens a prompt about an event while the train brakes
local function Ask(event, goOn, question)
  local record = GetCA(event)
  question.title, question.text, question.no = record.name, question.text or record.eventDescribe, Text("Journey/LeaveIt")
  question.onNo, question.isSudden = goOn, true
  CommonTips.Ask(question)
end

local function ShowPools(line)
  local click = {}
  for index in ipairs(GetCA(line.areaId).ClickEventPosList) do
    click[tostring(index - 1)] = tostring(Event(Data().pools[Key(line.areaId, index - 1)] and "潭边的灯" or "静默潭"))
  end
  Trains():SetPolluteData { { areaId = line.areaId, click = click } }
end

local function ShowAdits(line)
  local click = {}
  for index in ipairs(GetCA(line.areaId).ClickDungeonEventPosList) do
    click[tostring(index - 1)] = { id = Event("旧坑道"), num = Data().adits[Key(line.areaId, index - 1)] or 0 }
  end
  Trains():SetDungeonData { { areaId = line.areaId, click = click } }
end

local function ShowSight(path, place) Trains():GetHomeLinePollutePathObj(path, "Sights", place.pos_x, place.pos_y, place.pos_z, 60) end

-- A person who has been thanked stays, and can't be clicked any more.
local function ShowPeople(line, trip)
  local click = {}
  if trip.hasMet then
    ShowSight("Road/Wayside/Waver", GetCA(line.peopleId, "ListFactory").clickEventList[1])
  else
    click[line.peopleId .. ":0"] = tostring(Event("路边的人"))
  end
  Trains():SetResidentData { { areaId = line.areaId, click = click } }
end

-- The bellman on the bridge of signals stays when the player has paid him.
function Wayside.ShowBellman(trip)
  if trip.paid == Event("信号桥上的敲钟人") then Trains():SetHomeLinePolluteEffect("SignalBridge(Clone)", "Bellman") end
end

-- Shows everything beside a line. The sights remain, but their pins are removed when the train leaves.
function Wayside.Arrange(line, trip)
  if line.areaId > 0 then
    ShowPools(line)
    ShowAdits(line)
    for _, row in ipairs(GetCA(line.areaId).sightList) do ShowSight(SignalBox.Outside(row.path), row) end
    Wayside.ShowBellman(trip)
  end
  if line.peopleId > 0 then ShowPeople(line, trip) end
  for _, row in ipairs(line.mapNeedleList) do Sessions():SetGlobalNeedle(row.id) end
end

-- The pin at which the train has stopped, until its record runs, and the steps until then: the player first sees why the train stands.
local halted, pause

-- Whether the train is to run past a lamp of the player's own: the program brakes after every click, and only then can it drive on.
local isPassing

function Wayside.Leave()
  halted, isPassing = nil, false
  Trains():CleanPolluteEffect()
  Sessions():ClearSessions()
  Sessions():ClearGlobalNeedles()
end

-- The train stops at each pin on the rails only once per player.
function Wayside.IsKnown(event) return Data().pins[tostring(event)] == true end

-- Until the record runs nobody drives on, and a view that the train was on its way to closes.
function Wayside.Halt(event)
  halted, pause = event, 70
  Journey.Hold(function() end, function() return halted ~= nil end)
end

-- Whether the player has been at a sight, which its view stores as a flag
function Wayside.HasSeen(view)
  local event = GetCA(GetCA(view).onEnterId)
  local flag, flags = event.opes[1], Data().flags[event.group]
  return flags ~= nil and flags[flag.flagKey] == flag.flagValue
end

-- Runs the record of a pin on the rails. The pin counts as known at its end, so that a player who leaves the train before is stopped again.
local function Open()
  local event = halted
  halted = nil
  Trains():NeedleEventFinish()
  Sessions():ApplyProduct(GetCA(event).triggerOrder, GetCA(event).triggerArgs, function()
    Data().pins[tostring(event)] = true
    PlayerData.Save()
  end, nil, nil)
end

-- Called repeatedly while the journey is shown
function Wayside.Watch()
  if isPassing then
    isPassing = false
    Journey.Drive()
  end
  if not halted then return end
  if pause > 0 then pause = pause - 1 elseif not Journey.IsCovered() then Open() end
end

-- After a fight in an adit
function Wayside.Deeper(key) Data().adits[key] = (Data().adits[key] or 0) + 1 end

-- The light spreads when a pool is cleared: a lamp stays there.
function Train.PolluteClickEvent(event, index, area)
  if event == Event("潭边的灯") then
    CommonTips.Note { text = Text("Journey/StillLit"), icon = "icons/lamp" }
    isPassing = isPassing or not Journey.Stands()
    return
  end
  local goOn = GoOn()
  Ask(event, goOn, {
    cost = { id = Oil(), num = poolOil },
    yes = Text("Journey/Pour"),
    onYes = function()
      if PlayerData.Num(Oil()) < poolOil then
        CommonTips.Note { text = Text("Journey/NoOil"), isBad = true }
      else
        PlayerData.Give(Oil(), -poolOil)
        Data().pools[Key(area, index)] = true
        Found("Journey/Poured", Config().premiumItemId, 3)
        ShowPools(Journey.Line())
      end
      goOn()
    end,
  })
end

function Train.DungeonClickEvent(event, index, area)
  local key, level = Key(area, index), nil
  for _, row in ipairs(GetCA(event).levelList) do
    if row.count <= (Data().adits[key] or 0) then level = row.id end
  end
  Ask(event, GoOn(), {
    text = GetCA(event).eventDescribe .. "\n" .. Battles.Advice(GetCA(level)),
    yes = Text("Journey/GoIn"), onYes = function() Journey.Fight(level, { adit = key }) end,
  })
end

function Train.ClickLevelEvent(event)
  local line, trip, goOn = Journey.Line(), PlayerData.ServerData.trip, GoOn()
  local person = GetCA(line.peopleId, "ListFactory")
  -- The train must stand until the talk is over.
  Journey.Halt()
  CommonTips.Ask {
    title = GetCA(event).name, text = person.words, isSpoken = true, yes = Text("Journey/Thanks"),
    onYes = function()
      trip.hasMet = true
      Found("Journey/Given", person.itemId, person.num)
      ShowPeople(line, trip)
      goOn()
    end,
  }
end

-- The pin of a view that can be used only once disappears after its find has been taken.
function MapNeedleData.CheckNeedleShow(id) return not (GetCA(id).justOnce and Data().pins[tostring(id)]) end

function MapNeedleData.NeedClickCheck(id)
  local pin = GetCA(id)
  if not pin.justOnce or Data().pins[tostring(id)] then return end
  Data().pins[tostring(id)] = true
  for _, row in ipairs(pin.needleAward) do Found("Journey/Look", row.id, row.num) end
end

-- Stores the flags of views, in groups
function MapEventController.SetFlag(sid, id)
  local event, flags = GetCA(id), Data().flags
  if event.removeGroup or not flags[event.group] then flags[event.group] = {} end
  for _, row in ipairs(event.opes) do flags[event.group][row.flagKey] = row.flagValue end
  PlayerData.Save()
  Sessions():ProtocolCallback(sid, "SetFlag", Json.encode(flags[event.group]))
end

-- The value of a flag, or nil
function Wayside.Flag(group, key) return (Data().flags[group] or {})[key] end

function MapEventController.GetGroup(sid, group) Sessions():ProtocolCallback(sid, "GetGroup", Json.encode(Data().flags[group] or {})) end
