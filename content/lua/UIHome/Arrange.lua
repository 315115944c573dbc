-- Arranging a room with what the player owns, and trying out what is on sale
local View = require("UIHome/UIHomeView").Group_Arrange
local Album = require "UIHome/Album"

local Arrange = { isOn = false }

local wallpaper, floor = 12600182, 12600176

-- The room, counted from the engine, and the functions that the home's screen runs after changes and at the end
local room, changed, over
-- The piece whose buttons show, and the drawer that is open: Shelf, Sale or Album
local chosen, drawer = nil, "Shelf"
-- The piles of alike pieces on the shelf, and what is on sale
local shelf, goods = {}, {}
-- How the room looked before. What the player owns stays as it is stored until the room is kept, so that nothing is lost if the game dies.
local before
-- Pieces that stand in the room but aren't bought: { good =, ufid =, id =, covered = { ufid =, id = } }
local trial
-- Whether a card was dragged into the room, and the pointer holds its piece
local isDraggedIn = false
-- Whether a page of the album has replaced the whole room, which stays that way only if the player says so
local isReplaced

local function Rooms() return Home.Manager() end

local function Covering(id)
  local type, shown = GetCA(id).type, Rooms():GetRoom(room - 1)
  return type == wallpaper and shown.wallFur or type == floor and shown.floorFur or nil
end

-- What the player owns and hasn't placed, by its numbers
local function Unplaced()
  local pieces, home = {}, Home.Data()
  for ufid, id in pairs(home.stored) do pieces[ufid] = id end
  for _, piece in ipairs(Home.Pieces(home.rooms[room].layout)) do pieces[piece.ufid] = piece.id end
  for _, piece in ipairs(Home.Pieces(Rooms():GetRoomJson(room - 1))) do pieces[piece.ufid] = nil end
  return pieces
end

