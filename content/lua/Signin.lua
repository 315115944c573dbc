-- The letter box, into which the post brings a letter each day. The player's data holds how many were opened this month.
Signin = {}

Saves.Keep("post", { day = "string", num = "number" })

local months = { "jan", "feb", "mar", "apr", "may", "june", "july", "aug", "sept", "oct", "nov", "dec" }

-- The day of the last opened letter, and how many were opened in its month; or nil. After a time with a fast clock, only today's letter is lost.
local function Last()
  local post = PlayerData.ServerData.post
  if post and post.day > PlayerData.Today() then
    -- The clock may also be behind now, so the letters keep their month.
    post.month, post.day = post.month or post.day:sub(1, 7), PlayerData.Today()
    PlayerData.Save()
  end
  return post
end

-- How many letters were opened this month
local function Opened()
  local post = Last()
  return post and (post.month or post.day:sub(1, 7)) == PlayerData.Today():sub(1, 7) and post.num or 0
end

-- Whether today's letter is unopened. Setting the clock back brings nothing twice.
function Signin.IsWaiting()
  local post = Last()
  return not post or post.day < PlayerData.Today()
end

-- This month's letters, the newest first, as { letter =, seal =, isOpen = }
function Signin.Letters()
  local month = GetCA(GetCA(99900041).dailySigninList[1][months[tonumber(os.date("%m", Now()))] .. "SigninId"])
  -- A month may have none.
  local rows, letters, opened = month and month.SigninAwardList or {}, {}, Opened()
  for index = math.min(#rows, opened + (Signin.IsWaiting() and 1 or 0)), 1, -1 do
    letters[#letters + 1] = { letter = GetCA(rows[index].itemid), seal = rows[index].sealPic, isOpen = index <= opened }
  end
  return letters
end

-- Opens today's letter and gives what is in it. False when there is none, or when it is open already.
function Signin.Open()
  local newest = Signin.Letters()[1]
  if not newest or newest.isOpen then return false end
  PlayerData.ServerData.post = { day = PlayerData.Today(), num = Opened() + 1 }
  PlayerData.Give(newest.letter.itemId, newest.letter.num)
  return true
end
