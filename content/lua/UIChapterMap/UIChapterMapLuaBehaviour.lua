local View = require "UIChapterMap/UIChapterMapView"

local Behaviour, Functions = {}, {}

local chapter, levels = nil, {}

local function PlaceOf(name) return View.Map_Table.self.Owner:Find("Places/" .. name).LocalPosition end

-- Where a level stands on the map
local function Place(index) return PlaceOf("Place_" .. index) end

local function Write(station)
  local view = View.self:InstantiateNode("Group_Node_" .. station.place, View.Map_Table.Group_Stations.self.Owner)
  view.self.Owner.LocalPosition = PlaceOf(station.place)
  view.Txt_Name:SetText(station.name)
end

-- Lays rails from one level to the next
local function Lay(path)
  local from, to = Place(path.start), Place(path.finish)
  local route = View.self:InstantiateRoute("Group_Route_" .. path.start .. "_" .. path.finish, View.Map_Table.Group_Routes.self.Owner)
  local x, y = to.x - from.x, to.y - from.y
  route.self.Owner.LocalPosition = from
  route.self.Owner.LocalEulerAngles = CS.Engine.Vector3(0, 0, CS.UIMap.GetAngle(from, to))
  route.self:SetWidth(math.sqrt(x * x + y * y))
end

local function Raise(stage)
  local view = View.self:InstantiateLevel("Group_Level_" .. stage.index, View.Map_Table.Group_Levels.self.Owner)
  view.self.Owner.LocalPosition = Place(stage.index)
  view.Txt_Number:SetText(stage.indexDes)
  view.Btn_Lamp.self:SetClickFunction(function() Chapters.onChosen(stage.index) end)
  levels[stage.index] = view
end

function Behaviour.deserialize(text)
  View.self:SetToWorldCanvas()
  View.self:ResetMapTransform()
  View.camera.Enabled = true
  if chapter ~= GetCA(tonumber(text)) then
    chapter, levels = GetCA(tonumber(text)), {}
    for _, station in ipairs(Records("HomeStationFactory")) do Write(station) end
    for _, path in ipairs(chapter.pathList) do Lay(path) end
    for _, stage in ipairs(chapter.stageInfoList) do Raise(stage) end
  end
  View.Map_Table.Btn_Sea:SetClickFunction(function() CommonTips.Note { text = Text("Chapter/Sea"), icon = "icons/journey" } end)
  Chapters.map = Behaviour
end

-- Shows what has been won, and bends over the chosen level
function Behaviour.Choose(chosen, isSwift)
  for _, stage in ipairs(chapter.stageInfoList) do
    local view, isWon, isOpen = levels[stage.index], PlayerData.IsLevelFinished(stage.levelId), Chapters.IsOpen(chapter, stage)
    view.Btn_Lamp.self:SetSprite(isWon and "map/lamp_lit" or isOpen and "map/lamp_next" or "map/lamp_out")
    view.Img_Fog:SetActive(not isWon)
    view.Img_Glow:SetActive(isWon)
    view.Img_Star:SetActive(PlayerData.IsLevelPerfect(stage.levelId))
    view.Img_Chosen:SetActive(stage.index == chosen)
  end
  View.Map_Table.self:Center(levels[chosen].self.Owner, View.camera, not isSwift, 0.35, nil, 2.2, 0)
end

function Behaviour.ondestroy()
  View.camera.Enabled = false
end

return { Behaviour, nil, Functions }
