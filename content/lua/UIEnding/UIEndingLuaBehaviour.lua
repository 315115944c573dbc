local View = require "UIEnding/UIEndingView"
local films = require "UIEnding/Pictures"

local Behaviour, Functions = {}, {}

-- Durations in seconds: of a line, of its fades, of the crossfade between two pictures, and of the fade at the start and at the end. The nine lines
-- of the last film end just before its music does.
local stands, fades, changes, dark = 9.7, 0.9, 1.8, 1.5
local frame = 1 / 60

-- The film; the index of its present picture, and how long each has been visible; the present line, and how long that has been visible; the
-- alpha of the dark veil; whether the film is over
local pictures, number, ages, line, age, veil, isOver

-- The pictures use two stages in turn; the second is drawn above the first.
local function Stage(which) return View.Group_Pictures["Group_" .. (which - 1) % 2 + 1] end

-- Moves the layers with a parallax effect
local function Drift(which)
  local picture, stage = pictures[which], Stage(which)
  ages[which] = ages[which] + frame
  local way = math.min(1, ages[which] / (picture.lines * stands + changes)) * 2 - 1
  for name, layer in pairs(picture.layers) do stage["Img_" .. name]:SetPos(layer[1] - way * layer[3], layer[2]) end
end

-- In tall windows, the picture is larger, and the text keeps its place on it; in upright ones, it only fits below the picture.
local function PlaceWords()
  local at, height = pictures[number].at, View.self.Owner.Rect.Size.y
  local y = at[2] * math.max(1, height / 1080)
  View.Txt_Words:SetAnchoredPosition(CS.Engine.Screen.IsUpright and CS.Engine.Vector2(0, 230 - height / 2) or CS.Engine.Vector2(at[1], y))
end

local function Write()
  local picture = pictures[number]
  age = 0
  View.Txt_Words:SetText(Text("Ending/" .. picture.name .. "/" .. line))
  View.Txt_Words:SetTextAlpha(0)
end

local function Show(which)
  number, line, ages[which] = which, 1, 0
  for name in pairs(pictures[which].layers) do
    local layer = Stage(which)["Img_" .. name]
    layer:SetSprite("ending/" .. pictures[which].name .. "_" .. name:lower())
    layer:SetNativeSize()
  end
  Write()
end

local function Change()
  local share = number == 1 and 1 or math.min(1, ages[number] / changes)
  View.Group_Pictures.Group_2.self:SetAlpha(number % 2 == 0 and share or 1 - share)
end

local function End()
  View.self:CloseUI()
  Ending.onEnd()
end

local function Next()
  if line < pictures[number].lines then
    line = line + 1
    Write()
  elseif number < #pictures then
    Show(number + 1)
  else
    isOver = true
  end
end

function Behaviour.deserialize(film)
  pictures = films[film]
  ages, veil, isOver = {}, 1, false
  View.Img_Veil:SetActive(true)
  Show(1)
end

function Behaviour.update()
  if not ages then return end
  veil = math.max(0, math.min(1, veil + (isOver and frame or -frame) / dark))
  View.Img_Veil:SetAlpha(veil)
  if isOver and veil == 1 then
    ages = nil
    return End()
  end
  Drift(number)
  if number > 1 and ages[number] < changes then Drift(number - 1) end
  Change()
  PlaceWords()
  age = age + frame
  View.Txt_Words:SetTextAlpha(math.max(0, math.min(1, age / fades, (stands - age) / fades)))
  if age >= stands and not isOver then Next() end
end

-- A click ends the present line, and the next one follows.
function Functions.Ending_Btn_Next_Click()
  if age > fades then age = math.max(age, stands - fades) end
end

function Functions.Ending_Btn_Skip_Click() isOver = true end

return { Behaviour, nil, Functions }
