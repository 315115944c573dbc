local View = require "UIChapterMap/UIChapterMapView"

local Behaviour, Functions = {}, {}

-- The same land by day and by night: its colour far from lamps, and that of the table
local day = { land = "#5f70aa", table = "#ffffff", places = "Places/" }
local night = { land = "#434d80", table = "#6a6f9c", places = "Places/Night/" }

-- What lies on a chapter's map: its levels with a place there, their lamps by number, and the rails by the number of the level that they lead to
local chapter, look, stages, levels, routes = nil, day, {}, {}, {}

local function Spot(name) return View.Map_Table.self.Owner:Find("Places/" .. name) end

-- A level's place on the map, or nil
local function Place(index)
  local place = View.Map_Table.self.Owner:Find(look.places .. "Place_" .. index)
  return place and place.LocalPosition
end

local function Write(station)
  if not Spot(station.place) then return CS.Engine.Log.Warning("The map has no place for station '" .. station.place .. "'.") end
  local view = View.self:InstantiateNode("Group_Node_" .. station.place, View.Map_Table.Group_Stations.self.Owner)
  view.self.Owner.LocalPosition = Spot(station.place).LocalPosition
  view.Txt_Name:SetText(station.name)
end

-- Lays rails from one level to the next
local function Lay(path)
  local from, to = Place(path.start), Place(path.finish)
  if not from or not to then return end
  local route = View.self:InstantiateRoute("Group_Route_" .. path.start .. "_" .. path.finish, View.Map_Table.Group_Routes.self.Owner)
  local x, y = to.x - from.x, to.y - from.y
  route.self.Owner.LocalPosition = from
  route.self.Owner.LocalEulerAngles = CS.Engine.Vector3(0, 0, CS.UIMap.GetAngle(from, to))
  route.self:SetWidth(math.sqrt(x * x + y * y))
  routes[path.finish] = route
end

local function Raise(stage)
  if not Place(stage.index) then return CS.Engine.Log.Warning("The map of '" .. chapter.idCN .. "' has no place for level " .. stage.index .. ".") end
  stages[#stages + 1] = stage
  local view = View.self:InstantiateLevel("Group_Level_" .. stage.index, View.Map_Table.Group_Levels.self.Owner)
  view.self.Owner.LocalPosition = Place(stage.index)
  view.Txt_Number:SetText(stage.indexDes)
  view.Btn_Lamp.self:SetClickFunction(function() Chapters.onChosen(stage.index) end)
  levels[stage.index] = view
end

-- The page lies beside the line, in upright windows below it, where the line has all of the width
local beside, above = CS.Engine.Vector3(-2.9, 0, 0), CS.Engine.Vector3(0, 4.3, 0)

-- The chosen level, and the window's shape for which the camera was placed
local chosenLevel, shape

-- Widens the view of a narrow window, so that it shows as much of the line as a wide one.
local function Widen()
  local screen = CS.Engine.Screen
  shape = screen.Height / screen.Width
  View.camera.NarrowestAspect = 16 / 9 * (screen.IsUpright and 0.64 or 1)
end

-- Clears the table, and builds the map of another chapter
local function Spread(other)
  for _, group in ipairs { "Group_Routes", "Group_Levels", "Group_Stations" } do
    local pieces = View.Map_Table[group].self.Owner
    for index = pieces.ChildCount - 1, 0, -1 do pieces:Child(index):Destroy() end
  end
  chapter, look, stages, levels, routes = other, other.isNight and night or day, {}, {}, {}
  View.Map_Table.Img_Paper:SetColor(look.land)
  View.Map_Table.Img_Wood:SetColor(look.table)
  View.Map_Table.Img_Night:SetActive(chapter.isNight)
  for _, station in ipairs(Records("HomeStationFactory")) do Write(station) end
  for _, path in ipairs(chapter.pathList) do Lay(path) end
  for _, stage in ipairs(chapter.stageInfoList) do Raise(stage) end
end

function Behaviour.deserialize(text)
  View.self:SetToWorldCanvas()
  View.self:ResetMapTransform()
  Widen()
  View.camera.Enabled = true
  if chapter ~= GetCA(tonumber(text)) then Spread(GetCA(tonumber(text))) end
  View.Map_Table.Btn_Sea:SetClickFunction(function() CommonTips.Note { text = Text("Chapter/Sea"), icon = "icons/journey" } end)
  Chapters.map = Behaviour
end

-- The point that the camera looks at: the middle of the whole line, moved a little towards the chosen level
local function Look(chosen)
  local left, right, low, high = math.huge, -math.huge, math.huge, -math.huge
  for _, stage in ipairs(stages) do
    local place = Place(stage.index)
    left, right, low, high = math.min(left, place.x), math.max(right, place.x), math.min(low, place.y), math.max(high, place.y)
  end
  local to, x, y = Place(chosen), (left + right) / 2, (low + high) / 2
  local middle = Spot("Middle")
  middle.LocalPosition = CS.Engine.Vector3(x, to and y + (to.y - y) * 0.15 or y, 0)
  return middle
end

local function Bend(isSwift)
  local map = View.Map_Table.self
  local place = map:Center(Look(chosenLevel), View.camera, 0) + (CS.Engine.Screen.IsUpright and above or beside)
  map:SetPos(place, not isSwift, 0.35, nil)
end

-- Shows which levels are won or open, and moves the camera over the line
function Behaviour.Choose(chosen, isSwift)
  for _, stage in ipairs(stages) do
    local isShown = Chapters.IsShown(chapter, stage)
    levels[stage.index].self:SetActive(isShown)
    if routes[stage.index] then routes[stage.index].self:SetActive(isShown) end
    local view, isWon, isOpen = levels[stage.index], PlayerData.IsLevelFinished(stage.levelId), Chapters.IsOpen(chapter, stage)
    view.Btn_Lamp.self:SetSprite(isWon and "map/lamp_lit" or isOpen and "map/lamp_next" or "map/lamp_out")
    view.Img_Fog:SetActive(not isWon)
    view.Img_Glow:SetActive(isWon)
    view.Img_Star:SetActive(PlayerData.IsLevelPerfect(stage.levelId))
    view.Img_Chosen:SetActive(stage.index == chosen)
  end
  chosenLevel = chosen
  Bend(isSwift)
end

function Behaviour.update()
  local screen = CS.Engine.Screen
  if not chosenLevel or shape == screen.Height / screen.Width then return end
  Widen()
  Bend(true)
end

function Behaviour.ondestroy()
  View.camera.Enabled = false
end

return { Behaviour, nil, Functions }
