-- The daily post. The player's data holds how many gifts were opened this month.
Signin = {}

Saves.Keep("post", { day = "string", num = "number" })

local months = { "jan", "feb", "mar", "apr", "may", "june", "july", "aug", "sept", "oct", "nov", "dec" }

local function Today() return os.date("%Y-%m-%d", Now()) end

-- The last opened gift, or nil. After a time with a fast clock, only today's gift is lost.
local function Last()
  local post = PlayerData.ServerData.post
  if post and post.day > Today() then
    post.day = Today()
    PlayerData.Save()
  end
  return post
end

-- How many gifts were opened this month
local function Opened()
  local post = Last()
  return post and post.day:sub(1, 7) == Today():sub(1, 7) and post.num or 0
end

-- Whether today's gift is unopened. Setting the clock back gives nothing twice.
function Signin.IsWaiting()
  local post = Last()
  return not post or post.day < Today()
end

-- This month's gifts in their order as { id =, num =, seal = }, and how many are open
function Signin.Calendar()
  local year, month = tonumber(os.date("%Y", Now())), tonumber(os.date("%m", Now()))
  local days = tonumber(os.date("%d", os.time { year = year, month = month + 1, day = 0, hour = 12 }))
  local rows, gifts = GetCA(GetCA(99900041).dailySigninList[1][months[month] .. "SigninId"]).SigninAwardList, {}
  for index = 1, math.min(days, #rows) do
    local gift = GetCA(rows[index].itemid)
    gifts[index] = { id = gift.itemId, num = gift.num, seal = rows[index].sealPic }
  end
  return gifts, Opened()
end

-- Opens today's gift, once. Returns it, or nil.
function Signin.Take()
  if not Signin.IsWaiting() then return nil end
  local gifts, opened = Signin.Calendar()
  local gift = gifts[opened + 1]
  PlayerData.ServerData.post = { day = Today(), num = opened + 1 }
  PlayerData.Give(gift.id, gift.num)
  return gift
end
