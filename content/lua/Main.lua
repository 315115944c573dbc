-- The scripts and settings that all screens share
require "Program"
require "Screens"
require "Calls"
require "Texts"
require "Sounds"
require "Travel"
require "Saves"
require "Player"
require "Granted"
require "Server"
require "Tips"
require "Notices"
require "Widgets"
require "Things"
require "Cards"
require "Shops"
require "Signin"
require "Crew"
require "News"
require "Chains"
require "Squads"
require "Battles"
require "Chapters"
require "Log"
require "Lessons"
require "Ending"
require "Told"
require "Journey"
require "Announcements"
require "Lamp"
require "Plough"
require "Wayside"
require "SignalBox"
require "Others"
require "Guides"
require "Home"
require "Lamps"
require "Guests"
require "Inspector"
require "Wardrobe"
require "Jobs"
require "Works"
require "Stores"
require "Staged"
require "Greetings"
require "Arena"

-- Whoever is aboard stays when this file changes during a game.
PlayerData.ServerData = PlayerData.ServerData or Saves.New()

-- Fighters have shadows.
CS.GameSetting.Instance.isUseShadowEffect = true
-- Fights at triple speed need more sounds at the same time; the mixer itself plays at most 24.
CS.GameSetting.Instance.soundChannelMax = 48

-- While a card is held, the light at their feet marks its targets, so the figures are tinted only slightly.
CS.GameSetting.Instance.areaColorRed = CS.Engine.Color(0.94, 0.34, 0.24, 1)
CS.GameSetting.Instance.ColorHealTest = CS.Engine.Color(0.61, 0.88, 0.54, 1)
CS.GameSetting.Instance.viewColorAttackTestPhase = 0.16
CS.GameSetting.Instance.viewColorHealTestPhase = 0.12

-- The foes' health, and what a blow has just taken of it
CS.GameSetting.Instance.hpBarColorEnemy = CS.Engine.Color(0.94, 0.34, 0.24, 1)
CS.GameSetting.Instance.hpTweenColorEnemy = CS.Engine.Color(1, 0.82, 0.7, 1)

plume_mt = {}

-- Converts JSON to tables and back; an empty text gives nil.
Json = { decode = CS.LuaJson.Decode, encode = CS.LuaJson.Encode }

return 1
