local View = require "UILetter/UILetterView"

local Behaviour, Functions = {}, {}

-- Receives the name of the text on the sheet.
function Behaviour.deserialize(text) View.Group_Sheet.Txt_Words:SetText(Text(Json.decode(text).text)) end

function Functions.Letter_Group_Sheet_Btn_Fold_Click()
  View.self:CloseUI()
  View.self:Confirm()
end

return { Behaviour, nil, Functions }
