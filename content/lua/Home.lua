-- The rooms in the coaches and what the player owns for them: ServerData.home
Home = {
  -- A screen that shows the rooms puts functions here: Piece(pos, type, ufid), Look(pos, ufid, id), Room(index), LetGo()
  screen = nil,
}

-- The program also reads layouts, and fails on a damaged one.
local function IsLayout(text)
  local isRead, layout = pcall(Json.decode, text)
  return isRead and Saves.Fits(layout, { { { id = "number", x = "number", y = "number", z = "number" } } })
end

local function IsPiece(_, id) return Saves.Knows(id, "HomeFurnitureFactory") end

-- All pieces in a layout's text, whether this version knows them or not
local function Read(layout)
  local pieces = {}
  for id, ufid, skin, x, y, z in layout:gmatch '"id":(%d+),"ufid":(%d+),"skinId":(%d+),"x":(%-?%d+),"y":(%-?%d+),"z":(%-?%d+)' do
    pieces[#pieces + 1] = { id = tonumber(id), ufid = ufid, skin = tonumber(skin), x = tonumber(x), y = tonumber(y), z = tonumber(z) }
  end
  return pieces
end

-- Takes the pieces of a layout back from the shelf, as far as they are still there.
local function Unshelve(layout, stored)
  local pieces = {}
  for _, piece in ipairs(Read(layout)) do
    if stored[piece.ufid] then pieces[#pieces + 1], stored[piece.ufid] = piece, nil end
  end
  return Home.Layout(pieces)
end

-- Gives each coach its room: there may be more or fewer coaches than in the last version. The furniture of a missing one lies on the shelf until
-- it is back.
local function Couple(home, later)
  local layouts, away = {}, later.rooms or {}
  for _, room in ipairs(home.rooms) do layouts[tostring(room.coach)] = room.layout end
  local function Take()
    home.next = home.next + 1
    return home.next
  end
  home.rooms = {}
  for place, coach in ipairs(Home.Coaches()) do
    local id = tostring(coach.id)
    local layout = layouts[id] or away[id] and Unshelve(away[id], home.stored) or Home.FirstLayout(coach, Take)
    home.rooms[place], layouts[id], away[id] = { coach = coach.id, layout = layout }, nil, nil
  end
  for id, layout in pairs(layouts) do
    away[id] = layout
    for _, piece in ipairs(Read(layout)) do home.stored[piece.ufid] = piece.id end
  end
  later.rooms = next(away) and away
end

-- The first pieces on the shelf
local spare = { "花箱", "一堆行李", "吊灯", "鼠尾草墙纸", "蓝漆地板" }

local function Shelve(home, id)
  home.next = home.next + 1
  home.stored[tostring(home.next)] = id
end

-- Furnishes the coaches of a new player. Furniture that only a later version knows is kept apart on the shelf.
local function Sift(home, later)
  local isNew = not home.next
  home.next = home.next or 100
  -- A coach that is back takes its furniture from the shelf, also what the last version didn't know.
  Saves.Sift(home.stored, later, "stored", IsPiece)
  Couple(home, later)
  if isNew then
    for _, name in ipairs(spare) do Shelve(home, FindRecord("HomeFurnitureFactory", name)) end
  end
  for _, room in ipairs(home.rooms) do
    local all, known = Read(room.layout), {}
    for _, piece in ipairs(all) do
      if IsPiece(nil, piece.id) then known[#known + 1] = piece else home.stored[piece.ufid] = piece.id end
    end
    if #known < #all then room.layout = Home.Layout(known) end
  end
  Saves.Sift(home.stored, later, "stored", IsPiece)
  Saves.Sift(home.jobs, later, "jobs", function(id) return Saves.Knows(id, "HomeCharacterFactory") end)
  if home.guests then Saves.Sift(home.guests, later, "guests", function(index, room) return Guests.Get(tonumber(index)) ~= nil and home.rooms[room + 1] ~= nil end) end
end

Saves.Keep("home", {
  rooms = { { coach = "number", layout = IsLayout } }, stored = { "number" }, next = Saves.Maybe "number", fish = { { "number" } }, ripe = { "number" },
  lost = { "boolean" }, jobs = { { ufid = "string", till = "number" } }, guests = Saves.Maybe { "number" }, sitting = { "string" }, glass = { "number" },
  worn = { "boolean" }, inspector = Saves.Maybe "string", left = { "string" }, stop = Saves.Maybe "string",
  album = { { coach = "number", day = "string", layout = IsLayout } },
}, Sift)

function Home.Manager() return Manager("HomeManager") end

-- The text of a layout with such pieces: { id =, ufid =, skin =, x =, y =, z = }
function Home.Layout(pieces)
  local entries = {}
  for place, each in ipairs(pieces) do
    entries[place] = string.format('"%d":[{"id":%d,"ufid":%s,"skinId":%d,"x":%d,"y":%d,"z":%d}]', place, each.id, each.ufid, each.skin, each.x, each.y, each.z)
  end
  return "{" .. table.concat(entries, ",") .. "}"
end

-- The pieces in a layout's text, without those that this version doesn't know
function Home.Pieces(layout)
  local pieces = {}
  for _, piece in ipairs(Read(layout)) do
    if IsPiece(nil, piece.id) then pieces[#pieces + 1] = piece end
  end
  return pieces
end

-- How a coach is furnished on the first day; take gives each piece its number.
function Home.FirstLayout(coach, take)
  local pieces = {}
  for place, row in ipairs(GetCA(coach.templateId).furnitures) do
    pieces[place] = { id = row.id, ufid = take(), skin = 0, x = row.x, y = row.y, z = 0 }
  end
  return Home.Layout(pieces)
end

-- The coaches with a room, in their order behind the engine
function Home.Coaches()
  local coaches = {}
  for _, coach in ipairs(Records "HomeCoachFactory") do
    if (coach.templateId or -1) > 0 then coaches[#coaches + 1] = coach end
  end
  return coaches
end

function Home.Data() return PlayerData.ServerData.home end

-- Calls an action with each piece in a room, counted from 1, until it returns true
function Home.AnyPiece(room, action)
  local shown = Home.Manager():GetRoom(room - 1)
  for _, list in ipairs { shown.wallFurniture, shown.floorFurniture } do
    for index = 0, list.Count - 1 do
      if action(list[index]) then return true end
    end
  end
  return false
end

-- How comfortable a room is as it stands
function Home.Comfort(room)
  local comfort = 0
  Home.AnyPiece(room, function(piece) comfort = comfort + (GetCA(piece.ca.id).comfort or 0) end)
  return comfort
end

local function HasTag(piece, tag)
  for _, row in ipairs(GetCA(piece.skinCA.id).tagList) do
    if row.id == tag then return true end
  end
  return false
end

-- Whether a room has a piece with a tag
function Home.Has(room, tag)
  return Home.AnyPiece(room, function(piece) return HasTag(piece, tag) end)
end

-- Pieces get numbers that stay with them.
function Home.NextUfid() return tostring(Home.Data().next + 1) end

function Home.IsFurniture(id) return math.floor(id / 100000) == 813 end

-- Puts new pieces on the shelf.
function Home.Receive(id, num)
  for _ = 1, num do Shelve(Home.Data(), id) end
  PlayerData.Save()
end

-- How many pieces of a kind the player has, on the shelf and in the coaches
function Home.Owned(id)
  local home, count = Home.Data(), 0
  for _, each in pairs(home.stored) do count = count + (each == id and 1 or 0) end
  for _, entry in ipairs(home.rooms) do
    for _, piece in ipairs(Home.Pieces(entry.layout)) do count = count + (piece.id == id and 1 or 0) end
  end
  return count
end

-- What the furniture man sells
function Home.Goods()
  local goods = {}
  for _, good in ipairs(Records "CommodityFactory") do
    if good.commodityItemList and Home.IsFurniture(good.commodityItemList[1].id) then goods[#goods + 1] = good end
  end
  return goods
end

-- The kinds of the fish in an aquarium, without those that only a later version knows
function Home.Fish(ufid)
  local kinds = {}
  for _, kind in ipairs(Home.Data().fish[ufid] or {}) do
    if Saves.Knows(kind, "HomeCreatureFactory") then kinds[#kinds + 1] = kind end
  end
  return kinds
end

function Home.AddFish(ufid, kind)
  local fish = Home.Data().fish
  fish[ufid] = fish[ufid] or {}
  table.insert(fish[ufid], kind)
  PlayerData.Save()
  Manager("HomeCreatureManager"):AddFurCreature(ufid, kind)
end

-- Seconds until flowers have seeds again
local ripens = 600

-- Calls an action with each piece of a room that stands on the floor and has a tag
function Home.PiecesWith(room, tag, action)
  local list = Home.Manager():GetRoom(room - 1).floorFurniture
  for index = 0, list.Count - 1 do
    if HasTag(list[index], tag) then action(list[index]) end
  end
end

-- The number of frames until new buttons are shown
local framesToTips
WithEachPlayer(function() framesToTips = 0 end)

-- Hangs what the player has seen along the line into the frames on a wall
local function HangSights(frames)
  local index = 0
  for _, page in ipairs(Records("LogFactory")) do
    if page.mod == Log.kinds.Sights then
      index = index + 1
      frames:RefreshFurPhotoFrame(index, Log.IsFound(page), page.picture)
    end
  end
end

-- A piece's look is created and released as the camera moves.
function PosClickHandler.RefreshLiveFurniture(ufid)
  local piece = Home.Manager():GetFurnitureByUfid(ufid)
  -- The album's pictures are taken of pieces that are in no coach.
  if not piece then return end
  if piece.ca.idCN == "五个相框" then HangSights(piece) end
  if Lamps.Fits(piece.ca.id) then Lamps.Light(piece.roomIdx + 1) end
end

local step = 0

function Home.Step()
  step = step + 1
  if framesToTips == 0 then return end
  framesToTips = framesToTips - 1
  if framesToTips == 0 then Home.Manager():ShowAllFurnitureTip() end
end

-- Puts buttons over what there is to pick or to find
local function ShowFinds()
  local home = Home.Data()
  for room = 1, #home.rooms do
    Home.PiecesWith(room, FindRecord("TagFactory", "植物"), function(piece)
      home.ripe[piece.ufid] = home.ripe[piece.ufid] or 0
      Home.Manager():GiveTip(piece.ufid)
    end)
  end
  for ufid in pairs(home.lost) do Home.Manager():GiveTip(ufid) end
  framesToTips = 3
end

-- A guest who leaves may lose something in the room.
function Home.Lose(room)
  local seats = {}
  Home.PiecesWith(room, FindRecord("TagFactory", "座位"), function(piece) seats[#seats + 1] = piece.ufid end)
  if #seats == 0 then return end
  Home.Data().lost[seats[math.random(#seats)]] = true
  ShowFinds()
end

-- Finds are hidden while the screen shows something else.
local function IsShown(ufid)
  return Home.screen and Home.screen.IsFree() and Home.Manager():GetCurRoom():GetFurniture(ufid) ~= nil
end

function HomeUpdateHandler.FurnitureTipIsActive(ufid)
  local ripe = Home.Data().ripe
  return ripe[ufid] ~= nil and PlayerData.HasCome(ripe, ufid, ripens) and IsShown(ufid)
end

function HomeUpdateHandler.FurnitureRubbishTipIsActive(_, ids)
  for ufid in ids:gmatch "%d+" do
    if Home.Data().lost[ufid] then return IsShown(ufid) end
  end
  return false
end

local function Find(name)
  local item = FindRecord("ItemFactory", name)
  PlaySound "reward"
  PlayerData.Give(item, 1)
  CommonTips.Got(item, 1)
end

function PosClickHandler.OnSpecialFurnitureClickRewards(ufid)
  Home.Data().ripe[ufid] = os.time() + ripens
  Find "金盏花种子"
end

function PosClickHandler.OnSpecialFurnitureCollectRubbish(_, ids)
  for ufid in ids:gmatch "%d+" do Home.Data().lost[ufid] = nil end
  Find "左手手套"
end

-- Fills furniture with its animals again, after rooms were furnished
function Home.Populate()
  ShowFinds()
  for ufid in pairs(Home.Data().fish) do
    Manager("HomeCreatureManager"):RemoveFurAllCreatures(ufid)
    Manager("HomeCreatureManager"):AddFurCreatures(ufid, Home.Fish(ufid))
  end
end

-- Who lives in which coach, or in the last one if there are fewer, and the cell where each stands at first
local people = { { "塔姆", 1, 17, 4 }, { "琼", 1, 28, 4 }, { "布鲁诺", 2, 28, 4 }, { "伊尔丝", 3, 30, 4 }, { "芮恩", 4, 22, 4 } }

function Home.Board()
  local texts = {}
  for room in ipairs(Home.Data().rooms) do
    local entries = {}
    for _, one in ipairs(people) do
      if math.min(one[2], #Home.Data().rooms) == room then
        -- Inside furniture nobody can walk.
        local isFree = Home.Manager():GetRoom(room - 1).floorMap:IsTileRangeEmpty(one[3], one[4], 1, 1, "")
        entries[#entries + 1] = string.format(
          '"%d":[{"isRandom":%s,"offsetX":%d,"offsetZ":%d}]', FindRecord("HomeCharacterFactory", one[1]), not isFree, one[3], one[4])
      end
    end
    texts[room] = "{" .. table.concat(entries, ",") .. "}"
  end
  Manager("HomeCharacterManager"):CreateAll(texts, { Json.encode { cinder = FindRecord("HomeCharacterFactory", "煤球") } })
  Jobs.Resume()
  Guests.Board()
  Inspector.Board()
end

-- Which foot has come down last, in an animation of two steps
local foot

-- The crew's steps are heard on the floor of a room.
function Home.Tread(room)
  -- Often enough for sounds that seem to come from the feet
  if step % 4 > 0 then return end
  for _, row in ipairs(people) do
    local one = Manager("HomeCharacterManager"):GetCharacterById(FindRecord("HomeCharacterFactory", row[1]))
    if one and one.RoomIdx == room - 1 and one.movePart.IsMoving then
      local figure, last = one.animePart.Renderer.Skeleton, foot
      foot = math.floor(figure.Time / figure.Animation.Length * 2)
      if foot ~= last then PlaySound "steps_wood" end
      return
    end
  end
end

-- Puts somebody into a coach, counted from 0: at its door, or elsewhere if furniture blocks that
function Home.LetIn(one, coach)
  local tile = Home.Manager():GetRoom(coach):GetEmptySideTile(true) or Home.Manager():GetRandomWalkTile(coach)
  if tile then one:SetTile(tile) end
end

-- Goes into the coaches, into the first one by default, or back to the platform
function Home.Enter(room)
  Log.Find("book_home")
  BehindLoading(function()
    CS.CBus.Instance:ChangeScene("Home", function() Panels():Open("UI/Home/Home", tostring(room)) end)
  end, PlayerData.ServerData.station, "Coaches")
end

function Home.Leave()
  Guests.KeepSeats()
  Travel("Main", "Coaches", PlayerData.ServerData.station)
end

local function Tell(name)
  return function(...)
    if Home.screen and Home.screen[name] then Home.screen[name](...) end
  end
end

PosClickHandler.OnFurnitureClick = Tell "Piece"
PosClickHandler.OnSpecialFurnitureClick = Tell "Look"
PosClickHandler.OnReleaseSpecialFurniture = Tell "LetGo"
PosClickHandler.OnReleaseFurniture = Tell "LetGo"
PosClickHandler.OnHomeRoomIndex = Tell "Room"
PosClickHandler.CharacterClick = Tell "Crew"
PosClickHandler.PassengerClick = Tell "Guest"
PosClickHandler.PetClick = Tell "Pet"
