-- What all scripts share, and the functions that the program calls
require "Texts"

plume_mt = {}

CommonTips = {
  OpenLoadingCB = function(action) action() end,
}

ErrorLog = {
  AddClickLog = function(frame, callback) end,
  AddHandleLog = function(text, stack, type, extension) end,
  AddBattleInfo = function(info, frame) end,
  AddGameSettingLog = function(setting) end,
  GetSendList = function() end,
}

PlayerData = {
  name = "",
  GetPid = function() return PlayerData.name end,
  ClearLua = function(name) PlayerData.name = "" end,
  IsInStation = function() return true end,
}

return 1
