-- Work at furniture in the coaches. ServerData.home.jobs holds each worker's piece and end time, by the crew member's id as a text.
local crew = { "芮恩", "布鲁诺", "伊尔丝", "塔姆", "琼" }

-- The furniture that needs a worker
local pieces = { ["暖炉"] = true, ["航图桌"] = true, ["花箱"] = true, ["盆栽台"] = true, ["灯芯台"] = true }

-- How many minutes a job takes, and how many wicks it brings
Jobs = { count = #crew, minutes = 4, wicks = 3 }

-- Whether a piece needs a worker, and has a place for him: one that was turned in a corner may have none, and other furniture may stand there.
function Jobs.Fits(piece)
  local places = piece:GetOpTileVoAry()
  return pieces[piece.ca.idCN] == true and places.Length > 0 and piece:IsOpen(places[0])
end

function Jobs.Who(index) return GetCA(FindRecord("HomeCharacterFactory", crew[index])) end

local function All() return Home.Data().jobs end

function Jobs.Of(id) return All()[tostring(id)] end

local function People() return Manager "HomeCharacterManager" end

-- Returns a worker to his usual activities.
local function Free(id)
  All()[tostring(id)] = nil
  PlayerData.Save()
  local one = People():GetCharacterById(id)
  if not one then return end
  People():StopOp(one)
  -- He may have been on his way.
  if one.workPart.opTile then one:ResetAIPart() end
end

Jobs.CallOff = Free

-- Lets a worker walk to a piece. Others who use it, or are on their way there, make room.
local function Go(one, piece)
  for index = piece.user.Count - 1, 0, -1 do
    local other = piece.user[index]
    People():StopOp(other)
    piece:RemoveUser(other)
  end
  -- The program's own time limit is off: the job ends by its stored time, even if the game was closed.
  People():StartOp(one, piece.ufid, 0, -1)
end

-- Gives a crew member the job at a piece of furniture, in place of its present worker.
function Jobs.Send(id, piece)
  if Jobs.Of(id) then Free(id) end
  for other, job in pairs(All()) do
    if job.ufid == piece.ufid then Free(tonumber(other)) end
  end
  local one = People():GetCharacterById(id)
  if one.RoomIdx ~= piece.roomIdx then Home.LetIn(one, piece.roomIdx) end
  All()[tostring(id)] = { ufid = piece.ufid, till = os.time() + Jobs.minutes * 60 }
  PlayerData.Save()
  Go(one, piece)
end

-- Sends the workers back to their pieces after rooms were built or arranged. Where a piece was put away, or has no place any more, the job ends.
function Jobs.Resume()
  for id, job in pairs(All()) do
    local piece = Home.Manager():GetFurnitureByUfid(job.ufid)
    if piece and Jobs.Fits(piece) then
      People():InitContinuousOp(People():GetCharacterById(tonumber(id)), job.ufid, 0, -1)
    else
      All()[id] = nil
    end
  end
end

-- Called repeatedly while the coaches are shown
function Jobs.Step()
  for id, job in pairs(All()) do
    if PlayerData.HasCome(job, "till", Jobs.minutes * 60) then
      Free(tonumber(id))
      PlaySound "reward"
      local item = FindRecord("SourceMaterialFactory", "灯芯")
      PlayerData.Give(item, Jobs.wicks)
      CommonTips.Got(item, Jobs.wicks)
      return
    end
    -- The captain can be led elsewhere by a click on the floor while walking to work.
    local one = People():GetCharacterById(tonumber(id))
    if not one.workPart.opTile and not one.inClickNav then Go(one, Home.Manager():GetFurnitureByUfid(job.ufid)) end
  end
end
