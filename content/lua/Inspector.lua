-- The inspector in the coaches who has lost his own ticket. ServerData.home.inspector is nil at first, "lost" after
-- he has told the player, "found" after the cat has returned it, and "gone" in the end.
Inspector = {}

-- What the sign over his head shows
local sign = "icons/tickets"

local fine = 8

local function Id() return FindRecord("HomeCharacterFactory", "查票员") end

local function Find() return Manager("HomeCharacterManager"):GetCharacterById(Id()) end

-- He gets on after the first journey.
function Inspector.Board()
  local state = Home.Data().inspector
  if state == "gone" or not state and not HomeUpdateHandler.IsReachStation(FindRecord("HomeStationFactory", "费罗")) then return end
  Manager("HomeCharacterManager"):CreateSpeicalCharacter(Id(), 0, 0, sign)
  -- He counts as a passenger, not as one of the crew.
  Find().pro = CS.enHomeProType.speical
end

local function Turn(state)
  Home.Data().inspector = state
  PlayerData.Save()
end

-- Once he has paid he gets off. Arranging a room interrupts that, like everything that people do.
function Inspector.Resume()
  local one = Home.Data().inspector == "gone" and Find()
  if one then one.aiPart:Play "passenger:leave" end
end

-- The player has his ticket.
local function Pay()
  Turn "gone"
  PlaySound "reward"
  local tickets = Config().ticketItemId
  PlayerData.Give(tickets, fine)
  CommonTips.Got(tickets, fine)
  Wayside.Give("inspector", "猫的坐垫", 1)
  Inspector.Resume()
end

local talks = { lost = "查票员/还在找", found = "查票员/找到了" }

function PosClickHandler.OnSpecialCharacterTouch(what)
  local one, state = Find(), Home.Data().inspector
  if what ~= sign or not one or state == "gone" or not Home.screen.IsFree() then return end
  -- His outline holds him and his sign.
  one.effectPart:ShowOutline(3600)
  Home.screen.Talk(FindRecord("ParagraphFactory", talks[state] or "查票员/丢了票"), function()
    one.effectPart:HideOutline()
    if state == "found" then Pay() elseif not state then Turn "lost" end
  end)
end

-- What the player may ask about the cat because of him, or nil
function Inspector.AskCat()
  local state = Home.Data().inspector
  if state == "gone" then return Text "Coaches/CatInspects" end
  if state ~= "lost" then return end
  Turn "found"
  PlaySound "notice"
  Find().effectPart:ShowOutline(10)
  return Text "Coaches/CatHadIt"
end
