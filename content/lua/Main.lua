-- What all scripts share
require "Calls"
require "Texts"
require "Sounds"
require "Travel"

plume_mt = {}

-- JSON texts to tables and back; an empty text is nil
Json = { decode = CS.LuaJson.Decode, encode = CS.LuaJson.Encode }

function CommonTips.OpenLoadingCB(action)
  BehindLoading(action, "Deepcut", "Viaduct")
end

PlayerData.name = ""

function PlayerData.GetPid()
  return PlayerData.name
end

function PlayerData.ClearLua(name)
  PlayerData.name = ""
end

function PlayerData.IsInStation()
  return true
end

return 1
