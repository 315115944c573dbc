-- Who travels along in the coaches, and in which clothes. Two are aboard at a time; whoever leaves makes room for the next.
Guests = {}

local guests = {
  { record = "绿衣旅客", text = "Coaches/Quill" },
  { record = "紫衣旅客", text = "Coaches/Aster", skin = "plum" },
  { record = "礼帽旅客", text = "Coaches/Pip", skin = "rust" },
}
local aboard, pause = 2, 8

-- The door of the second coach towards the first, by which they come
local door = { x = 47, y = 4 }

-- Who came last, and when the next one comes, or nil
local last, nextTime

local function People() return Manager "HomeCharacterManager" end

local function LetIn(index, room)
  return People():CreatePassengerCharacter(tostring(index), FindRecord("HomeCharacterFactory", guests[index].record), "", -1, room, "", 0)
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
