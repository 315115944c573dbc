local View = require "UILogin/UILoginView"
local DataModel = require "UILogin/UILoginDataModel"

local Behaviour, Functions = {}, {}

-- Placeholder in the field for the phrase, for a conductor whose pass is stored on this machine. It must not become a newcomer's phrase.
local known = "•••••••••"

local function Languages() return Manager("LanguageManager") end

-- The setting that holds who signed in to the game server last: it lists no names, and nobody could look up a forgotten one.
local lastName = "lastConductor"

-- The conductors of this machine, and the stations that can be chosen
local conductors, places

local function ShowLines(isShown)
  View.Btn_Away:SetActive(isShown)
  View.Group_Lines.self:SetActive(isShown)
end

-- Says what is missing and puts the keyboard there.
local function Ask(text, field)
  CommonTips.Note { text = Text("Login/" .. text), isBad = true }
  field.self:FocusInputField()
end

-- Accounts live on the game server, or else on this machine.
local function KeptName() return Server.IsUsed() and CS.ServerPass.Name or CS.LocalAccounts.Kept end

local function Name() return CS.LocalAccounts.NameOf(View.Group_Form.InputField_Name.self:GetText()) end

local function Start(name)
  PlayerData.Enter(name)
  -- Somebody who left during the film of the first departure sees it now.
  Journey.Depart(function() Travel("Main", "Viaduct", Journey.Here()) end)
end

-- Clears the wrong phrase, so that the next one isn't typed behind it.
local function AskForPhrase(words)
  View.Group_Form.InputField_Phrase.self:SetText("")
  Ask(words, View.Group_Form.InputField_Phrase)
end

-- What to say about the server's refusals; all others let nobody in
local refusals = { nobody = "NobodyThere", wait = "Wait", phrase = "WrongPhrase", data = "Unable" }

-- Handles the server's answer: without a reason, the player is signed in.
local function Hear(reason, name)
  -- A second answer comes when the first one has already signed the player in.
  if PlayerData.IsAboard() then return end
  if not reason then
    Server.Keep(name, View.Toggle_Keep.self:IsOn())
    return Start(name)
  end
  -- The stored pass is no longer valid, so the phrase is needed.
  if reason == "pass" then CS.ServerPass.Forget() end
  if reason == "pass" or reason == "phrase" then View.Group_Form.InputField_Phrase.self:SetText("") end
  Ask(refusals[reason] or "NotLetIn", View.Group_Form.InputField_Phrase)
end

-- A guest boards by the button for guests again, and has no phrase to go with a name.
local function HearConductor(reason, name)
  if not reason then CS.Engine.Preferences.Set(lastName, name) end
  Hear(reason, name)
end

-- Who has lost a phrase; if the next player to board has this name, the phrase is a new one.
local forgetful

local function BoardHere(name, phrase, isKnown)
  if name == forgetful and not isKnown then CS.LocalAccounts.Choose(name, phrase) end
  if not isKnown and not CS.LocalAccounts.Enter(name, phrase) then return AskForPhrase(phrase == "" and "NeedsPhrase" or "WrongPhrase") end
  forgetful = nil
  if not View.Toggle_Keep.self:IsOn() then
    CS.LocalAccounts.Forget()
  elseif not isKnown then
    CS.LocalAccounts.Keep(name)
  end
  Start(name)
end

-- Asks first, since a mistyped name would otherwise start another game. Return pressed twice must not answer.
local function AskForTicket(name, onYes)
  local hasTrain = CS.LocalPlayers.Read(name)
  CommonTips.Ask {
    title = not hasTrain and Text("Login/Stranger"), text = Text(hasTrain and "Login/TrainWords" or "Login/StrangerWords", name),
    yes = Text("Login/NewTicket"), no = Text("80600067"),
    isSudden = true, onYes = onYes,
  }
end

local function Board()
  -- A second press may come before the screen is covered.
  if PlayerData.IsAboard() then return end
  local form = View.Group_Form
  local name, phrase = Name(), form.InputField_Phrase.self:GetText()
  local isKnown = phrase == known and name == KeptName()
  if phrase == known and not isKnown then phrase = "" end
  if name == "" then
    Ask("NeedsName", form.InputField_Name)
  elseif Server.IsUsed() then
    if phrase == "" then
      AskForPhrase("NeedsPhrase")
    elseif isKnown then
      Server.Return(Hear)
    else
      Server.Enter(form.InputField_Name.self:GetText(), phrase, HearConductor, AskForTicket)
    end
  elseif not isKnown and CS.LocalAccounts.IsStranger(name) then
    AskForTicket(name, function() BoardHere(name, phrase, false) end)
  else
    BoardHere(name, phrase, isKnown)
  end
end

local function ShowLanguage()
  for button, code in pairs { Btn_En = "en", Btn_Zh = "zh" } do
    View.Group_Language[button].Txt_Label:SetColor(code == Languages().languageType and "#ffcf73" or "#b9c3e2")
  end
end

-- Each who has played on this machine has a plate. The next one shouldn't board by the name of the last, so the form holds none.
local function ShowConductors()
  conductors = CS.LocalAccounts.Names
  ShowCells(View.StaticGrid_Conductors.self, Server.IsUsed() and 0 or math.min(conductors.Length, 18))
end

function Behaviour.start()
  CS.GameSetting.Instance:LoadPlayerSetting()
  local form = View.Group_Form
  form.InputField_Name.self.Input.Submitted:Add(function()
    if form.InputField_Phrase.self:GetText() == "" then form.InputField_Phrase.self:FocusInputField() else Board() end
  end)
  form.InputField_Phrase.self.Input.Submitted:Add(Board)
