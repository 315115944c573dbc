-- A pie for two from the hamper, staged before the camera
local Picnic = {}

-- Who eats with whom, and how many bites it takes
local couples, bites = { { "芮恩", "布鲁诺" }, { "塔姆", "琼" }, { "伊尔丝", "塔姆" }, { "琼", "布鲁诺" } }, 4

-- The sorting order, in front of all furniture
local order = 700

local function Rooms() return Home.Manager() end

-- Beside a hamper near the end of a coach, the wall or its frame would hide one of the two, who moves behind the other.
local function KeepInside(seat)
  local coach, place, scale = Rooms():GetCurRoom(), seat.LocalPosition, seat.LocalScale
  local x = seat.Position.x - coach.model.Position.x
  if x > 4 and x < coach:GetSize() - 4 then return end
  seat.LocalPosition = CS.Engine.Vector3(-2 * place.x, place.y, place.z)
  seat.LocalScale = CS.Engine.Vector3(-scale.x, scale.y, scale.z)
end

function Picnic.Begin(whenOver)
  local ids = {}
  for place, name in ipairs(couples[math.random(#couples)]) do ids[place] = FindRecord("HomeCharacterFactory", name) end
  Rooms():SetFoodPath "Home/Prefabs/Picnic"
  Rooms().effectPath = "Home/Prefabs/Crumbs"
  -- The program moves the camera before the hamper; the coach stays where it was.
  local camera = Rooms().cam
  local place = camera.Owner.LocalPosition
  Rooms():SetFastFoodCam(ids[1], ids[2], nil)
  camera.Owner.LocalPosition = place
  camera:SetFocusMode(true, 0, 0, 0, 0)
  for _, id in ipairs(ids) do
    local one = Manager("HomeCharacterManager"):GetCharacterById(id)
    KeepInside(one.view.Parent)
    one.animePart:SetSortOrder(order)
  end
  Rooms():PlayTempAnim "dorm_eat"
  Rooms():ShowEffect(true)
  local left = bites
  local function Bite()
    left = left - 1
    if left >= 0 then return Rooms():PlayGenerAnim("dorm_eat", Bite) end
    Rooms():ReSetFoodCam()
    Rooms():ClearRole()
    whenOver()
  end
  Bite()
end

return Picnic
