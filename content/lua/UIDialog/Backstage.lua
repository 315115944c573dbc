-- What is behind a story: screens, which are hidden while it runs, and people, who leave when they come onto the stage, so that nobody is seen twice.
local Backstage = {}

local screens = { "UI/MainUI/MainUI", "UI/InsZone/InsZone" }
local squads = "UI/Squads/Squads"

-- The figures that have left for the stage
local called = {}

local function Show(alpha)
  for _, path in ipairs(screens) do
    local screen = Panels():GetPanel(path)
    if not IsNull(screen) then screen:SetAlpha(alpha) end
  end
  -- The crew before a fight already stands where the story happens, so that place stays visible.
  if not IsNull(Panels():GetPanel(squads)) then Squads.ShowFront(alpha) end
end

-- On a platform he stands in full view, so he fades.
local function ShowFigure(one, isShown)
  if one.Rect then CS.TweenTools.DOFade(one, isShown and 1 or 0, 0.4) else one:SetActive(isShown) end
end

-- Hides a person's figure in a coach, on a platform or in a fight. It is named after him; variants such as "收费人/收信" share a name.
function Backstage.Call(name)
  local one = CS.Engine.World.Find(name:match "^[^/]+")
  if not one then return end
  called[#called + 1] = one
  ShowFigure(one, false)
end

-- Repeated in each frame, since a screen may still be fading in when the story begins, or open behind it.
function Backstage.Hide() Show(0) end

function Backstage.Return()
  Show(1)
  for _, one in ipairs(called) do
    if not IsNull(one) then ShowFigure(one, true) end
  end
  called = {}
  -- The clothes may have changed meanwhile.
  Wardrobe.DressFigures()
end

return Backstage
