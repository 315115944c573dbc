local View = require "UILogin/UILoginView"

local Behaviour, Functions = {}, {}
local time = 0

-- Where each moth circles, how wide, and how fast
local moths = {
  { 280, 222, 34, 0.9 }, { 386, 278, 46, 0.7 }, { 500, 344, 26, 1.1 }, { 290, 326, 22, 1.3 },
  { 412, 390, 30, 0.8 }, { 540, 412, 18, 1.2 }, { 652, 380, 40, 0.6 }, { 220, 400, 16, 1.4 },
}

local function Say(name)
  View.Group_Frame.Txt_Message:SetText(Text("Login/" .. name))
end

function Behaviour.deserialize()
  View.Group_Frame.Txt_Version:SetText(Text("Login/Version", CS.GameSetting.Instance.version))
end

function Behaviour.update()
  time = time + 1 / 60
  for index, moth in ipairs(moths) do
    local angle = time * moth[4] + index * 1.7
    local picture = View.Group_Scene.Group_Moths["Img_Moth" .. index]
    picture:SetPos(moth[1] + math.cos(angle) * moth[3], moth[2] + math.sin(angle * 1.6) * moth[3] * 0.6)
    picture:SetRotate(math.sin(angle * 2.3) * 18)
  end
  View.Group_Scene.Img_Glow:SetAlpha(0.9 + 0.06 * math.sin(time * 13) * math.sin(time * 7.3))
end

function Functions.Login_Group_Frame_Group_Form_Btn_Board_Click(button, text)
  local form = View.Group_Frame.Group_Form
  local name, phrase = form.InputField_Name.self:GetText(), form.InputField_Phrase.self:GetText()
  if name == "" then
    Say("NeedsName")
    form.InputField_Name.self:FocusInputField()
  elseif phrase == "" then
    Say("NeedsPhrase")
    form.InputField_Phrase.self:FocusInputField()
  elseif not CS.LocalAccounts.Enter(name, phrase) then
    Say("WrongPhrase")
  else
    PlayerData.name = name
    Travel("Main", "Viaduct", "Saltlamp")
  end
end

function Functions.Login_Group_Frame_Btn_Language_Click()
  local languages = CS.CBus.Instance:GetManager("LanguageManager")
  languages:ChangeLanguage(languages:IsChineseSimplified() and "en" or "zh")
end

return { Behaviour, nil, Functions }
