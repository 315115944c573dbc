-- The game server, if there is one: it signs the player in and stores the player's data.

Server = {}

-- The pass for the player's requests, the data received at sign-in, and the server's time then; nil without a server
local pass, owned, boarded

-- Whether accounts and players are stored on the server and not on this machine
function Server.IsUsed() return CS.GameSetting.Instance.hasServer end

-- What a player owns, as far as any version needs it
local player = { lv = "number", items = { "number" }, roles = { { lv = "number" } }, station = "number", errand = { id = "number" } }

-- The shapes of the server's answers: to a sign-in, to a request for data, and to everything else
local welcome, belongings, agreed = { token = "string", time = "number" }, { time = "number", data = Saves.Maybe(player) }, {}

-- Reads an answer. One in another form, such as the sign-in page of a public network, counts as a refusal.
function Server.Hear(text, shape)
  local isRead, answer = pcall(Json.decode, text)
  if isRead and Saves.Fits(answer, { ok = "boolean" }) and Saves.Fits(answer, answer.ok and (shape or agreed) or { reason = "string" }) then return answer end
  return { ok = false, reason = "nobody" }
end

-- Sends an account request with its fields; "heard" gets the answer.
local function Knock(kind, fields, heard)
  local protocol = CS.CBus.Instance:GetFactory("ProtocolFactory"):CreateProtocol(CS.ServerConnect.Protocol.ProtocolType[kind])
  for name, value in pairs(fields) do protocol[name] = value end
  protocol:SetCallback(function(text) heard(Server.Hear(text, welcome)) end)
  -- The request would open the mask too late for the next press of a slow frame.
  Panels():Open "UI/Common/NetMask"
  Manager("ServerConnectManager"):Add(protocol, false)
end

-- Sends one of the player's own requests
local function Request(name, method, params, heard, shape)
  params.token = params.token or pass
  return { pid = name, platform = "oc", methodName = method, params = params, cb = function(text)
    heard(Server.Hear(text, shape))
    Guides.Answered(method)
  end }
end

local function Add(request) Manager("ServerConnectManager"):Add(request, false) end
local function Ask(...) Add(Request(...)) end

-- Whether changes are being watched for, which only a server needs
local isWatching

-- Fetches the data of a player whom the server has accepted; "done" gets the reason for a refusal, or nil, and the player's name.
local function Admit(name, answer, done)
  if not answer.ok then return done(answer.reason, name) end
  if not isWatching then CS.OEF.Instance:AddCantPauseLink(Server, Server.Step) end
  isWatching = true
  PlayerData.serverTimeOffset = os.time() - math.floor(answer.time)
  -- The server's information may contain a patch, which must be applied first.
  Knock("Info", {}, function()
    Ask(name, "main.index", { token = answer.token }, function(found)
      -- Another sign-in was quicker, and its pass must stay.
      if PlayerData.IsAboard() then return end
      pass, owned, boarded = found.ok and answer.token or nil, found.data, found.time
      done(found.reason, name)
    end, belongings)
  end)
end

-- A new name gets an account with the phrase that was typed, as soon as "ask" calls the function that it is given. Signing up sends the
-- phrase in the clear, so a player who knows that the name isn't new must be able to refuse.
local function EnterOrBegin(enter, begin, name, phrase, done, ask)
  local function LogIn(heard) Knock(enter, { username = name, password = phrase }, heard) end
  local function Hear(answer) Admit(name, answer, done) end
  LogIn(function(answer)
    if answer.reason ~= "unknown" then return Hear(answer) end
    ask(function()
      Knock(begin, { username = name, password1 = phrase, password2 = phrase }, function(made)
        -- If the first answer was lost, the repeated request finds the account that it has made itself.
        if made.reason == "taken" then LogIn(Hear) else Hear(made) end
      end)
    end)
  end)
end

-- An account may have been made with what nobody sees in a name or a phrase, so what was typed is tried first, and then what was meant.
function Server.Enter(name, phrase, done, ask)
  local known, keys = CS.LocalAccounts.NameOf(name), CS.LocalAccounts.PhraseOf(phrase)
  EnterOrBegin("Login", "Register", name, phrase, function(reason, who)
    if reason == "phrase" and phrase ~= keys then Server.Enter(name, keys, done, ask) else done(reason, who) end
  end, function(begin)
    if name == known and phrase == keys then return ask(name, begin) end
    Server.Enter(known, name == known and keys or phrase, done, ask)
  end)
end

-- Whether the player has signed in through the server
function Server.IsOpen() return pass ~= nil end

-- Signs in with the pass that an earlier visit has stored on this machine
function Server.Return(done)
  local kept = CS.ServerPass
  Knock("Index", { openId = kept.Name, accessToken = kept.Pass, timestamp = os.time(), autoLogin = 1 }, function(answer) Admit(kept.Name, answer, done) end)
end

-- A guest also has a name and a phrase, but they are generated here.
function Server.EnterAsGuest(done)
  local name, phrase = CS.ServerPass.GuestName(Text("Login/GuestName")), CS.ServerPass.GuestPhrase
  EnterOrBegin("VisitorLogin", "VisitorAccount", name, phrase, done, function(begin) begin() end)
