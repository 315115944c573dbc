local View = require "UIInsZone/UIInsZoneView"

local Behaviour, Functions = {}, {}

local chapter, stage

-- The foes that may appear, each kind once and in the order of the log: { name =, trick =, page = }, with a hint if the player has met them.
-- It names cards of the player's crew, so there is none where another one fights.
local function Foes(level)
  local foes, known, isLent = {}, {}, Battles.IsLent(level.id)
  local function Add(foe)
    local name = foe > 0 and GetCA(foe).name
    if not name or known[name] then return end
    known[name] = true
    local page = Log.Foe(foe)
    foes[#foes + 1] = { name = name, trick = not isLent and page and Log.IsFound(page) and page.trick, page = page and page.id or 0 }
  end
  local function AddWave(wave)
    for _, foe in ipairs(GetCA(wave.enemyWaveId).enemyList) do
      if foe.enemyListId > 0 then
        for _, row in ipairs(GetCA(foe.enemyListId).enemyList) do Add(row.enemyId) end
      else
        Add(foe.id)
      end
    end
  end
  for _, list in ipairs(level.randWaveList or {}) do
    for _, wave in ipairs(GetCA(list.waveListId).enemyRandWaveList) do AddWave(wave) end
  end
  for _, wave in ipairs(level.enemyWaveList) do AddWave(wave) end
  table.sort(foes, function(one, other) return one.page < other.page end)
  return foes
end

-- A line for each foe with a hint, and one for all others
local function Lines(foes)
  local lines, names = {}, {}
  for _, foe in ipairs(foes) do
    if foe.trick then
      lines[#lines + 1] = Text("Chapter/Foe", foe.name, foe.trick)
    else
      names[#names + 1] = foe.name
    end
  end
  if #names > 0 then lines[#lines + 1] = table.concat(names, Text("Chapter/And")) end
  return table.concat(lines, "\n")
end

-- Shows the foes with as many hints as there is room for. The first in the log are known for longest, so theirs go first.
local function ShowFoes(level)
  local label, foes = View.Group_Page.Txt_FoeNames, Foes(level)
  label:SetText(Lines(foes))
  for _, foe in ipairs(foes) do
    if label:GetHeight() <= label.Rect.Height then return end
    foe.trick = nil
    label:SetText(Lines(foes))
  end
end

-- The weather of a fight, and the crew's longest time there
local function Remarks(level)
  local remarks, names = {}, {}
  for _, id in ipairs { level.weatherId, level.secondWeatherId } do
    if id > 0 then names[#names + 1] = GetCA(id).weatherName end
  end
  if #names > 0 then remarks[1] = Text("Chapter/Weather", table.concat(names, Text("Chapter/And"))) end
  local longest = Battles.Longest(level.id)
  if longest then remarks[#remarks + 1] = Text("Chapter/Longest", Battles.Time(longest)) end
  return table.concat(remarks, " · ")
end

-- What a fight gives only once, whether the player has it, and the name of the text that says so. What comes with the star follows the first victory.
local function Award(level)
  if not PlayerData.IsLevelFinished(level.id) then return level.firstPassAward, false, "Chapter/First" end
  if #level.perfectAward > 0 and not PlayerData.IsLevelPerfect(level.id) then return level.perfectAward, false, "Chapter/Star" end
  return level.firstPassAward, true, "Chapter/Taken"
end

local function Show()
  local level, page = GetCA(stage.levelId), View.Group_Page
  local isOpen, isWon = Chapters.IsOpen(chapter, stage), PlayerData.IsLevelFinished(stage.levelId)
  local award, _, words = Award(level)
  page.Txt_Number:SetText(stage.chapterIndexDes)
  page.Txt_Name:SetText(level.levelName)
  page.Txt_Words:SetText(Battles.About(level))
  ShowFoes(level)
  page.Txt_Weather:SetText(Remarks(level))
  page.Txt_First:SetText(Text(words))
  ShowCells(page.StaticGrid_First.self, #award)
  local advice, colour = Battles.Advice(level)
  page.Txt_Level:SetText(isOpen and advice or Text("Chapter/Closed"))
  page.Txt_Level:SetColor(isOpen and colour or "#b9c3e2")
  page.Btn_Fight.Txt_Label:SetText(Text(isWon and "Battle/Again" or "Chapter/Fight"))
  SetUsable(page.Btn_Fight.self, isOpen)
end

local function Choose(index, isSwift)
  for _, each in ipairs(chapter.stageInfoList) do
    if each.index == index then stage = each end
  end
  Chapters.map.Choose(index, isSwift)
  Show()
end

local function ShowOther()
  local other = Chapters.Other(chapter)
  View.Btn_Other.self:SetActive(other ~= nil)
  if not other then return end
  View.Btn_Other.Txt_Label:SetText(other.name)
  View.Btn_Other.Img_Icon:SetSprite(other.isNight and "icons/moonless_night" or "icons/lamp")
end

-- The panel with the chapter's map: the same for all that don't name another
local function Map() return chapter.resUrl ~= "" and chapter.resUrl or "UI/Chapter/ChapterMap" end

local function Spread(id)
  chapter = GetCA(id)
  View.Group_Header.Txt_Title:SetText(chapter.name)
  View.Group_Header.Txt_Line:SetText(chapter.words)
  ShowOther()
  Panels():OpenSpecialUI(Map(), tostring(id))
  Chapters.onChosen = Choose
  Choose(Chapters.Next(chapter).index, true)
  PlaySound(chapter.isNight and "homeward" or "main")
  if chapter.isNight then Log.Find("book_homeward") end
end

function Behaviour.serialize() return Json.encode({ chapterId = chapter.id }) end

function Behaviour.deserialize(text) Spread(Json.decode(text).chapterId) end

function Behaviour.ondestroy() Panels():CloseSpecialUI(Map()) end

function Functions.InsZone_Group_Page_StaticGrid_First_SetGrid(cell, index)
  local award, isTaken = Award(GetCA(stage.levelId))
  ShowThing(cell, { id = award[index].itemId, num = award[index].num })
  cell.Img_Icon:SetColor(isTaken and "#ffffff50" or "#ffffff")
end

-- Fights of the way back begin with the choice of the crew, and so do chains anywhere.
function Functions.InsZone_Group_Page_Btn_Fight_Click()
  if chapter.isNight or Chains.Of(stage.levelId) then Squads.Open(stage.levelId) else Battles.Start(stage.levelId) end
end

function Functions.InsZone_Btn_Other_Click() Spread(Chapters.Other(chapter).id) end

function Functions.InsZone_Group_Header_Btn_Back_Click() Panels():GoBack() end

return { Behaviour, nil, Functions }
