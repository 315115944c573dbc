local View = require "UILoading/UILoadingView"

local Behaviour = {}
local TipCount = 6
local manager
local time, shown = 0, 0

-- Moves a snow texture, which repeats every 960 by 720 units
local function Drift(picture, speed, scale)
  local width, height = 960 * scale, 720 * scale
  picture:SetPos(-time * speed * 0.35 % width - width / 2, -time * speed % height - height / 2)
end

-- The engine's nose shows how far everything has loaded. At first its tail is at the lamp, so that it doesn't stand on the station's name.
local function ShowWay()
  local line = View.Group_Window.Group_Picture.Group_Line
  local way = 116 + shown * 964
  line.Img_Lit:SetWidth(math.max(12, way))
  line.Group_Train.self:SetAnchoredPositionX(way)
  line.Group_Train.Txt_Percent:SetText(math.floor(shown * 100) .. "%")
end

-- The record with the land to show: on the way to a fight and back the fight's, otherwise that around the train.
-- Deepcut has none, since its tunnel is a picture of its own.
local function Land(way)
  for _, place in pairs(way) do
    if type(place) == "number" and GetCA(place).bgIdList then return place end
  end
  local data = PlayerData.ServerData
  if PlayerData.IsAboard() and (data.trip or Journey.Station().place ~= "Deepcut") then return Journey.Land() end
end

local function ShowLand(way)
  local picture, land = View.Group_Window.Group_Picture, Land(way)
  picture.Group_Scene.self:SetActive(land == nil)
  picture.Group_Land.self:SetActive(land ~= nil)
  if not land then return end
  -- During the scene change, all bundles are unloaded except those on this list.
  local bundles = { "battle.asset", "scene/glow.asset", "scene/vignette.asset" }
  for _, name in ipairs(Squads.ShowLand(picture.Group_Land, land)) do bundles[#bundles + 1] = name .. ".asset" end
  Manager("ResManager").resloader:SetWhiteList(bundles)
end

-- Receives the places between which the train travels.
function Behaviour.deserialize(text)
  manager = Manager("LoadingManager")
  shown = 0
  local way = Json.decode(text) or {}
  local picture = View.Group_Window.Group_Picture
  picture.Group_Line.Txt_From:SetText(PlaceName(way.from or "Pinewatch"))
  picture.Group_Line.Txt_To:SetText(PlaceName(way.to or "Ferrow"))
  ShowLand(way)
  picture.Group_Scene.Txt_Tunnel:SetText(Text("Loading/Tunnel"))
  local tip = manager.loadingText
  picture.Txt_Tip:SetText(tip and tip ~= "" and tip or Text("Loading/Tip" .. math.random(TipCount)))
  ShowWay()
end

function Behaviour.update()
  time = time + 1 / 60
  local scene = View.Group_Window.Group_Picture.Group_Scene
  Drift(scene.Group_Snow.Img_Far, 40, 1)
  Drift(scene.Group_Snow.Img_Near, 90, 1.7)
  scene.Img_Glow:SetAlpha(0.14 + 0.02 * math.sin(time * 13) * math.sin(time * 7.3))
  if shown < manager.loadingPercent then
    shown = math.min(manager.loadingPercent, shown + 0.2)
    ShowWay()
  end
  if shown >= 1 and manager.isLoading and manager.autoCloseLoading then
    manager:CloseLoading()
  end
end

return { Behaviour, nil, {} }
