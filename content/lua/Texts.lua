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

local function Find(name)
  if not ids[name] then
    local record = CS.CBus.Instance:GetFactory("TextFactory"):GetCA(name, false)
    ids[name] = record and record.id
  end
  return ids[name]
end

-- A text by its name or id in the player's language; what follows takes the places of %1, %2 and so on.
-- Ask for it when you show it, not when the script is loaded: the player may change the language.
function Text(name, ...)
  local id = tonumber(name) or Find(name)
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
