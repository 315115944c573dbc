-- The records of the game's data, and the texts that a player reads

-- Records by id; the program empties this when the player changes the language
_dataCache = {}

local ids = {}

-- A record as a table, or nil
function GetCA(id, factory)
  local record = _dataCache[id]
  if not record then
    local data = Manager("DataManager")
    factory = factory or data:GetFactoryNameById(id)
    -- A reference that a record leaves out is -1, which belongs to no factory.
    if factory ~= "" and CS.CBus.Instance:GetFactory(factory):GetFactoryData().dataDic:ContainsKey(id) then
      data:CacheCAToLua(id, false)
      record = _dataCache[id]
    end
  end
  return record
end

-- The general settings of the game, such as its currencies and chapters
function Config() return GetCA(99900001, "ConfigFactory") end

-- Called when an editor has changed a record, so that the next request reads it again.
function RefreshCA(id)
  local data = Manager("DataManager")
  data:CacheCAToLua(id, true)
  _dataCache[data:GetFactoryNameById(id)] = nil
end

-- The id of a record by its name, or nil
function FindRecord(factory, name)
  local record = CS.CBus.Instance:GetFactory(factory):GetCA(name, false)
  return record and record.id
end

-- A text by its name or id in the player's language; further arguments replace %1, %2 and so on.
-- Call it when the text is shown, not when the script is loaded: the player may change the language.
function Text(name, ...)
  ids[name] = ids[name] or tonumber(name) or FindRecord("TextFactory", name)
  local id = ids[name]
  local record = id and GetCA(id, "TextFactory")
  if not record then
    CS.Engine.Log.Warning("There is no text '" .. name .. "'.")
    return ""
  end
  if select("#", ...) == 0 then
    return record.text
  end
  local values = { ... }
  return (record.text:gsub("%%(%d)", function(place) return tostring(values[tonumber(place)] or "") end))
end

-- All records of a factory in the order of their ids
function Records(factory)
  if not _dataCache[factory] then
    Manager("DataManager"):CacheFactory(factory)
  end
  local records = {}
  for _, record in pairs(_dataCache[factory]) do records[#records + 1] = record end
  table.sort(records, function(a, b) return a.id < b.id end)
  return records
end

-- 12480 as "12,480"
function Digits(number)
  local text, count = tostring(math.floor(number)), 0
  repeat
    text, count = text:gsub("^(-?%d+)(%d%d%d)", "%1,%2")
  until count == 0
  return text
end
