-- The records of the game's data, and the texts that a player reads

-- Records by id; the program empties this when the player changes the language
_dataCache = {}

local ids = {}

-- A record as a table, or nil
function GetCA(id, factory)
  local record = _dataCache[id]
  if not record then
    local data = CS.CBus.Instance:GetManager("DataManager")
    factory = factory or data:GetFactoryNameById(id)
    if CS.CBus.Instance:GetFactory(factory):GetFactoryData().dataDic:ContainsKey(id) then
      data:CacheCAToLua(id, false)
      record = _dataCache[id]
    end
  end
  return record
end

-- The id of a record by its name, or nil
function FindRecord(factory, name)
  local record = CS.CBus.Instance:GetFactory(factory):GetCA(name, false)
  return record and record.id
end

-- A text by its name or id in the player's language; what follows takes the places of %1, %2 and so on.
-- Ask for it when you show it, not when the script is loaded: the player may change the language.
function Text(name, ...)
  ids[name] = ids[name] or tonumber(name) or FindRecord("TextFactory", name)
  local id = ids[name]
  local record = id and GetCA(id, "TextFactory")
  if not record then
    print("There is no text '" .. name .. "'.")
    return ""
  end
  if select("#", ...) == 0 then
    return record.text
  end
  local values = { ... }
  return (record.text:gsub("%%(%d)", function(place) return tostring(values[tonumber(place)] or "") end))
end
