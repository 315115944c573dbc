-- The fights along the line, chapter by chapter
Chapters = {}

WithEachPlayer(function() Chapters.isAwaited = false end)

-- The map on the table, and the function it calls when a level is chosen there
Chapters.map = nil
function Chapters.onChosen() end

-- The last stage of a chapter's main way. Side branches may be listed behind it, and nothing waits for them.
local function Last(chapter)
  for index = #chapter.stageInfoList, 1, -1 do
    if not Chapters.Branch(chapter, chapter.stageInfoList[index]) then return chapter.stageInfoList[index] end
  end
end

-- Whether any of a chapter's levels is won
local function HasBegun(chapter)
  for _, stage in ipairs(chapter.stageInfoList) do
    if PlayerData.IsLevelFinished(stage.levelId) then return true end
  end
  return false
end

-- The story's chapters as far as they are open: each opens once the last fight of the one before is won. One in which the player has won stays
-- open, even if an update has made the one before longer.
local function Opened()
  local opened = {}
  for _, row in ipairs(Config().mainChapter) do
    local before, chapter = opened[#opened], GetCA(row.chapterId)
    if before and not PlayerData.IsLevelFinished(Last(before).levelId) and not HasBegun(chapter) then break end
    opened[#opened + 1] = chapter
  end
  return opened
end

-- The chapter behind the board "Battle"
function Chapters.Main()
  local opened = Opened()
  return opened[#opened]
end

-- The open chapter that follows another, after the last one the first; nil if there is no other
function Chapters.Other(chapter)
  local opened = Opened()
  for index, each in ipairs(opened) do
    if each.id == chapter.id then return #opened > 1 and opened[index % #opened + 1] or nil end
  end
end

-- The newest chapter if this level is the last one before it, until one of its levels is won; otherwise nil
function Chapters.After(level)
  local opened = Opened()
  local before, newest = opened[#opened - 1], opened[#opened]
  local isNext = before and Last(before).levelId == level
  return isNext and not HasBegun(newest) and newest or nil
end

-- Opens the map when the player returns to the platform from such a fight
function Chapters.Arrive()
  if Chapters.isAwaited then Chapters.Open(Chapters.Main().id) end
  Chapters.isAwaited = false
end

-- A level is open when all that lead to it are won. Once won, it stays open, even if an update has put another one before it.
function Chapters.IsOpen(chapter, stage)
  if PlayerData.IsLevelFinished(stage.levelId) then return true end
  for _, path in ipairs(chapter.pathList) do
    if path.finish == stage.index then
      for _, before in ipairs(chapter.stageInfoList) do
        if before.index == path.start and not PlayerData.IsLevelFinished(before.levelId) then return false end
      end
    end
  end
  return true
end

-- The side branch that ends at a stage, named by its first piece of rails; nil for a stage of the main way
function Chapters.Branch(chapter, stage)
  for _, branch in ipairs(chapter.subLevelList) do
    if branch.nodeName:match("%d+$") == tostring(stage.index) then return branch end
  end
end

-- A side branch shows once the level before it is won.
function Chapters.IsShown(chapter, stage)
  local branch = Chapters.Branch(chapter, stage)
  return not branch or PlayerData.IsLevelFinished(branch.mainLevelId)
end

-- The level to go on with: the first open one that isn't won, on a side branch only after all on the way; or else the last
function Chapters.Next(chapter)
  local aside
  for _, stage in ipairs(chapter.stageInfoList) do
    if not PlayerData.IsLevelFinished(stage.levelId) and Chapters.IsOpen(chapter, stage) then
      if not Chapters.Branch(chapter, stage) then return stage end
      aside = aside or stage
    end
  end
  return aside or Last(chapter)
end

function Chapters.Open(id)
  Panels():Open("UI/InsZone/InsZone", Json.encode { chapterId = id })
end