local function ShowShelf()
  local piles = {}
  shelf = {}
  for ufid, id in pairs(Unplaced()) do
    if GetCA(id) then
      -- Lamps with different glasses aren't alike, nor are aquariums with fish.
      local kind = id .. "/" .. Lamps.Glass(ufid) .. (#Home.Fish(ufid) > 0 and "/" .. ufid or "")
      if not piles[kind] then
        piles[kind] = { kind = kind, id = id, num = 0 }
        shelf[#shelf + 1] = piles[kind]
      end
      piles[kind].ufid, piles[kind].num = ufid, piles[kind].num + 1
    end
  end
  -- A wallpaper or floor can't be put away, only replaced. Without the coach's own ones here, the player could never go back to them.
  local shown, coach = Rooms():GetRoom(room - 1), GetCA(Home.Data().rooms[room].coach)
  for own, present in pairs { [coach.defaultWallPaper] = shown.wallFur, [coach.defaultFloor] = shown.floorFur } do
    if present.ca.id ~= own then shelf[#shelf + 1] = { kind = tostring(own), id = own, ufid = "", num = 1 } end
  end
  table.sort(shelf, function(a, b) return a.kind < b.kind end)
  View.Group_Shelf.Txt_Empty:SetActive(#shelf == 0)
  local grid = View.Group_Shelf.ScrollGrid_Store.grid.self
  grid:SetDataCount(#shelf)
  grid:RefreshAllElement()
end

local function ShowSale()
  local sale, good = View.Group_Sale, trial and trial.good
  local grid = sale.ScrollGrid_Goods.grid.self
  grid:SetDataCount(#goods)
  grid:RefreshAllElement()
  local piece = good and GetCA(trial.id)
  local owned = piece and Home.Owned(piece.id) or 0
  -- A wallpaper or floor takes the comfort of the one before away.
  local adds = piece and piece.comfort - (trial.covered and GetCA(trial.covered.id).comfort or 0)
  sale.Txt_Name:SetText(piece and piece.name or Text "Coaches/ForSale")
  sale.Txt_Comfort:SetText(piece and Text(owned > 0 and "Coaches/AddsOwned" or "Coaches/Comfort", string.format("%+d", adds), owned) or "")
  sale.Txt_Words:SetText(piece and piece.describe or Text "Coaches/Try")
  sale.Btn_Buy.self:SetActive(good ~= nil)
  if not good then return end
  local price = Shops.Price(good)[1]
  ShowPrice(sale.Btn_Buy, price)
  NameOnTip(sale.Btn_Buy.self, nil, price)
  SetUsable(sale.Btn_Buy.self, Shops.CanTrade(good))
end

local function Refresh()
  for _, name in ipairs { "Shelf", "Sale", "Album" } do
    View["Group_" .. name].self:SetActive(name == drawer)
    View["Btn_" .. name].Img_Chosen:SetActive(name == drawer)
  end
  if drawer == "Shelf" then ShowShelf() elseif drawer == "Sale" then ShowSale() else Album.Show(room) end
  changed()
end

-- The chosen piece has an outline, and buttons once it is at rest.
local function Choose(ufid)
  chosen = ufid
  Rooms().cam.renderSceneObject = ufid and Rooms():GetFurnitureByUfid(ufid).view or nil
  View.Group_Piece.self:SetActive(false)
end

function Arrange.HideButtons() Choose(nil) end

-- Whether cells have crosses because pieces are in each other's way
local function IsTight()
  local shown = Rooms():GetRoom(room - 1)
  return shown.floorMap:IsTileError() or shown.wallMap:IsTileError()
end

local function TellTight()
  CommonTips.Note { text = Text "Coaches/Blocked", isBad = true, isOver = function() return not (Arrange.isOn and IsTight()) end }
end

-- Where a new piece for the wall hangs: as high as there is room, or a lamp would hang from nothing, and there nearest to the middle
local function PlaceOnWall(kind)
  if kind.place ~= "Wall" then return end
  local shown = Rooms():GetRoom(room - 1)
  local middle = math.floor((shown.ca.CoachX - kind.x) / 2)
  for row = shown.ca.CoachY - kind.y - 1, 0, -1 do
    for away = 0, middle do
      for _, column in ipairs { middle - away, middle + away } do
        if shown.wallMap:IsTileRangeEmpty(column, row, kind.x, kind.y, kind.sortingLayer) then return column, row end
      end
    end
  end
end

-- Puts a piece into the room, and returns the one that it covers. A piece for a whole wall or floor needs no grid.
local function Add(id, ufid)
  Arrange.HideButtons()
  local kind = GetCA(id)
  local column, row = PlaceOnWall(kind)
  local replaced = Rooms():AddFurniture(room - 1, id, ufid, not isDraggedIn)
  if isDraggedIn and not Covering(id) then
    -- The pointer holds it by its foot.
    local home, foot = Rooms(), Rooms():GetFurnitureByUfid(ufid).container.Position
    home.recordMouseDownFurPos, home.LastFurnitureScreenPos = foot, home.cam.homeCamera:WorldToScreen(foot)
    return replaced
  end
  -- After a key press no button is released, and the next press anywhere would drag the piece.
  Rooms():ReleaseMoveFurniture()
  if Covering(id) then
    Rooms():ReleaseSelectFurniture()
  elseif column then
    Rooms():GetRoom(room - 1):SetFurniture(column, row, Rooms():GetFurnitureByUfid(ufid), true)
    Rooms():RefreshTiles(room - 1, false)
  elseif Rooms():GetFurnitureByUfid(ufid).IsHidden then
    CommonTips.Note {
      text = Text("Coaches/Behind", kind.name), icon = kind.iconPath,
      isOver = function()
        local piece = Arrange.isOn and Rooms():GetFurnitureByUfid(ufid)
        return not (piece and piece.IsHidden)
      end,
    }
  end
  return replaced
end

-- Puts a piece with all that stands on it or under it away
local function PutAway(ufid)
  Arrange.HideButtons()
  Rooms().selectFurniture = Rooms():GetFurnitureByUfid(ufid)
  Rooms():RemoveSelectFurniture(room - 1)
  Rooms():ReleaseSelectFurniture()
  if trial and not Rooms():GetFurnitureByUfid(trial.ufid) then trial = nil end
end

-- Removes a piece that was only tried out
local function EndTrial()
  local tried = trial
  if not tried then return end
  if not tried.covered then
    -- The player's own pieces in its pile stay.
    Arrange.HideButtons()
    Rooms():GetRoom(room - 1):RemoveFurniture(Rooms():GetFurnitureByUfid(tried.ufid), false)
    Rooms():RefreshTiles(room - 1, false)
    Rooms():ReleaseSelectFurniture()
  elseif tried.covered.ufid ~= "" then
    Add(tried.covered.id, tried.covered.ufid)
  elseif GetCA(tried.id).type == floor then
    Rooms():RemoveFloor(room - 1)
  else
    Rooms():RemoveWallParper(room - 1)
  end
  trial = nil
end

-- Called when a piece is taken or moved
function Arrange.Piece(_, type, ufid)
  -- A press may still hold a piece that another one has just put away.
  if Rooms():GetFurnitureByUfid(ufid) and type ~= wallpaper and type ~= floor then Choose(ufid) end
end

-- Presses a card that is dragged from its list into the room
local function DragIn()
  local events = CS.Engine.PointerEvents
  local pointer, card = events.Pointer, events.Pointer.PressedHit
  isDraggedIn = isDraggedIn and pointer.IsDragging
  if isDraggedIn or not pointer.IsDragging or not pointer.Hit or events.IsOverCanvas then return end
  local list = ({ Btn_Take = View.Group_Shelf.ScrollGrid_Store, Btn_Try = View.Group_Sale.ScrollGrid_Goods })[card.Name]
  -- The list may have scrolled the card out of sight.
  if not list or not card.Active then return end
  isDraggedIn = true
  -- This ends the scrolling.
  list.self:SetEnable(false)
  list.self:SetEnable(true)
  card:Get(CS.Plume.UIBtn):BtnClick()
end

-- Called repeatedly while a room is arranged. Shows the buttons above the chosen piece and its pile, so that they don't cover it.
-- While it is dragged, they would cover the piece on which it is to be stacked.
function Arrange.Step()
  if drawer == "Album" then Album.Step() end
  DragIn()
  local home, buttons = Rooms(), View.Group_Piece
  if not chosen or buttons.self.Owner.ActiveSelf or home.moveFurniture or home.isTween then return end
  local piece = home:GetFurnitureByUfid(chosen)
  local place = home:GetUIPosition(piece.container.Position)
  place.y = home:GetUIPosition(piece:GetHighestFurniture().BoxBounds.Max).y + 50
  buttons.self:SetAnchoredPosition(place)
  buttons.Btn_Turn.self:SetActive((GetCA(piece.ca.id).turnedSkin or -1) > 0)
  buttons.self:SetActive(true)
end

-- What stands where, in an order that doesn't change when a piece is only touched
local function Standing()
  local pieces = Home.Pieces(Rooms():GetRoomJson(room - 1))
  table.sort(pieces, function(a, b) return tonumber(a.ufid) < tonumber(b.ufid) end)
  return Home.Layout(pieces)
end

-- Bends over a room's floor with a drawer open
function Arrange.Begin(index, opened, middle)
  Arrange.isOn, room, drawer, trial, goods, isReplaced = true, index, opened, nil, Home.Goods(), false
  local home = Rooms()
  -- The camera stays in front of the middle of the coach while it looks down at the floor.
  home:SetCameraTypeStr "Floor"
  home:DesignMode()
  home:SetRange(middle, middle)
  home:SetCameraTypeStr ""
  home:SetCameraType("Floor", true, true)
  before = Standing()
  Arrange.HideButtons()
  Refresh()
end

local function Finish()
  Arrange.HideButtons()
  Arrange.isOn = false
  Rooms():FreeMode()
  over()
end

local function Undo()
  trial = nil
  Rooms():LoadJson(room - 1, Home.Data().rooms[room].layout)
  Rooms():RefreshSpecialRoomPileUpData(room - 1)
  Finish()
end

-- Keeps the room's layout, unless something is in the way
local function Keep()
  EndTrial()
  if Rooms():RefreshTiles(room - 1, false) then return false end
  local home = Home.Data()
  home.stored, home.rooms[room].layout = Unplaced(), Rooms():GetRoomJson(room - 1)
  PlayerData.Save()
  return true
end

local function Done()
  local tried = trial and GetCA(trial.id)
  if not Keep() then
    TellTight()
    Refresh()
    return
  end
  Finish()
  -- A player who has found a place for a piece may think that it is bought.
  CommonTips.Note(tried and { text = Text("Coaches/Returned", tried.name), icon = tried.iconPath } or { text = Text "Coaches/Saved", icon = "icons/chair" })
end

-- A player who goes back without choosing may have forgotten a change, so a prompt asks.
function Arrange.Leave()
  EndTrial()
  if Standing() == before then return Undo() end
  Arrange.HideButtons()
  Refresh()
  CommonTips.Ask {
    title = Text "Coaches/AsItIs", text = Text "Coaches/AsItIsWords", yes = Text "Coaches/Done", no = Text "Coaches/Undo",
    onYes = Done, onNo = Undo, onClose = function() end,
  }
end

-- Called when the game closes while a room is being arranged. What was put in the way last goes to the shelf, or all changes would be lost.
function Arrange.Quit()
  if not Arrange.isOn or isReplaced then return end
  while not Keep() do
    local last
    Home.AnyPiece(room, function(piece) if piece.isBlock then last = piece.ufid end end)
    PutAway(last)
  end
end

local function Buy()
  local good, id = trial.good, trial.id
  -- The player gets the piece under the number that it was tried out with, so it stays in its place.
  if not Shops.Trade(good) then return end
  trial = nil
  PlaySound "reward"
  CommonTips.Note { text = Text("Coaches/Bought", GetCA(id).name), icon = GetCA(id).iconPath, isGain = true }
  Refresh()
end

-- Furnishes the room as on a page of the album, as far as the pieces are here or on the shelf
local function Furnish(layout)
  local owned, pieces, missing = Unplaced(), {}, 0
  for _, piece in ipairs(Home.Pieces(Rooms():GetRoomJson(room - 1))) do owned[piece.ufid] = piece.id end
  for _, piece in ipairs(Home.Pieces(layout)) do
    local ufid = owned[piece.ufid] == piece.id and piece.ufid or nil
    for each, id in pairs(owned) do
      if not ufid and id == piece.id then ufid = each end
    end
    if ufid then
      owned[ufid], piece.ufid = nil, ufid
      pieces[#pieces + 1] = piece
    else
      missing = missing + 1
    end
  end
  Arrange.HideButtons()
  Rooms():LoadJson(room - 1, Home.Layout(pieces))
  Rooms():RefreshSpecialRoomPileUpData(room - 1)
  isReplaced = true
  if missing > 0 then CommonTips.Note { text = Text("Coaches/Missing", missing), icon = "icons/chair" } end
  Refresh()
end

local function KeepPage()
  Album.Keep(room, Rooms():GetRoomJson(room - 1))
  Refresh()
end

function Arrange.Functions(whenChanged, whenOver)
  changed, over = whenChanged, whenOver
  local functions = {}

  for _, name in ipairs { "Shelf", "Sale", "Album" } do
    functions["Home_Group_Arrange_Btn_" .. name .. "_Click"] = function()
      EndTrial()
      drawer = name
      Refresh()
    end
    functions["Home_Group_Arrange_Group_" .. name .. "_Btn_Done_Click"] = function()
      if isReplaced then Arrange.Leave() else Done() end
    end
  end

  function functions.Home_Group_Arrange_Group_Shelf_ScrollGrid_Store_SetGrid(cell, index)
    local pile = shelf[index]
    cell.Img_Icon:SetSprite(GetCA(pile.id).iconPath)
    cell.Txt_Name:SetText(GetCA(pile.id).name)
    cell.Txt_Num:SetText(pile.num > 1 and "×" .. pile.num or "")
    cell.Btn_Take:SetClickParam(tostring(index))
  end

  function functions.Home_Group_Arrange_Group_Shelf_ScrollGrid_Store_Item_Btn_Take_Click(_, index)
    -- In a full room, all further pieces would land inside each other.
    if IsTight() and not isDraggedIn then return TellTight() end
    local pile = shelf[tonumber(index)]
    if pile.num == 1 then
      -- The next pile takes this one's place, but not the quick presses there.
      local list = View.Group_Shelf.ScrollGrid_Store
      local guard = list.self.Owner:Find "Viewport/Guard"
      guard.Position = list.grid.self:GetChildByIndex(index - 1).Position
      Guard(guard)
    end
    Add(pile.id, pile.ufid)
    Refresh()
  end

  function functions.Home_Group_Arrange_Group_Sale_ScrollGrid_Goods_SetGrid(cell, index)
    local good = goods[index]
    local price = Shops.Price(good)[1]
    local piece = GetCA(Shops.Contents(good)[1].id)
    cell.Img_Icon:SetSprite(piece.iconPath)
    ShowPrice(cell, price)
    cell.Txt_Price:SetColor(PlayerData.CanPay { price } and "#fff4d6" or "#ff8f7a")
    cell.Img_Chosen:SetActive(trial ~= nil and trial.good == good)
    cell.Btn_Try:SetClickParam(tostring(index))
    NameOnTip(cell.Btn_Try, piece.name, price)
  end

  function functions.Home_Group_Arrange_Group_Sale_ScrollGrid_Goods_Item_Btn_Try_Click(_, index)
    local good = goods[tonumber(index)]
    local isSame = trial and trial.good == good and not isDraggedIn
    EndTrial()
    if not isSame then
      local id, ufid = Shops.Contents(good)[1].id, Home.NextUfid()
      local covering = Covering(id)
      local covered = covering and { id = covering.ca.id }
      local replaced = Add(id, ufid)
      if covered then covered.ufid = replaced end
      trial = { good = good, id = id, ufid = ufid, covered = covered }
    end
    Refresh()
  end

  function functions.Home_Group_Arrange_Group_Piece_Btn_Turn_Click()
    local piece = Rooms():GetFurnitureByUfid(chosen)
    local turned = GetCA(piece.ca.id).turnedSkin
    Rooms():ChangeFurnitureSkin(room - 1, chosen, piece.SkinId == turned and 0 or turned)
  end

  function functions.Home_Group_Arrange_Group_Piece_Btn_Store_Click()
    PutAway(chosen)
    Refresh()
  end

  functions.Home_Group_Arrange_Group_Shelf_Btn_Undo_Click = Undo
  functions.Home_Group_Arrange_Group_Sale_Btn_Buy_Click = Buy
  functions.Home_Group_Arrange_Group_Album_Btn_Keep_Click = KeepPage
  AddFunctions(functions, Album.Functions(Furnish, Refresh))
  return functions
end

return Arrange
