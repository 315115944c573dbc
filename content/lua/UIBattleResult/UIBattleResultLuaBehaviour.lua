local View = require "UIBattleResult/UIBattleResultView"
local Counting = require "UIBattleResult/Counting"

local Behaviour, Functions = {}, {}

local crew = {}

local function ShowCrew(result)
  crew = {}
  for id, role in pairs(result.roleInfoList) do
    role.id = tonumber(id)
    crew[#crew + 1] = role
  end
  table.sort(crew, function(a, b) return a.id < b.id end)
  ShowCells(View.Group_Paper.StaticGrid_Crew.self, #crew)
end

-- The buttons that lead away. They wait until the player has seen who has risen.
local ways = {
  -- The crew's gear and talents may decide the next try.
  Group_Found_Btn_Growth = function() Panels():Open("UI/Crew/Crew", "Growth") end,
  Btn_Watch = Battles.Watch,
  Btn_Again = Battles.LeaveOtherwise,
  Btn_Home = Battles.Leave,
}

local function OpenWays(isOpen)
  local paper = View.Group_Paper
  for _, button in ipairs { paper.Group_Found.Btn_Growth, paper.Btn_Watch, paper.Btn_Again, paper.Btn_Home } do SetUsable(button.self, isOpen) end
end

-- A quick player presses once more than there are sheets, which must not reach the buttons below.
local function AfterRisen() Guard(View.Group_Haste.self) end

local function ShowRisen()
  View.Btn_Complete:SetActive(false)
  OpenWays(true)
  if #Battles.gain.risen == 0 then return end
  Panels():Open("UI/BattleResult/Risen", Json.encode(Battles.gain.risen), nil, AfterRisen)
  -- One cheer for the whole crew, and none over the music of a lost fight
  if Battles.result.isWin then PlaySound("level_up") end
end

-- A hint about the first foe that was left standing, and every other time about what the crew could use. It names cards of the player's crew;
-- for another one there is the level's own hint.
local function Lesson(isWin)
  local foe = Battles.result.standing[1]
  if isWin or not foe or Battles.IsRiddle() then return "" end
  if Battles.IsLent(Battles.level) then return GetCA(Battles.level).lesson end
  return Battles.lost % 2 == 0 and Crew.Advice() or Text("Battle/Lesson", GetCA(foe.page.subjectId).name, GetCA(foe.page.id).trick)
end

-- How many finds there is room for; notes tell of any others.
local room = 6

local function ShowGain(isWin, isFirstTime)
  local gain, found = Battles.gain, View.Group_Paper.Group_Found
  local words = gain.exp == 0 and "Battle/NoExp" or Battles.IsLent(Battles.level) and "Battle/ExpAboard" or "Battle/Exp"
  found.Txt_Words:SetText(Text(Battles.IsRiddle() and "Riddle/NoExp" or words))
  -- Without a number above it, the list stands in the middle.
  found.Txt_Words:SetAnchoredPositionY(gain.exp == 0 and -68 or -91)
  found.Txt_Lesson:SetText(Lesson(isWin))
  found.Btn_Growth.self:SetActive(not isWin and not Battles.IsRiddle() and not Battles.IsLent(Battles.level))
  ShowCells(found.StaticGrid_Things.self, math.min(room, #gain.found))
  for index = room + 1, isFirstTime and #gain.found or 0 do CommonTips.Got(gain.found[index].id, gain.found[index].num) end
  OpenWays(not isFirstTime or #gain.risen == 0)
  -- Activated last, so that Return ends the counting before it leads away.
  View.Btn_Complete:SetActive(isFirstTime)
  Counting.Begin(gain, isFirstTime and ShowRisen)
end

-- How long the crew held out in a fight without end, and how much longer it takes
local function HeldWords(result, time)
  if result.isWin then return Text("Battle/HeldOut", time) end
  local before = result.longestBefore
  local held = not before and Text("Battle/HeldFirst", time) or result.duration > before and Text("Battle/Longest", time) or Text("Battle/Held", time, Battles.Time(before))
  return Text("Battle/Missing", held, Battles.Time(GetCA(Battles.level).timeLimit / 60 - result.duration))
end

-- How long the fight took, or how long the crew held out
local function Words(result, outcome)
  if Battles.IsRiddle() then return not result.isWin and Battles.Hint(Battles.level) or Text("Riddle/" .. outcome .. "Words") end
  local time, kind = Battles.Time(result.duration), GetCA(Battles.level).mod
  if not result.isExitBattle then
    if kind == "无尽关卡" then return HeldWords(result, time) end
    if kind == "防守关卡" and not result.isWin then return Text("Battle/LampWords", time) end
    if result.left then return Text("Battle/LostLast", time, math.ceil(result.left * 100)) end
  end
  return Text("Battle/" .. outcome .. "Words", time)
end

-- When the panel is opened again, from the crew or after a replay, everything shows at once.
function Behaviour.deserialize()
  local result, paper = Battles.result, View.Group_Paper
  local outcome, isFirstTime = result.isWin and "Won" or "Lost", not result.isShown
  result.isShown = true
  -- Without the fanfare, the music that follows it
  PlaySound(isFirstTime and (result.isWin and "victory" or "defeat") or result.isWin and "journey" or "hush")
  View.Img_Glow:SetActive(result.isWin)
  paper.Group_Title.Txt_Title:SetText(Text((Battles.IsRiddle() and "Riddle/" or "Battle/") .. outcome))
  paper.Btn_Home.Txt_Label:SetText(Battles.WayBack())
  paper.Btn_Again.Txt_Label:SetText(Battles.OtherWay())
  -- Escape leads back to the train, never into the next fight.
  for button, isOut in pairs { Btn_Home = not Battles.GoesOn(), Btn_Again = Battles.GoesOn() } do
    paper[button].self.Owner:Get(CS.Plume.WayOut).Enabled = isOut
  end
  paper.Txt_Words:SetText(Words(result, outcome))
  ShowCrew(result)
  ShowGain(result.isWin, isFirstTime)
end

Behaviour.disenable = Counting.Stop

function Functions.BattleResult_Group_Paper_Group_Found_StaticGrid_Things_SetGrid(cell, index)
  ShowThing(cell, Battles.gain.found[index])
  Counting.Take(cell, index)
end

-- What a member has healed. Heals count in full even for somebody who wasn't hurt, and only the crew's total says how much took effect.
local function Healed(role)
  local result = Battles.result
  return role.heal > 0 and role.heal * result.effective_heal / result.healTotal or 0
end

function Functions.BattleResult_Group_Paper_StaticGrid_Crew_SetGrid(cell, index)
  local role = crew[index]
  local person = GetCA(role.id)
  cell.Img_Face:SetSprite(GetCA(person.viewId).face)
  cell.Txt_Name:SetText(person.EnglishName)
  local news = Crew.Waits(role.id) and Text("Battle/Waits")
  for _, risen in ipairs(Battles.gain.risen) do
    if risen.id == role.id then news = news or Text("Battle/Risen", risen.lv) end
  end
  cell.Group_Risen.self:SetActive(news ~= false)
  cell.Group_Risen.Txt_Level:SetText(news or "")
  cell.Txt_Damage:SetText(Digits(role.damage))
  cell.Txt_Hit:SetText(Digits(role.getHit))
  cell.Txt_Heal:SetText(Digits(Healed(role)))
end

Functions.BattleResult_Btn_Complete_Click = Counting.Complete

for button, go in pairs(ways) do
  Functions["BattleResult_Group_Paper_" .. button .. "_Click"] = function()
    Counting.Complete()
    go()
  end
end

return { Behaviour, nil, Functions }
