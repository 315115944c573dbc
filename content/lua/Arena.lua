-- The wood beside the line, where the player walks about alone with a lamp
Arena = {}

-- What the player brings home, by its sort: ore, fish, fireflies
local things = { [0] = 11700004, 11400016, 11700005 }

local named = {}

-- Without the loading screen: the first offer of skills pauses the game, and the screen would never close
function Arena.Enter()
  if Manager("LoadingManager").isLoading then return end
  Log.Find("book_hush")
  CS.CBus.Instance:ChangeScene("endless")
end

function HomeUpdateHandler.AdvStageStep() named = {} end

function Arena.Leave() Travel("Main", "Wood", PlayerData.ServerData.station) end

local function ShowResult() CS.EndlessManager.Inst.gameManager.c_player.levelManager:ShowResult() end

function Arena.AskToLeave()
  CommonTips.Ask {
    title = Text("Adventure/Leave"), text = Text("Adventure/LeaveWords"), yes = Text("Adventure/Home"), no = Text("Adventure/Stay"),
    holdsBattle = true, onYes = ShowResult,
  }
end

function HomeUpdateHandler.AdvGameOver()
  PlaySound("defeat")
  ShowResult()
end

function HomeUpdateHandler.AdvResourceGet(sort)
  PlayerData.Give(things[sort], 1)
  PlaySound("coins")
  -- Only the first find of each sort gets a note; after that the numbers on the screen are enough.
  if named[sort] then return end
  named[sort] = true
  local item = GetCA(things[sort])
  CommonTips.Note { text = item.name, icon = ThingIcon(item) }
end
