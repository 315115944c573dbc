-- A meal of the crew, from the bench to the last spoon
local Meal = {}

-- Who sits where: two look to the right and two to the left, and between them the captain, who comes last
local crew = { "布鲁诺", "塔姆", "琼", "伊尔丝", "芮恩" }
local lookLeft = 3

-- Sorting orders: between the bench and the table, and in front of the counter
local atTable, atCounter = 220, 215

local steps, since, done

local function Store() return Manager "HomeStationStoreManager" end

local function Person(name) return Manager("HomeCharacterManager"):GetCharacterById(type(name) == "number" and name or FindRecord("HomeCharacterFactory", name)) end

local function Everybody(animation)
  Store():TempCharacterPlay(animation, true, nil)
  Store():PlayGenerAni(animation, true, nil)
end

local function SitDown(store)
  local ids = {}
  for place, name in ipairs(crew) do ids[place] = FindRecord("HomeCharacterFactory", name) end
  Store():SetFastFoodPath(store.animationPrefab)
  Store():CreateRole(ids)
  Store():CreateNPC { store.cookId }
  for place, name in ipairs(crew) do
    Person(name).animePart:SetSortOrder(atTable)
    Person(name).flipPart:SetFlip(place < lookLeft or place == #crew)
  end
  Person(store.cookId).animePart:SetSortOrder(atCounter)
  Everybody "dorm_sit"
  PlaySound "bench"
end

local function Cook(store, animation, isToRight)
  Person(store.cookId).flipPart:SetFlip(isToRight)
  Store():NpcCharacterPlaySingle(1, animation, true, nil)
end

-- Each person eats at a different pace.
local function Eat(place)
  return function()
    if place == #crew then Store():PlayGenerAni("dorm_eat", true, nil) else Store():TempCharacterPlaySingle(place, "dorm_eat", true, nil) end
  end
end

local function Plan(store, dish)
  return {
    { 0, function() Cook(store, "dorm_walk", false) end },
    { 2.6, function()
      Cook(store, "dorm_interact", false)
      Store():CreatFoodList(#crew, dish.food)
      PlaySound "soup"
    end },
    { 3.6, Eat(2) }, { 3.9, Eat(5) }, { 4.3, Eat(1) },
    { 4.4, function() Cook(store, "dorm_walk", true) end },
    { 4.8, Eat(4) }, { 5.1, Eat(3) },
    { 5.2, function() PlaySound "spoons" end },
    -- Said before the bowls are empty, since the words are about the soup
    { 6.4, function() Person(dish.speakerId).talkPart:DoChat(dish.words, "", 4, 0, nil) end },
    { 7.4, function() PlaySound "spoons" end },
    { 8, function() Cook(store, "dorm_stand", false) end },
    { 10.2, function() PlaySound "spoons" end },
    { 13, function() Everybody "dorm_sit" end },
    { 14.2, function()
      Store():AfterStorePlay()
      PlaySound "bench"
    end },
  }
end

function Meal.Begin(store, dish, whenOver)
  SitDown(store)
  steps, since, done = Plan(store, dish), CS.Engine.Clock.Now, whenOver
end

function Meal.Break() steps = nil end

-- Called in every frame
function Meal.Watch()
  while steps and steps[1] and CS.Engine.Clock.Now - since >= steps[1][1] do table.remove(steps, 1)[2]() end
  if not steps or steps[1] then return end
  steps = nil
  done()
end

return Meal
