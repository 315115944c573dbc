-- The game server, if there is one: it lets the player in, and keeps what he owns.

Server = {}

-- What lets the player's own requests through, what he owned when he came in, and when that was by the server's clock; nil without a server
local pass, owned, boarded

-- Whether accounts and players live there and not on this machine
function Server.IsUsed() return CS.GameSetting.Instance.hasServer end

-- What a player owns, as far as any version needs it
local player = { lv = "number", items = { "number" }, roles = { { lv = "number" } }, station = "number", errand = { id = "number" } }

-- What the server may say: it lets somebody in, gives what he owns, or agrees to anything else
local welcome, belongings, agreed = { token = "string", time = "number" }, { time = "number", data = Saves.Maybe(player) }, {}

-- What an answer says. Somebody else may have answered, such as a network that wants its terms accepted first: that is a refusal, too.
function Server.Hear(text, shape)
  local isRead, answer = pcall(Json.decode, text)
  if isRead and Saves.Fits(answer, { ok = "boolean" }) and Saves.Fits(answer, answer.ok and (shape or agreed) or { reason = "string" }) then return answer end
  return { ok = false, reason = "nobody" }
end

-- Sends an account request with its fields; heard gets the answer.
local function Knock(kind, fields, heard)
  local protocol = CS.CBus.Instance:GetFactory("ProtocolFactory"):CreateProtocol(CS.ServerConnect.Protocol.ProtocolType[kind])
  for name, value in pairs(fields) do protocol[name] = value end
  protocol:SetCallback(function(text) heard(Server.Hear(text, welcome)) end)
  Manager("ServerConnectManager"):Add(protocol, false)
end

-- One of the player's own requests
local function Request(name, method, params, heard, shape)
  params.token = pass
  return { pid = name, platform = "oc", methodName = method, params = params, cb = function(text)
    heard(Server.Hear(text, shape))
    Guides.Answered(method)
  end }
end

local function Ask(...) Manager("ServerConnectManager"):Add(Request(...), false) end

-- Whether changes are looked for; without a server nobody has to.
local isWatching

-- Fetches what somebody owns who has just been let in; done gets why he stays outside, or nil, and his name.
local function Admit(name, answer, done)
  if not answer.ok then return done(answer.reason, name) end
  if not isWatching then CS.OEF.Instance:AddCantPauseLink(Server, Server.Step) end
  pass, isWatching = answer.token, true
  PlayerData.serverTimeOffset = os.time() - math.floor(answer.time)
  -- What the server has to say may be a patch, and that comes first.
  Knock("Info", {}, function()
    Ask(name, "main.index", {}, function(found)
      owned, boarded = found.data, found.time
      if not found.ok then pass = nil end
      done(found.reason, name)
    end, belongings)
  end)
end

-- A new name gets the phrase that it came with.
local function EnterOrBegin(enter, begin, name, phrase, done)
  Knock(enter, { username = name, password = phrase }, function(answer)
    if answer.reason ~= "unknown" then return Admit(name, answer, done) end
    Knock(begin, { username = name, password1 = phrase, password2 = phrase }, function(made) Admit(name, made, done) end)
  end)
end

function Server.Enter(name, phrase, done) EnterOrBegin("Login", "Register", name, phrase, done) end

-- Whether the player came in through the server
function Server.IsOpen() return pass ~= nil end

-- With what an earlier visit has left on this machine
function Server.Return(done)
  local kept = CS.ServerPass
  Knock("Index", { openId = kept.Name, accessToken = kept.Pass, timestamp = os.time(), autoLogin = 1 }, function(answer) Admit(kept.Name, answer, done) end)
end

-- A guest has a name and a phrase too, but this machine thinks of them.
function Server.EnterAsGuest(done)
  local name, phrase = CS.ServerPass.GuestName(Text("Login/GuestName")), CS.ServerPass.GuestPhrase
  EnterOrBegin("VisitorLogin", "VisitorAccount", name, phrase, done)
end

-- Lets this machine in again next time, or not.
function Server.Keep(name, isKept)
  if isKept then CS.ServerPass.Keep(name, pass) else CS.ServerPass.Forget() end
end

-- What hasn't arrived there yet lies here, so that nothing is lost when the game ends in between.
function Server.Unsent(name) return "server/" .. name end

-- Whether what is stored in one place was written after what is stored in another: at a later visit, or later during the same one
local function IsLater(one, other)
  if one.visit ~= other.visit then return (one.visit or 0) > (other.visit or 0) end
  return (one.saves or 0) > (other.saves or 0)
end

-- What somebody owns, or nil for whoever has never played. What wasn't sent counts only if the server has nothing as late; older versions didn't count.
function Server.Read(name)
  local unsent = Json.decode(CS.LocalPlayers.Read(Server.Unsent(name)))
  if owned and owned.visit and unsent and not IsLater(unsent, owned) then return owned end
  return unsent or owned
end

-- Begins to count what is saved during a visit. Visits bear the server's time: a machine that was cut off hasn't heard of the others.
function Server.Count(data) data.visit, data.saves = math.max((data.visit or 0) + 1, boarded or 0), 0 end

-- Changes go together, so many seconds after the last ones.
local pause = 30

-- Whether something is to be sent, and from when on; whether an answer is awaited; whether the player has boarded on another machine, and has heard so
local isOwing, due, isSending, isElsewhere, isTold

WithEachPlayer(function() isOwing, due, isSending, isElsewhere, isTold = false, 0, false, false, false end)

local function Clock() return CS.Engine.Clock.RealNow end

local function Send()
  local name, visit, text = PlayerData.name, PlayerData.ServerData.visit, CS.LocalPlayers.Read(Server.Unsent(PlayerData.name))
  isOwing, due, isSending = false, Clock() + pause, true
  Ask(name, "main.save", { data = text }, function(answer)
    if answer.ok and CS.LocalPlayers.Read(Server.Unsent(name)) == text then CS.LocalPlayers.Forget(Server.Unsent(name)) end
    if PlayerData.ServerData.visit ~= visit then return end
    isSending, isOwing, isElsewhere = false, isOwing or not answer.ok, answer.reason == "older"
  end)
end

-- Whoever has boarded elsewhere can't go on here. While the screen is covered he wouldn't see it.
local function SendAway()
  if isTold or Manager("LoadingManager").isLoading then return end
  isTold = true
  CommonTips.Ask { text = Text("Net/Elsewhere"), yes = Text("80601498"), holdsBattle = Manager("BattleUIManager", true) ~= nil, onYes = function() CS.CBus.Instance:NewLogout() end }
end

function Server.Step()
  if isElsewhere then
    SendAway()
  elseif isOwing and not isSending and Clock() >= due then
    Send()
  end
end

function Server.Write(name, text)
  CS.LocalPlayers.Write(Server.Unsent(name), text)
  isOwing = true
end

-- The screen is covered: what is to be sent goes now, and what was on the screen is gone.
function Server.Hurry() due, isTold = 0, false end

-- The next visit needs the phrase.
function Server.Leave()
  if not pass then return end
  if isOwing then Send() end
  Ask(PlayerData.name, "main.cancel", {}, function() end)
  CS.ServerPass.Forget()
  pass, owned, boarded = nil, nil, nil
  -- Until the screen is covered the game goes on, for nobody: this machine's own player of that name is somebody else.
  PlayerData.name = ""
end

CS.Engine.GameLoop.Quitting:Add(function()
  local text = pass and CS.LocalPlayers.Read(Server.Unsent(PlayerData.name))
  if text then Manager("ServerConnectManager"):SendLast(Request(PlayerData.name, "main.save", { data = text }, function() end)) end
end)