end

function Behaviour.awake()
  local form, kept, names = View.Group_Form, KeptName(), CS.LocalAccounts.Names
  -- On a new server, the train from before is found again only by the same name.
  local last = Server.IsUsed() and CS.Engine.Preferences.GetText(lastName, names.Length == 1 and names[0] or "") or ""
  form.InputField_Name.self:SetText(kept ~= "" and kept or last)
  form.InputField_Phrase.self:SetText(kept ~= "" and known or "")
  View.Toggle_Keep.self:SetIsOn(kept ~= "")
end

-- Keeps what was typed when the language changes.
function Behaviour.serialize()
  return Json.encode { name = View.Group_Form.InputField_Name.self:GetText(), phrase = View.Group_Form.InputField_Phrase.self:GetText() }
end

function Behaviour.deserialize(text)
  local form = View.Group_Form
  if text and text ~= "" then
    local typed = Json.decode(text)
    form.InputField_Name.self:SetText(typed.name)
    form.InputField_Phrase.self:SetText(typed.phrase)
  end
  form.Txt_Phrase:SetText(Text(Server.IsUsed() and "Login/Phrase" or "Login/OptionalPhrase"))
  ShowConductors()
  places = Records("HomeStationFactory")
  form.Btn_Server.Txt_Server:SetText(places[1].name)
  View.Btn_Guest.self:SetActive(Server.IsUsed())
  View.Txt_Version:SetText(Text("Login/Version", CS.GameSetting.Instance.version))
  ShowLanguage()
  -- A server also wants a phrase, which nobody should type over the name.
  local lacksPhrase = Server.IsUsed() and form.InputField_Name.self:GetText() ~= "" and form.InputField_Phrase.self:GetText() == ""
  form[lacksPhrase and "InputField_Phrase" or "InputField_Name"].self:FocusInputField()
end

-- A player who is still signed in goes straight to the platform when the game starts, but not after returning to this screen.
function Behaviour.update()
  -- The player can't leave while the screen is still loading.
  if Manager("LoadingManager").isLoading then return end
  if DataModel.isFirstLook and KeptName() ~= "" then Board() end
  DataModel.isFirstLook = false
end

function Functions.Login_Group_Form_Btn_Board_Click() Board() end

function Functions.Login_StaticGrid_Conductors_SetGrid(cell, index)
  cell.Btn_Name.Txt_Label:SetText(conductors[index - 1])
  cell.Btn_Name.self:SetClickParam(conductors[index - 1])
end

function Functions.Login_StaticGrid_Conductors_Item_Btn_Name_Click(_, name)
  View.Group_Form.InputField_Name.self:SetText(name)
  Board()
end

function Functions.Login_Btn_Away_Click() ShowLines(false) end

function Functions.Login_Group_Form_Btn_Server_Click()
  ShowLines(true)
  ShowCells(View.Group_Lines.StaticGrid_Places.self, #places)
end

function Functions.Login_Group_Lines_StaticGrid_Places_SetGrid(cell, index)
  local place = places[index]
  cell.Txt_Name:SetText(place.name)
  cell.Txt_State:SetText(Text(place.isLit and "Login/Lit" or "Login/Dark"))
  cell.Img_Lit:SetActive(place.isLit)
  cell.Img_Dark:SetActive(not place.isLit)
  cell.Btn_Choose.self:SetClickParam(tostring(index))
end

function Functions.Login_Group_Lines_StaticGrid_Places_Item_Btn_Choose_Click(_, index)
  local place = places[tonumber(index)]
  if place.isLit then
    View.Group_Form.Btn_Server.Txt_Server:SetText(place.name)
    ShowLines(false)
  else
    CommonTips.Note { text = Text("Login/DarkLine", place.name) }
  end
end

function Functions.Login_Group_Language_Btn_En_Click() Languages():ChangeLanguage("en") end
function Functions.Login_Group_Language_Btn_Zh_Click() Languages():ChangeLanguage("zh") end
function Functions.Login_Btn_Notices_Click() Panels():Open("UI/Notices/Notices") end
function Functions.Login_Btn_Settings_Click() Panels():Open("UI/Settings/Settings") end

function Functions.Login_Btn_Lost_Click()
  local form, name = View.Group_Form, Name()
  if Server.IsUsed() then return CommonTips.Ask { title = Text("Login/Lost"), text = Text("Login/LostAnswer"), yes = Text("80601498") } end
  if name == "" then return Ask("NeedsName", form.InputField_Name) end
  CommonTips.Ask {
    title = Text("Login/Lost"), text = Text("Login/NewPhraseWords", name), yes = Text("Login/NewPhrase"), no = Text("80600067"),
    onYes = function()
      forgetful = name
      form.InputField_Phrase.self:SetText("")
      form.InputField_Phrase.self:FocusInputField()
    end,
  }
end

function Functions.Login_Btn_Guest_Click() Server.EnterAsGuest(Hear) end

function Functions.Login_Btn_Ticket_Click()
  View.Group_Form.InputField_Name.self:SetText("")
  View.Group_Form.InputField_Phrase.self:SetText("")
  CommonTips.Note { text = Text(Server.IsUsed() and "Login/TicketAnswer" or "Login/NameAnswer") }
  View.Group_Form.InputField_Name.self:FocusInputField()
end

return { Behaviour, nil, Functions }
