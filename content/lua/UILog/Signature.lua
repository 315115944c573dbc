-- The first page. The conductor's one stroke is kept in the player's data as log.signature: x and y in turn, from the middle of the book.
local View = require "UILog/UILogView"

-- The book's place with both pages in sight
local Signature = { template = "Signature", middle = -33 }

-- The shortest length of a stroke; a shorter one counts as a blot.
local least = 120

local function Kept() return PlayerData.ServerData.log and PlayerData.ServerData.log.signature end

-- Pixels in a unit of the panel
local function Scale() return CS.Engine.Screen.Width / View.self.Owner.Rect.Size.x end

-- How far the book has been moved from its place
local function Aside() return View.Group_Book.self.Owner.LocalPosition.x - Signature.middle end

-- The layout for which the pad was created, and that of the last frame
local padFor, seen

-- The book's place and size and the window's size, as one number to compare
local function Layout() return Aside() + Scale() + View.Group_Book.self.Owner.LocalScale.x end

-- The width of the ink along the stroke in pixels
local function Ink(scale)
  return CS.Engine.Curve.Parse(string.format("0 %g, 0.15 %g, 0.8 %g, 1 %g", 3 * scale, 8 * scale, 7 * scale, 2 * scale))
end

local function Brush(view) return view.Group_Pad.self.Owner:Get(CS.UIBrush) end

local function ShowWords(view)
  local isSigned = Kept() ~= nil
  view.Txt_Sign:SetText(isSigned and Text("Log/Signed", PlayerData.name) or Text("Log/Sign"))
  view.Txt_How:SetText(isSigned and "" or Text("Log/SignWords"))
  view.Btn_2.self:SetActive(isSigned)
end

function Signature.show(view)
  local found, count = 0, 0
  for _, page in ipairs(Records("LogFactory")) do
    count = count + 1
    if Log.IsFound(page) then found = found + 1 end
  end
  view.Txt_Found:SetText(Text("Log/Found", found, count))
  ShowWords(view)
end

-- An empty pad takes one stroke; a signed one shows it and takes none.
function Signature.rest(view)
  local panel, scale, aside = View.self.Owner, Scale(), Aside()
  view.RawImg_Ink:SetWidthHeight(panel.Rect.Size.x, panel.Rect.Size.y)
  view.RawImg_Ink.Owner.Position = panel.Position
  padFor = Layout()
  local brush, stroke = Brush(view), Kept()
  brush.curve = Ink(scale)
  view.Group_Pad.self:SetActive(false)
  view.Group_Pad.self:SetActive(true)
  view.RawImg_Ink:SetActive(true)
  if not stroke then return end
  for place = 1, #stroke, 2 do
    brush.line.Points:Add(CS.Engine.Vector3((stroke[place] + aside) * scale, stroke[place + 1] * scale, 0))
  end
  brush:EndDraw()
end

-- The ink is a picture of the whole window, and must be drawn again when the book has moved or grown.
function Signature.update(view)
  local before = seen
  seen = Layout()
  if seen == before and seen ~= padFor then Signature.rest(view) end
end

function Signature.leave(view)
  view.Group_Pad.self:SetActive(false)
  view.RawImg_Ink:SetActive(false)
end

local function Keep(view)
  local screen, scale, aside, points = CS.Engine.Screen, Scale(), Aside(), Brush(view).allPoints[0]
  local stroke, way = {}, 0
  for place = 0, points.Count - 1 do
    local x = math.floor((points[place].x - 0.5) * screen.Width / scale - aside + 0.5)
    local y = math.floor((points[place].y - 0.5) * screen.Height / scale + 0.5)
    local step = #stroke == 0 and 1 or math.abs(x - stroke[#stroke - 1]) + math.abs(y - stroke[#stroke])
    if step > 0 then stroke[#stroke + 1], stroke[#stroke + 2] = x, y end
    way = way + step
  end
  if way < least then return Signature.rest(view) end
  PlayerData.ServerData.log = { signature = stroke }
  PlayerData.Save()
  PlaySound("notice")
  ShowWords(view)
end

function Signature.click(view, _, number)
  if number == 1 then return Keep(view) end
  PlayerData.ServerData.log = nil
  PlayerData.Save()
  ShowWords(view)
  Signature.rest(view)
end

return Signature
