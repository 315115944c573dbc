-- The album: earlier looks of the rooms, which can be restored
local View = require("UIHome/UIHomeView").Group_Arrange.Group_Album

local Album = {}

local most = 11

-- The room of the picture in a screen as high as the design, and the picture on its page
local shot, small = { width = 1640, height = 540 }, { width = 438, height = 144 }

-- Pictures by the layouts that they show
local pictures = {}
local pages = {}
-- The frame in which the last picture was taken: each furnishes a whole room, so that several in one frame would be noticed.
local lastFrame
-- Whether a visible page lacks its picture
local isWaiting = false

-- A layout leaves out the parts that belong to the coach itself.
local function WithWalls(layout, coach)
  local pieces, own = Home.Pieces(layout), GetCA(coach)
  local covered = {}
  for _, piece in ipairs(pieces) do covered[GetCA(piece.id).type] = true end
  for _, id in ipairs { own.defaultWallPaper, own.defaultFloor } do
    if not covered[GetCA(id).type] then pieces[#pieces + 1] = { id = id, ufid = "0", skin = 0, x = 0, y = 0, z = 0 } end
  end
  -- The last part is the coach's outside.
  for place = 1, #own.bayInfos - 1 do
    local part = own.bayInfos[place]
    pieces[#pieces + 1] = { id = part.bayFurniture, ufid = "0", skin = 0, x = part.offsetX, y = 0, z = 0 }
  end
  return Home.Layout(pieces)
end

local function Picture(page)
  local layout, frame = WithWalls(page.layout, page.coach), CS.Engine.Clock.FrameCount
  if not pictures[layout] and frame ~= lastFrame then
    local scale = CS.Engine.Screen.Height / 1080
    pictures[layout] = Home.Manager():GetThumbnailByRoomJson(
      layout, math.floor(shot.width * scale), math.floor(shot.height * scale), 0, 0, small.width, small.height)
    lastFrame = frame
  end
  return pictures[layout]
end

-- Called repeatedly while the album is open
function Album.Step()
  if not isWaiting then return end
  isWaiting = false
  View.ScrollGrid_Pages.grid.self:RefreshAllElement()
end

local function Kept() return Home.Data().album end

-- Pages are for all coaches; the first one is how this coach looked on the first day.
function Album.Show(room)
  local coach = GetCA(Home.Data().rooms[room].coach)
  pages = { { name = Text("Coaches/FirstPage", coach.name), coach = coach.id, layout = Home.FirstLayout(coach, function() return 0 end) } }
  for place, page in ipairs(Kept()) do
    -- The coach itself may be gone.
    local from = GetCA(page.coach)
    pages[place + 1] = { name = from and Text("Coaches/PageOf", from.name, page.day) or page.day, coach = (from or coach).id, layout = page.layout }
  end
  local grid = View.ScrollGrid_Pages.grid.self
  grid:SetDataCount(#pages)
  grid:RefreshAllElement()
  SetUsable(View.Btn_Keep.self, #Kept() < most)
end

function Album.Keep(room, layout)
  table.insert(Kept(), 1, { coach = Home.Data().rooms[room].coach, day = PlayerData.Today(), layout = layout })
  PlayerData.Save()
  PlaySound "page"
  CommonTips.Note { text = Text "Coaches/Kept", icon = "icons/star" }
end

function Album.Functions(furnish, refresh)
  local functions = {}

  function functions.Home_Group_Arrange_Group_Album_ScrollGrid_Pages_SetGrid(cell, index)
    local picture = Picture(pages[index])
    cell.RawImg_Room:SetActive(picture ~= nil)
    if picture then cell.RawImg_Room:SetTexture(picture) else isWaiting = true end
    cell.Txt_Name:SetText(pages[index].name)
    cell.Btn_Tear.self:SetActive(index > 1)
    cell.Btn_Tear.self:SetClickParam(tostring(index))
    cell.Btn_Furnish:SetClickParam(tostring(index))
  end

  function functions.Home_Group_Arrange_Group_Album_ScrollGrid_Pages_Item_Btn_Furnish_Click(_, index)
    furnish(pages[tonumber(index)].layout)
  end

  -- The next page takes the place of one that is torn out, so quick presses would empty the album.
  function functions.Home_Group_Arrange_Group_Album_ScrollGrid_Pages_Item_Btn_Tear_Click(_, index)
    local place = tonumber(index)
    CommonTips.Ask {
      title = Text "Coaches/TearOut", text = Text("Coaches/TearOutWords", pages[place].name), no = Text "80600067",
      onYes = function()
        table.remove(Kept(), place - 1)
        PlayerData.Save()
        refresh()
      end,
    }
  end

  return functions
end

return Album
