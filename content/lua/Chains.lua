-- Hard fights that follow one another; between two of them the player chooses a gift, which stays with the crew to the end.
-- The last fight has the chain's place on the map. The player's data holds for each chain the number of fights won, and the gifts.
Chains = {}

-- A gift that an update has taken away is chosen anew.
Saves.Keep("chains", { { won = "number", gifts = { "number" } } }, function(chains)
  for _, way in pairs(chains) do
    for place = #way.gifts, 1, -1 do
      if not Saves.Knows(way.gifts[place], "SkillFactory") then table.remove(way.gifts, place) end
    end
  end
end)

-- Called after a gift is chosen; replaced by the screen that shows the chain
function Chains.onChosen() end

-- The chain that a level belongs to, and its place in it; nil for a level by itself
function Chains.Of(level)
  for _, chain in ipairs(Records("LevelChainFactory")) do
    for place, row in ipairs(chain.levelChainList) do
      if row.levelId == level then return chain, place end
    end
  end
end

-- How far the player is along a chain: before its last fight at most, also if an update has made it shorter
function Chains.Way(chain)
  local ways, id = PlayerData.ServerData.chains, tostring(chain.id)
  ways[id] = ways[id] or { won = 0, gifts = {} }
  ways[id].won = math.min(ways[id].won, #chain.levelChainList - 1)
  return ways[id]
end

-- The fight that comes next where the map shows a level
function Chains.Next(level)
  local chain = Chains.Of(level)
  return chain and chain.levelChainList[Chains.Way(chain).won + 1].levelId or level
end

-- The skills that the crew have as gifts in a fight
function Chains.Gifts(level)
  local chain = Chains.Of(level)
  return chain and Chains.Way(chain).gifts or {}
end

-- The gifts to choose from now, or nil. Some fights may bring none.
function Chains.Offer(chain)
  local way, num = Chains.Way(chain), 0
  for place = 1, way.won do
    local gifts = chain.levelChainList[place].buffListId
    if gifts > 0 then num = num + 1 end
    if num > #way.gifts then return GetCA(gifts).giftList end
  end
end

function Chains.Choose(chain, gift)
  local gifts = Chains.Way(chain).gifts
  gifts[#gifts + 1] = gift
  PlayerData.Save()
end

-- Counts a won fight. After the last one the chain can begin again.
function Chains.Win(level)
  local chain, place = Chains.Of(level)
  if not chain or place ~= Chains.Way(chain).won + 1 then return end
  PlayerData.ServerData.chains[tostring(chain.id)] = place < #chain.levelChainList and { won = place, gifts = Chains.Way(chain).gifts } or nil
  PlayerData.Save()
end

-- Whether the player is in the middle of the chain to which a level belongs
function Chains.IsUnderWay(level)
  local chain = Chains.Of(level)
  return chain ~= nil and Chains.Way(chain).won > 0
end
