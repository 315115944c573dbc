-- The wood beside the line, where the player walks about alone with a lamp
Arena = {}

-- What the player brings home, by its sort: ore, fish, fireflies
local things = { [0] = 11700004, 11400016, 11700005 }

local named = {}

-- Which clearing comes after which
local following = { Test1 = "Mere", Mere = "OldRoad", OldRoad = "Test1" }

local function GoTo(clearing) CS.Engine.Preferences.Set("MapName", clearing) end

local function GoOn() GoTo(following[CS.Engine.Preferences.GetText("MapName", "Test1")] or "Test1") end

-- Without the loading screen: the first offer of skills pauses the game, and the screen would never close
function Arena.Enter()
  if Manager("LoadingManager").isLoading then return end
  Log.Find("book_hush")
  -- On the first outing, a hint says where the pond and the copper are in this clearing.
  if PlayerData.IsNew "wood" then GoTo "Test1" end
  CS.CBus.Instance:ChangeScene("endless")
end

-- After how many seconds the great ones come on a player's first outing: until then there are the pond and the copper to find.
local late = { ["敲钟人"] = 180, ["老泥怪"] = 600 }

function HomeUpdateHandler.AdvStageStep()
  named = {}
  Wardrobe.Dress(CS.Adv.GameManager.Inst.player:Find "Figure")
  if not PlayerData.IsNew "wood" then return GoOn() end
  local groups = CS.EndlessManager.Inst.mapCreator.enemyGroups
  for index = 0, groups.Count - 1 do groups[index].cdTime = 60 * (late[groups[index].ca.idCN] or 0) end
end

function Arena.Leave() Travel("Main", "Wood", PlayerData.ServerData.station) end

-- Cards that only add to others, by the cards of which they need one
local lights, fires = { "绕灯", "雷灯", "冰灯", "刺灯" }, { "火星", "野火", "风箱", "绕灯" }
local needs = {
  ["添灯"] = lights, ["旺火"] = lights, ["双份灯油"] = lights, ["暖手"] = lights, ["大灯泡"] = lights, ["上紧发条"] = lights,
  ["尖刺"] = { "刺灯" }, ["回气"] = fires, ["火花"] = fires, ["再来一下"] = fires,
}

-- Cards that do nothing for a player who has one of these: beams fire no shots, and coal bursts where it falls. Since a beam has no side lamps
-- either, a player with some would lose by it.
local beams, grounded, sides = { "风箱", "信号灯" }, { "风箱", "信号灯", "煤铲" }, { "侧灯" }
local idle = {
  ["风箱"] = sides, ["信号灯"] = sides,
  ["侧灯"] = beams, ["快手"] = beams, ["擦灯"] = beams, ["火星"] = beams,
  ["接力"] = grounded, ["透镜"] = grounded, ["弹回"] = { "风箱", "信号灯", "煤铲", "透镜" },
}

-- Cards that heal once, for a player who is hurt
local remedies = { ["热茶"] = true, ["膏药"] = true, ["饼干"] = true }

-- The cards that would do nothing now, and the list that they were taken from
local waiting, source = {}, nil

local function HasOne(skills, cards)
  for _, card in ipairs(cards) do
    if skills:CheckSkillLevel(FindRecord("AdvSkillCardFactory", card)) > 0 then return true end
  end
  return false
end

local function IsUseful(card, player)
  local name, skills = card.idCN, player.attackMode.skillPart
  if skills:CheckSkillLevelMax(card.id) or HasOne(skills, idle[name] or {}) then return false end
  if remedies[name] then return player.hp < player.hpMax end
  return not needs[name] or HasOne(skills, needs[name])
end

-- Keeps only useful cards in the list from which offers are drawn, or all if none is.
local function SortCards(list, factory, player)
  -- After a change of language there is a new list, with all cards.
  local cards = list == source and waiting or {}
  for index = 0, list.Count - 1 do cards[#cards + 1] = list[index] end
  waiting, source = {}, list
  list:Clear()
  for _, row in ipairs(cards) do
    if IsUseful(factory:GetCA(row.id.id, false), player) then list:Add(row) else waiting[#waiting + 1] = row end
  end
  if list.Count > 0 then return end
  for _, row in ipairs(cards) do list:Add(row) end
  waiting = {}
end

local function HasTwins(cards)
  for index = 1, cards.Count - 1 do
    if cards:IndexOf(cards[index]) < index then return true end
  end
  return false
end

-- Draws the cards of an offer: at the beginning of a run and at each new level.
function Arena.Offer()
  local run = CS.EndlessManager.Inst
  local offer = run.randomSkill
  SortCards(offer.config.ca.advSkilCardList, offer.advSkillCardFactory, run.gameManager.c_player)
  for _ = 1, 4 do
    offer:StartRandom()
    if not HasTwins(offer.resultSkill) then break end
  end
  if run.lv <= 0 then return end
  PlaySound("level_up")
  if not PlayerData.IsNew "wood" then return end
  -- An outing counts once it has taught something, so whoever had to leave at once still has his first.
  PlayerData.See "wood"
  GoOn()
end

local function ShowResult() CS.EndlessManager.Inst.gameManager.c_player.levelManager:ShowResult() end

function Arena.AskToLeave()
  CommonTips.Ask {
    title = Text("Adventure/Leave"), text = Text("Adventure/LeaveWords"), yes = Text("Adventure/Gone"), no = Text("Adventure/Stay"),
    holdsGame = true, onYes = ShowResult,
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
  CommonTips.Note { text = item.name, icon = ThingIcon(item), isGain = true }
end
