-- What was stored of a player, be it damaged or written by a later version: whoever comes aboard gets what this version can read.
Saves = {}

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

-- The shape of what may be missing
function Saves.Maybe(shape) return function(value) return value == nil or Saves.Fits(value, shape) end end

local parts = {}

-- For a script that keeps something in the player's data: it makes the part anew when there is none, and so it does when it can't be read.
function Saves.Keep(part, shape) parts[part] = Saves.Maybe(shape) end

Saves.Keep("later", { station = Saves.Maybe "number", errand = Saves.Maybe { id = "number" }, roles = Saves.Maybe { { lv = "number" } } })

-- The first crew is always aboard.
local function Mend(data, start)
  local isWhole = true
  for part, fits in pairs(parts) do
    if not fits(data[part]) then isWhole, data[part] = false, nil end
  end
  for _, row in ipairs(start.roleList) do
    local id = tostring(row.roleId)
    if not data.roles[id] then isWhole, data.roles[id] = false, { lv = row.lv } end
  end
  return isWhole
end

local function Knows(factory, id) return CS.CBus.Instance:GetFactory(factory):HasRecord(math.floor(tonumber(id) or -1)) end

-- What only a later version knows waits in "later" until a version does.
local function Suit(data, start)
  local later = data.later or {}
  if later.station and Knows("HomeStationFactory", later.station) then
    data.station, data.trip, later.station, later.trip = later.station, later.trip, nil, nil
  elseif not Knows("HomeStationFactory", data.station) then
    later.station, later.trip, data.station, data.trip = data.station, data.trip, start.stationId, nil
  end
  if later.errand and Knows("QuestFactory", later.errand.id) then
    data.errand, later.errand = later.errand, nil
  elseif not Knows("QuestFactory", data.errand.id) then
    later.errand, data.errand = data.errand, { id = start.errandId, num = 0 }
  end
  local roles = later.roles or {}
  later.roles = nil
  for id, role in pairs(roles) do data.roles[id] = data.roles[id] or role end
  for id, role in pairs(data.roles) do
    if not Knows("UnitFactory", id) then
      later.roles = later.roles or {}
      later.roles[id], data.roles[id] = role, nil
    end
  end
  data.later = next(later) and later
end

-- Makes what was stored fit for this version. What was damaged is kept aside as it was found, under the name of its file.
function Saves.Open(data, file)
  local start, found = GetCA(99900060), Json.encode(data)
  if not Mend(data, start) then CS.LocalPlayers.PutAside(file, found) end
  Suit(data, start)
end
