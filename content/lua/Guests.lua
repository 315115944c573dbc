-- Who travels along in the coaches, and in which clothes. Two are aboard at a time; whoever leaves makes room for the next.
-- The same people are seen on the platform.
Guests = {}

local guests = {
  { record = "绿衣旅客", text = "Coaches/Quill" },
  { record = "紫衣旅客", text = "Coaches/Aster", skin = "plum" },
  { record = "礼帽旅客", text = "Coaches/Pip", skin = "rust" },
  { record = "灰衣旅客", text = "Coaches/Marl", skin = "slate" },
  { record = "沙衣旅客", text = "Coaches/Finch", skin = "sand" },
}
local aboard, pause = 2, 8

-- The door of the second coach towards the first, by which they come
local door = { x = 47, y = 4 }

-- Who came last, and when the next one comes, or nil
local last, nextTime

local function People() return Manager "HomeCharacterManager" end

local function RecordOf(index) return FindRecord("HomeCharacterFactory", guests[index].record) end

local function LetIn(index, room)
  return People():CreatePassengerCharacter(tostring(index), RecordOf(index), "", -1, room, "", 0)
end

function Guests.Board()
  for index = 1, aboard do LetIn(index, 0) end
  last, nextTime = aboard, nil
end

-- Asked again and again while the coaches are shown
function Guests.Welcome()
  local count, free = 0, nil
  for place = last, last + #guests - 1 do
    local index = place % #guests + 1
    if People():GetPassenger(tostring(index)) then count = count + 1 else free = free or index end
  end
  local now = CS.Engine.Clock.Now
  if count >= aboard then
    nextTime = nil
  elseif not nextTime then
    nextTime = now + pause
  elseif now > nextTime then
    last, nextTime = free, nil
    local guest = LetIn(free, 1)
    guest:SetTile(guest:GetTile(door.x, door.y))
  end
end

local function Platform() return Manager "MainSceneCharacterManager" end

-- When somebody crosses the platform again, or nil while nobody is there
local crossing

-- Two stand talking on the platform.
local function Gather()
  Manager("HomeManager").homeTran = CS.Engine.World.Find("PlatformPeople")
  Platform():InitNpcPos()
  local first = math.random(#guests)
  Platform():CreateNpc(RecordOf(first), 0, true)
  Platform():CreateNpc(RecordOf(first % #guests + 1), 0, false)
  crossing = 0
end

-- Asked again and again while the platform is shown; those who pass now and then come from beyond its edge
function Guests.Cross()
  if not crossing then Gather() end
  local now = CS.Engine.Clock.Now
  if now < crossing then return end
  crossing = now + math.random(18, 30)
  Manager("HomeManager").homeTran = CS.Engine.World.Find("PlatformGuests")
  local ids, first = {}, math.random(#guests)
  for place = 1, math.random(2) do ids[place] = RecordOf((first + place) % #guests + 1) end
  Platform():CreatePassengers(ids, true)
end

function Guests.Scatter()
  crossing = nil
  Platform():RecycleAll()
end

-- The name of the text with what a guest is called; with "Words" behind it, what he says when asked
function Guests.TextOf(index) return guests[tonumber(index)].text end

function PlayerData.GetCharacterSkinsPath(id)
  for _, guest in ipairs(guests) do
    if guest.skin and id == FindRecord("HomeCharacterFactory", guest.record) then
      return Json.encode { ["1"] = { { resPath = "skeletons/traveller", skinPath = guest.skin } } }
    end
  end
  return ""
end
