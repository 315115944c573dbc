local View = require "UISettings/UISettingsView"

local Behaviour, Functions = {}, {}

local setting = CS.GameSetting.Instance

-- The names of a list of the data
local function Names(list, field)
  local names = {}
  for index, row in ipairs(list) do names[index] = row[field] end
  return names
end

-- Words for the levels of something, the lowest first
local function Words(...)
  local names = { ... }
  return function()
    local words = {}
    for index, name in ipairs(names) do words[index] = Text("Settings/" .. name) end
    return words
  end
end

local function Sizes() return Names(GetCA(99900012).resolutionList, "optionName") end
local OffOn = Words("Off", "On")

-- The settings with several values: their names, the present one (from 0), and how to change it
local choices = {
  Size = { Sizes, function() return setting.currentVisualQuality end, function(to) setting:SetVisualQuality(to, false) end },
  Texture = {
    Words("Lowest", "Low", "Medium", "High"),
    function() return setting.currentTextureLimit end,
    function(to)
      setting:SetTextureLimit(to, false)
      -- Outside a journey it must be stored explicitly.
      setting:SavePlayerConfig()
    end,
  },
  Bloom = { OffOn, function() return setting.currentVisualBloom end, function(to) setting:SetVisualbloom(to, false) end },
  Rate = {
    function() return { tostring(setting.lowFPS), tostring(setting.midFPS) } end,
    function() return setting.currentVisualFPS end,
    function(to)
      -- The train has its own frame rate, which applies when the settings are read again.
      setting:SetVisualFPS(to, true, true)
      setting:SetVisualFPS(to, false, false)
    end,
  },
  Full = { OffOn, function() return CS.Engine.Screen.IsFullScreen and 1 or 0 end, function(to) CS.Engine.Screen.IsFullScreen = to == 1 end },
  Language = {
    function() return Names(GetCA(99900026).list, "languageDetail") end,
    function()
      for index, row in ipairs(GetCA(99900026).list) do
        if row.languageType == Manager("LanguageManager").languageType then return index - 1 end
      end
      return 0
    end,
    function(to) Manager("LanguageManager"):ChangeLanguage(GetCA(99900026).list[to + 1].languageType) end,
  },
}

local function ShowChoice(name)
  local names, present = choices[name][1](), choices[name][2]()
  View.Group_Window["Group_" .. name].Txt_Value:SetText(names[math.min(#names, present + 1)])
end

-- The settings that all players of this machine share
local isShared = { Full = true, Language = true }

-- The first value follows the last one.
local function Step(name, by)
  local to = (choices[name][2]() + by) % #choices[name][1]()
  local function Choose() choices[name][3](to) end
  Choose()
  if not PlayerData.IsAboard() and not isShared[name] then PlayerData.chosenAtTitle[name] = Choose end
  ShowChoice(name)
end

for name in pairs(choices) do
  Functions["Settings_Group_Window_Group_" .. name .. "_Btn_Less_Click"] = function() Step(name, -1) end
  Functions["Settings_Group_Window_Group_" .. name .. "_Btn_More_Click"] = function() Step(name, 1) end
end

for _, name in ipairs { "Music", "Places", "Effects" } do
  Functions["Settings_Group_Window_Group_" .. name .. "_Slider_Level_Slider"] = function(_, value)
    Manager("SoundManager"):SetVolume(name, math.floor(value))
    View.Group_Window["Group_" .. name].Txt_Value:SetText(math.floor(value) .. "%")
  end
end

-- Plays a sound, so that the player can judge the level.
Functions["Settings_Group_Window_Group_Effects_Slider_Level_SliderUp"] = function() PlaySound("coins") end

function Behaviour.deserialize()
  for name in pairs(choices) do ShowChoice(name) end
  for _, name in ipairs { "Music", "Places", "Effects" } do
    local group, value = View.Group_Window["Group_" .. name], Manager("SoundManager"):GetVolume(name)
    group.Slider_Level.self:SetSliderValue(value)
    group.Txt_Value:SetText(value .. "%")
  end
  -- The battle's texts can't change any more.
  View.Group_Window.Txt_Language:SetActive(Manager("BattleUIManager", true) == nil)
  View.Group_Window.Group_Language.self:SetActive(Manager("BattleUIManager", true) == nil)
  local isAboard = PlayerData.IsAboard()
  View.Group_Window.Btn_Leave.self:SetActive(not isAboard or Manager("MainManager").bgSceneName == "Main")
  View.Group_Window.Btn_Leave.Txt_Label:SetText(Text(isAboard and "Settings/Leave" or "Settings/Quit"))
end

-- Two keys also change the full screen.
function Behaviour.update() ShowChoice("Full") end

function Functions.Settings_Group_Window_Btn_Close_Click() View.self:CloseUI() end

function Functions.Settings_Group_Window_Btn_Leave_Click()
  -- At the title this closes the game, for which a full screen has no other button.
  if not PlayerData.IsAboard() then return CS.Engine.GameLoop.Quit() end
  CommonTips.Ask {
    title = Text("Settings/LeaveTitle"), text = Text("Settings/LeaveWords"), yes = Text("Settings/LeaveYes"), no = Text("Settings/LeaveNo"),
    onYes = function()
      Journey.Remember()
      CS.LocalAccounts.Forget()
      Server.Leave()
      Travel("Login", Journey.Here(), "Viaduct", PlayerData.ClearLua)
    end,
  }
end

return { Behaviour, nil, Functions }