end

-- Keeps or deletes the pass with which this machine can sign in again.
function Server.Keep(name, isKept)
  if isKept then CS.ServerPass.Keep(name, pass) else CS.ServerPass.Forget() end
end

-- The file for data that the server doesn't have yet, so that nothing is lost when the game ends before it is sent.
function Server.Unsent(name) return "server/" .. name end

Saves.Keep("visit", "number")

-- Whether what is stored in one place was written after what is stored in another: at a later visit, or later during the same one
local function IsLater(one, other)
  local visit, before = tonumber(one.visit) or 0, tonumber(other.visit) or 0
  if visit ~= before then return visit > before end
  return (tonumber(one.saves) or 0) > (tonumber(other.saves) or 0)
end

-- A player's data, or nil for a new player. Unsent data counts unless the server has something as late; older versions stored no order.
-- Who has played on this machine without a server goes on with that.
function Server.Read(name)
  local unsent = Json.decode(CS.LocalPlayers.Read(Server.Unsent(name)))
  if owned and owned.visit and unsent and not IsLater(unsent, owned) then
    CS.LocalPlayers.Forget(Server.Unsent(name))
    return owned
  end
  return unsent or owned or Json.decode(CS.LocalPlayers.Read(name))
end

-- Starts to count the saves of a visit. Visits are numbered by the server's time, since a machine without a connection doesn't know of the others.
function Server.Count(data) data.visit, data.saves = math.max((data.visit or 0) + 1, boarded or 0), 0 end

-- Changes are sent together, this many seconds after the last request.
local pause = 30

-- What a player is told before he is signed out, by the reason for which the server refuses to store his changes: he has signed in on
-- another machine, or his pass is no longer valid.
local farewells = { older = "Net/Elsewhere", pass = "Login/NotLetIn" }

-- Whether there are unsent changes, and when to send them; whether a request is running; the player's farewell, and whether he was told
local isOwing, due, isSending, farewell, isTold

WithEachPlayer(function() isOwing, due, isSending, farewell, isTold = false, 0, false, nil, false end)

local function Clock() return CS.Engine.Clock.RealNow end

-- The request that stores the player's unsent changes
local function Changes(heard)
  local name = PlayerData.name
  local text = CS.LocalPlayers.Read(Server.Unsent(name))
  return Request(name, "main.save", { data = text }, function(answer)
    if answer.ok and CS.LocalPlayers.Read(Server.Unsent(name)) == text then CS.LocalPlayers.Forget(Server.Unsent(name)) end
    heard(answer)
  end)
end

local function Send()
  local visit = PlayerData.ServerData.visit
  isOwing, due, isSending = false, Clock() + pause, true
  Add(Changes(function(answer)
    if PlayerData.ServerData.visit ~= visit then return end
    isSending, isOwing, farewell = false, isOwing or not answer.ok, farewells[answer.reason]
  end))
end

-- Signs out a player whose changes aren't stored any more. The message waits until the screen is visible.
local function SendAway()
  if isTold or Manager("LoadingManager").isLoading then return end
  isTold = true
  CommonTips.Ask { text = Text(farewell), yes = Text("80601498"), holdsGame = true, onYes = function() CS.CBus.Instance:NewLogout() end }
end

-- A request covers the screen until it is answered, but foes wouldn't wait for that.
local function HasFoes() return CS.CBus.Instance.IsInBattle or CS.CBus.Instance.currentScene == "endless" end

function Server.Step()
  if farewell then
    SendAway()
  elseif pass and isOwing and not isSending and Clock() >= due and not HasFoes() then
    Send()
  end
end

function Server.Write(name, make)
  CS.LocalPlayers.Write(Server.Unsent(name), make)
  isOwing = true
end

-- Called when the screen is covered: sends changes now, and allows the message again that was on the screen. Saving also asks whether the
-- player has boarded elsewhere, which he must hear before a fight, since nothing is sent during it.
function Server.Hurry()
  due, isTold = 0, false
  if pass then PlayerData.Save() end
end

-- The changes of a player who has signed out, until the server has answered
local last

-- Signs out for good: the next visit needs the phrase.
function Server.Leave()
  if not pass then return end
  PlayerData.SaveRest()
  local name, token = PlayerData.name, pass
  -- The server accepts no changes after this, so it waits for the last ones.
  local function Cancel()
    last = nil
    Ask(name, "main.cancel", { token = token }, function() end)
  end
  if isOwing or isSending then
    last = Changes(Cancel)
    Add(last)
  else
    Cancel()
  end
  CS.ServerPass.Forget()
  pass, owned, boarded = nil, nil, nil
  -- The game runs on until the screen is covered. Without a name nothing is stored, since this machine may have another player of that name.
  PlayerData.name = ""
end

CS.Engine.GameLoop.Quitting:Add(function()
  local request = pass and CS.LocalPlayers.Read(Server.Unsent(PlayerData.name)) and Changes(function() end) or last
  if request then Manager("ServerConnectManager"):SendLast(request) end
end)
