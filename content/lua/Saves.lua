-- Checks stored player data, which may be damaged or written by a later version, and keeps what this version can read.
Saves = Saves or { shapes = {}, sieves = {} }

-- Whether a value looks as it should. A shape is the name of a type, { shape } for all values of a list, or the shapes of some fields by their names.
function Saves.Fits(value, shape)
  if type(shape) == "function" then return shape(value) end
  if type(shape) == "string" then return type(value) == shape end
  if type(value) ~= "table" then return false end
  if not shape[1] then
    for name, each in pairs(shape) do
      if not Saves.Fits(value[name], each) then return false end
    end
    return true
  end
  for _, each in pairs(value) do
    if not Saves.Fits(each, shape[1]) then return false end
  end
  return true
end

-- The shape of an optional value
function Saves.Maybe(shape) return function(value) return value == nil or Saves.Fits(value, shape) end end

-- Whether this version has a record, of any factory if none is named
function Saves.Knows(id, factory)
  id = math.floor(tonumber(id) or -1)
  factory = factory or Manager("DataManager"):GetFactoryNameById(id)
  return CS.CBus.Instance:HasFactory(factory) and CS.CBus.Instance:GetFactory(factory):HasRecord(id)
end

-- Moves entries that this version doesn't know to a list in "later", and takes back the ones it knows by now, unless their place is in use.
function Saves.Sift(list, later, name, knows)
  for key, value in pairs(later[name] or {}) do
    if list[key] == nil then list[key] = value end
  end
  later[name] = nil
  for key, value in pairs(list) do
    if not knows(key, value) then
      later[name] = later[name] or {}
      later[name][key], list[key] = value, nil
    end
  end
end

-- What the scripts have registered; it stays when this file changes during a game.
local shapes, sieves = Saves.shapes, Saves.sieves

-- Registers a part of the player's data that a script owns. Missing tables begin empty, also within the part, unless their shape is a
-- Saves.Maybe or asks for a value; anything else begins as nil. So does what can't be read. The sieve is called with the part, and with a
-- table for entries that only a later version knows.
function Saves.Keep(part, shape, sieve)
  shapes[part], sieves[part] = shape, sieve
  -- A script that is written during a game finds its new part at once.
  if PlayerData.ServerData then Saves.Fill(PlayerData.ServerData, { [part] = shape }) end
end

local any = Saves.Maybe {}
Saves.Keep("later", {
  station = Saves.Maybe "number", trip = any, errand = Saves.Maybe { id = "number" }, roles = Saves.Maybe { { lv = "number" } }, items = any, stored = any, jobs = any, guests = any,
  rooms = Saves.Maybe { "string" },
})
Saves.Keep("items", { "number" }, function(items, later) Saves.Sift(items, later, "items", function(id) return Saves.Knows(id) end) end)

-- Adds the missing tables that may be empty. A list in place of named values stays as it is, and doesn't fit.
function Saves.Fill(value, shape)
  if type(value) ~= "table" or value[1] ~= nil or shape[1] then return value end
  for name, each in pairs(shape) do
    local inside = type(each) == "table" and Saves.Fill(value[name] or {}, each)
    if inside and (value[name] or Saves.Fits(inside, each)) then value[name] = inside end
  end
  return value
end

-- The data of nobody yet: all tables, and nothing in them
function Saves.New() return Saves.Fill({}, shapes) end

local function Mend(data)
  local isWhole = true
  Saves.Fill(data, shapes)
  for part, shape in pairs(shapes) do
    if data[part] ~= nil and not Saves.Fits(data[part], shape) then isWhole, data[part] = false, nil end
  end
  -- What couldn't be read begins anew.
  Saves.Fill(data, shapes)
  return isWhole
end

-- Replaces a station or an errand that only a later version knows by the first one.
local function Suit(data, start)
  local later = data.later
  if later.station and Saves.Knows(later.station, "HomeStationFactory") then
    data.station, data.trip, later.station, later.trip = later.station, later.trip, nil, nil
  elseif not Saves.Knows(data.station, "HomeStationFactory") then
    later.station, later.trip, data.station, data.trip = data.station, data.trip, start.stationId, nil
  end
  if later.errand and Saves.Knows(later.errand.id, "QuestFactory") then
    data.errand, later.errand = later.errand, nil
  elseif not Saves.Knows(data.errand.id, "QuestFactory") then
    later.errand, data.errand = data.errand, { id = start.errandId, num = 0 }
  end
  for part, sieve in pairs(sieves) do sieve(data[part], later) end
  data.later = next(later) and later
end

-- Makes stored data fit for this version. Damaged data is also kept as it was found, under the name of its file.
function Saves.Open(data, file)
  local start, found = GetCA(99900060), Json.encode(data)
  local isWhole = Mend(data)
  Suit(data, start)
  for _, row in ipairs(start.roleList) do
    local id = tostring(row.roleId)
    -- The first crew members can't be missing, but others may have joined them with an update.
    if not data.roles[id] then isWhole, data.roles[id] = isWhole and data.seen[id] == nil, { lv = row.lv } end
  end
  if not isWhole then CS.LocalPlayers.PutAside(file, found) end
end
