-- A pie for two from the hamper, staged before the camera
local Picnic = {}

-- Who eats with whom, and how many bites it takes
local couples, bites = { { "芮恩", "布鲁诺" }, { "塔姆", "琼" }, { "伊尔丝", "塔姆" }, { "琼", "布鲁诺" } }, 4

-- The sorting order, in front of all furniture
local order = 700

local function Rooms() return Home.Manager() end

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
    one.animePart:SetSortOrder(order)
    one:ChangeSkelAttach("Home/Drink/Dorm_Props/Dorm_Props_Atlas", "handle01", "spoon")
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
