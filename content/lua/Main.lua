-- What all scripts share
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
require "Chains"
require "Squads"
require "Battles"
require "Chapters"
require "Log"
require "Lessons"
require "Ending"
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

-- Fighters have shadows.
CS.GameSetting.Instance.isUseShadowEffect = true

plume_mt = {}

-- JSON texts to tables and back; an empty text is nil
Json = { decode = CS.LuaJson.Decode, encode = CS.LuaJson.Encode }

return 1
