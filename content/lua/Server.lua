-- The game server, if there is one: it lets the player in, and keeps what he owns.

Server = {}

-- What lets the player's own requests through, and what he owned when he came in; nil without a server
local pass, owned

-- Whether accounts and players live there and not on this machine
function Server.IsUsed() return CS.GameSetting.Instance.hasServer end

-- Sends an account request with its fields; heard gets the answer.
local function Knock(kind, fields, heard)
  local protocol = CS.CBus.Instance:GetFactory("ProtocolFactory"):CreateProtocol(CS.ServerConnect.Protocol.ProtocolType[kind])
  for name, value in pairs(fields) do protocol[name] = value end
  protocol:SetCallback(function(text) heard(Json.decode(text)) end)
  Manager("ServerConnectManager"):Add(protocol, false)
end

-- Sends one of the player's own requests.
local function Ask(name, method, params, heard)
  params.token = pass
  Manager("ServerConnectManager"):Add({ pid = name, platform = "oc", methodName = method, params = params, cb = function(text)
    heard(Json.decode(text))
    Guides.Answered(method)
  end }, false)
end

-- Fetches what somebody owns who has just been let in; done gets why he stays outside, or nil, and his name.
local function Admit(name, answer, done)
  if not answer.ok then return done(answer.reason, name) end
  pass = answer.token
  PlayerData.serverTimeOffset = os.time() - math.floor(answer.time)
  -- What the server has to say may be a patch, and that comes first.
  Knock("Info", {}, function()
    Ask(name, "main.index", {}, function(found)
      owned = found.data
      done(not found.ok and found.reason or nil, name)
    end)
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

-- The next visit needs the phrase.
function Server.Leave()
  if not pass then return end
  Ask(PlayerData.name, "main.cancel", {}, function() end)
  CS.ServerPass.Forget()
  pass, owned = nil, nil
end

-- What hasn't arrived there yet lies here, so that nothing is lost when the game ends in between.
local function Unsent(name) return "server/" .. name end

-- What somebody owns, or nil for whoever has never played
function Server.Read(name)
  local unsent = CS.LocalPlayers.Read(Unsent(name))
  return unsent and Json.decode(unsent) or owned
end

-- One change at a time is on its way; those that come meanwhile go together.
local isSending

WithEachPlayer(function() isSending = false end)

local function Send(name)
  local text = CS.LocalPlayers.Read(Unsent(name))
  isSending = true
  Ask(name, "main.save", { data = text }, function(answer)
    isSending = false
    if not answer.ok then return end
    if CS.LocalPlayers.Read(Unsent(name)) == text then CS.LocalPlayers.Forget(Unsent(name)) else Send(name) end
  end)
end

function Server.Write(name, text)
  CS.LocalPlayers.Write(Unsent(name), text)
  if not isSending then Send(name) end
end
