-- The passengers in the coaches. Some come by themselves, the others are invited.
-- The same people are seen on the platform.
local guests = {
  { record = "绿衣旅客", text = "Coaches/Quill" },
  { record = "紫衣旅客", text = "Coaches/Aster" },
  { record = "礼帽旅客", text = "Coaches/Pip" },
  { record = "灰衣旅客", text = "Coaches/Marl" },
  { record = "沙衣旅客", text = "Coaches/Finch" },
}

Guests = { count = #guests }

-- The lowest number of passengers, and how long a place stays free
local least, pause = 2, 8

-- How far an invited guest walks into the coach
local inside = 7

-- The tickets that a guest leaves: one more for this much comfort, and a number for a favourite piece of furniture
local comfortForTicket, treat = 200, 2

-- When the next guest comes uninvited, or nil
local nextTime
WithEachPlayer(function() nextTime = nil end)

local function People() return Manager "HomeCharacterManager" end

local function RecordOf(index) return FindRecord("HomeCharacterFactory", guests[index].record) end

-- The rooms of those aboard, by their numbers as texts
local function Aboard()
  local home = Home.Data()
  home.guests = home.guests or { ["1"] = 0, ["2"] = #home.rooms - 1 }
  return home.guests
end

-- Tells this stop of the train from all others
local function Stop() return PlayerData.ServerData.station .. "/" .. Staged.Visits() end

function Guests.Get(index) return guests[index] end

function Guests.IsAboard(index) return Aboard()[tostring(index)] ~= nil end

-- Whether a guest got off at this stop; he may come back at the next one.
function Guests.HasLeft(index) return Home.Data().left[tostring(index)] == Stop() end

-- The tag of the furniture that a guest likes
function Guests.Taste(index) return GetCA(RecordOf(index)).favoriteFurnitureList[1].id end

-- Stores each guest's coach and seat, for when the player returns
function Guests.KeepSeats()
  local sitting = {}
  for index in pairs(Aboard()) do
    local guest = People():GetPassenger(index)
    if guest then
      local piece = guest.stateMachine.curState.staType == CS.enCharacterStates.work and guest.workPart.curWork
      Aboard()[index], sitting[index] = guest.RoomIdx, piece and piece.ufid or nil
    end
  end
  Home.Data().sitting = sitting
  PlayerData.Save()
end

-- Seats a guest at the stored piece of furniture, if it is still there and free
local function Seat(guest, ufid)
  local piece = Home.Manager():GetFurnitureByUfid(ufid)
  local tile = piece and piece.roomIdx == guest.RoomIdx and piece:CanAddUser(guest) and piece:GetCanReachToOpTile(guest)
  if not tile then return end
  local places = piece:GetOpTileVoAry()
  for place = 0, places.Length - 1 do
    if places[place] == tile then return People():InitContinuousOp(guest, ufid, place, math.random(8, 20)) end
  end
end

-- Brings back the stored guests. Where the train has come to another stop since, some have got off, and Welcome finds what they have left.
function Guests.Board()
  local home, stop = Home.Data(), Stop()
  local hasCome = home.stop ~= nil and home.stop ~= stop
  home.stop = stop
  for index, room in pairs(Aboard()) do
    if not hasCome or math.random(2) == 1 then
      local guest = People():CreatePassengerCharacter(index, RecordOf(tonumber(index)), "", -1, room, "passenger:ride", 0)
      local ufid = home.sitting[index]
      if guest and ufid then Seat(guest, ufid) end
    end
  end
  nextTime = nil
end

local function LetIn(index, room, behaviour)
  Aboard()[tostring(index)] = room
  PlayerData.Save()
  local guest = People():CreatePassengerCharacter(tostring(index), RecordOf(index), "", -1, room, behaviour, 0)
  if guest then Home.LetIn(guest, room) end
  return guest
end

-- Lets a guest into a coach, counted from 0, to stay there. He walks in at once, without choosing an activity first.
function Guests.Invite(index, room)
  local guest = LetIn(index, room, "passenger:ride")
  local place = guest and guest:GetTile(math.max(0, guest.curTile.x - inside), guest.curTile.y)
  -- Behind furniture that stands in the door he stays where he is.
  if guest and guest:HasWay(place) then guest.movePart:MovePos(place) end
end

-- How long a seat in first class may be kept: by a passenger until he gets off, by a crew member for a rest
local ride, rest = 90, 20

-- While seats are free, people don't get up by themselves; this ends the rides and rests whose time is over.
local function CallUp(piece)
  for index = piece.user.Count - 1, 0, -1 do
    local one = piece.user[index]
    local state, isPassenger = one.stateMachine.curState, one.tagPart:IsHaveTag "乘客"
    if state.staType == CS.enCharacterStates.work and (isPassenger or not one.workPart.opTile) and CS.Engine.Clock.Now - state.startTime > (isPassenger and ride or rest) then
      People():StopOp(one)
      if isPassenger then one.aiPart:Play "passenger:leave" end
    end
  end
end

local function WatchSeats()
  local seats = 0
  for room = 1, #Home.Data().rooms do
    Home.PiecesWith(room, FindRecord("TagFactory", "头等座"), function(piece)
      seats = seats + #GetCA(piece.skinCA.id).opPosList
      CallUp(piece)
    end)
  end
  People():SetSitNum(seats)
end

-- Removes a guest who has left, and pays for the ride.
local function Thank(index, room)
  local home = Home.Data()
  home.guests[index], home.left[index] = nil, Stop()
  local tickets = 1 + math.floor(Home.Comfort(room + 1) / comfortForTicket)
  if Home.Has(room + 1, Guests.Taste(tonumber(index))) then tickets = tickets + treat end
  PlayerData.Give(Config().ticketItemId, tickets)
  Home.Lose(room + 1)
  CommonTips.Note { text = Text("Coaches/GotOff", Text(Guests.TextOf(index)), tickets), icon = "icons/tickets" }
end

-- Called repeatedly while the coaches are shown
function Guests.Welcome()
  WatchSeats()
  local left, count = {}, 0
  for index, room in pairs(Aboard()) do
    if People():GetPassenger(index) then count = count + 1 else left[index] = room end
  end
  for index, room in pairs(left) do Thank(index, room) end
  local now = CS.Engine.Clock.Now
  if count >= least then
    nextTime = nil
  elseif not nextTime then
    nextTime = now + pause
  elseif now > nextTime then
    nextTime = nil
    local first = math.random(#guests)
    for place = first, first + #guests - 1 do
      local index = place % #guests + 1
      if not Guests.IsAboard(index) and not Guests.HasLeft(index) then return LetIn(index, 1, "passenger:board") end
    end
  end
end

local function Platform() return Manager "MainSceneCharacterManager" end

-- When the next people cross the platform, or nil while it is empty, and the first of the two guests who stand there
local crossing, standing

-- Puts the two guests who talk on the platform where the window shows them.
function Guests.StandInSight()
  local places = Platform().npcPosObj
  if IsNull(places) then return end
  -- The program's places for them reach behind the goods and the boards. At 4:3 the boards would hide one and a half of them, so both stand there.
  local isNarrow = CS.Engine.Screen.Width < CS.Engine.Screen.Height * 1.37
  places:Find("Talk").LocalPosition = CS.Engine.Vector3(isNarrow and 4 or 0, -2, -11)
end

-- Places two guests on the platform, who talk.
local function Gather()
  Manager("HomeManager").homeTran = CS.Engine.World.Find("PlatformPeople")
  Platform():InitNpcPos()
  Guests.StandInSight()
  -- The same two for the whole stop, also after a look at another screen, and never both at the next, whichever way the train goes
  standing = (PlayerData.ServerData.station * 2 + Staged.Visits() % 2) % #guests + 1
  Platform():CreateNpc(RecordOf(standing), 0, true)
  Platform():CreateNpc(RecordOf(standing % #guests + 1), 0, false)
  Wardrobe.DressFigures()
  crossing = 0
end

-- Called repeatedly while the platform is shown. The people who cross it come from beyond its edge.
function Guests.Cross()
  if not crossing then Gather() end
  local now = CS.Engine.Clock.Now
  if now < crossing then return end
  -- Late enough for the last ones to have left the window when they come again
  crossing = now + math.random(28, 32)
  Manager("HomeManager").homeTran = CS.Engine.World.Find("PlatformGuests")
  -- The two who stand there can't cross the platform as well.
  local ids, others = {}, #guests - 2
  local first = math.random(others)
  for place = 1, math.random(2) do ids[place] = RecordOf((standing + 1 + (first + place) % others) % #guests + 1) end
  Platform():CreatePassengers(ids, true)
end

function Guests.Scatter()
  crossing = nil
  Platform():RecycleAll()
end

-- The name of the text with a guest's name; with "Words" added, that of the guest's answer
function Guests.TextOf(index) return guests[tonumber(index)].text end

function PlayerData.GetCharacterSkinsPath(id)
  local record = GetCA(id)
  if (record.skin or "") == "" then return Wardrobe.SkinsOf(id) end
  return Json.encode { ["1"] = { { resPath = record.resDir, skinPath = record.skin } } }
end
