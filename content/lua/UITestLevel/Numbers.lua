-- What each card of a test fight has done: the program reports each blow and each payment.
local Numbers = {}

-- The index for blows without a card
local other = -1

local spent, cards, tell

local function Row(card)
  for _, row in ipairs(cards) do
    if row.card == card then return row end
  end
  cards[#cards + 1] = { card = card, total = 0, times = 0, last = 0, uses = {} }
  return cards[#cards]
end

UITestLevelDataController = {}

function UITestLevelDataController.RecordDamage(damage, card, use)
  local row = Row(card)
  if not row.uses[use] then row.times = row.times + 1 end
  row.uses[use] = (row.uses[use] or 0) + damage
  row.total, row.last = row.total + damage, row.uses[use]
  tell()
end

-- Called when a card's use has ended.
function UITestLevelDataController.RecordCardDamageOver(use)
  for _, row in ipairs(cards) do row.uses[use] = nil end
end

function UITestLevelDataController.RecordCostUse(cost)
  spent = spent + cost
  tell()
end

-- Starts to count, and reports each change. The listeners are removed at the end of the battle.
function Numbers.Begin(onChange)
  spent, cards, tell = 0, {}, onChange
  local tester = Manager("BattleTestManager")
  tester:InitLuaDelegate()
  tester:StartRecordDamage()
  tester:StartRecordCardDamageOver()
  tester:StartRecordCostUse()
end

function Numbers.Spent() return spent end

-- The cards that did most come first.
function Numbers.Lines()
  local sorted, lines = { table.unpack(cards) }, {}
  table.sort(sorted, function(a, b) return a.total > b.total end)
  for _, row in ipairs(sorted) do
    local name = row.card == other and Text("Battle/OtherDamage") or GetCA(row.card).name
    lines[#lines + 1] = Text("Battle/CardDamage", name, Digits(row.total), row.times, Digits(row.last))
  end
  return table.concat(lines, "\n")
end

return Numbers
