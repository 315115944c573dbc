local View = require "UIInsZone/UIInsZoneView"

local Behaviour, Functions = {}, {}

local chapter, stage

-- Who waits there, each kind once
local function Foes(level)
  local names, known = {}, {}
  for _, wave in ipairs(level.enemyWaveList) do
    for _, foe in ipairs(GetCA(wave.enemyWaveId).enemyList) do
      if not known[foe.id] then
        known[foe.id] = true
        names[#names + 1] = GetCA(foe.id).name
      end
    end
  end
  return table.concat(names, Text("Chapter/And"))
end

local function Show()
  local level, page = GetCA(stage.levelId), View.Group_Page
  local isOpen, isWon = Chapters.IsOpen(chapter, stage), PlayerData.IsLevelFinished(stage.levelId)
  local weather = GetCA(level.weatherId)
  page.Txt_Number:SetText(stage.chapterIndexDes)
  page.Txt_Name:SetText(level.levelName)
  page.Txt_Words:SetText(level.description)
  page.Txt_FoeNames:SetText(Foes(level))
  page.Txt_Weather:SetText(weather and Text("Chapter/Weather", weather.weatherName) or "")
  page.Txt_First:SetText(Text(isWon and "Chapter/Taken" or "Chapter/First"))
  ShowCells(page.StaticGrid_First.self, #level.firstPassAward)
  page.Txt_Level:SetText(isOpen and Text("Chapter/Level", level.recomGrade, Crew.Level()) or Text("Chapter/Closed"))
  page.Txt_Level:SetColor(isOpen and Crew.Level() < level.recomGrade and "#ff8f7a" or "#b9c3e2")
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

local function Spread(id)
  chapter = GetCA(id)
  View.Group_Header.Txt_Title:SetText(chapter.name)
  View.Group_Header.Txt_Line:SetText(chapter.words)
  ShowOther()
  Panels():OpenSpecialUI(chapter.resUrl, tostring(id))
  Chapters.onChosen = Choose
  Choose(Chapters.Next(chapter).index, true)
  PlaySound(chapter.isNight and "homeward" or "main")
end

function Behaviour.serialize() return Json.encode({ chapterId = chapter.id }) end

function Behaviour.deserialize(text) Spread(Json.decode(text).chapterId) end

function Behaviour.ondestroy() Panels():CloseSpecialUI(chapter.resUrl) end

function Functions.InsZone_Group_Page_StaticGrid_First_SetGrid(cell, index)
  local row = GetCA(stage.levelId).firstPassAward[index]
  ShowThing(cell, { id = row.itemId, num = row.num })
  cell.Img_Icon:SetColor(PlayerData.IsLevelFinished(stage.levelId) and "#ffffff50" or "#ffffff")
end

function Functions.InsZone_Group_Page_Btn_Fight_Click() Battles.Start(stage.levelId) end

function Functions.InsZone_Btn_Other_Click() Spread(Chapters.Other(chapter).id) end

function Functions.InsZone_Group_Header_Btn_Back_Click() Panels():GoBack() end

return { Behaviour, nil, Functions }
