local View = require "UISignin/UISigninView"

local Behaviour, Functions = {}, {}

local letters, chosen, day = {}, 1, nil

local function ShowSheet()
  local sheet, row = View.Group_Window.Group_Sheet, letters[chosen]
  local letter = row and row.isOpen and row.letter
  sheet.Txt_Title:SetText(letter and letter.name or Text(row and "Signin/ForYou" or "Signin/Empty"))
  sheet.Txt_Words:SetText(letter and letter.words or row and Text "Signin/Waiting" or "")
  sheet.Txt_Line:SetText(letter and Text("Signin/Inside", GetCA(letter.itemId).name, letter.num) or "")
  sheet.Img_Icon:SetActive(letter and true or false)
  sheet.Img_Icon:SetSprite(letter and ThingIcon(GetCA(letter.itemId)) or "")
  sheet.Img_Seal:SetActive(row ~= nil)
  sheet.Img_Seal:SetSprite(row and row.seal or "")
  sheet.Group_Letter.self:SetActive(row ~= nil and not row.isOpen)
  sheet.Btn_Open.self:SetActive(row ~= nil and not row.isOpen)
end

local function Show()
  letters = Signin.Letters()
  local list = View.Group_Window.ScrollGrid_List.grid.self
  list:SetDataCount(#letters)
  list:RefreshAllElement()
  View.Group_Window.Group_Luggage.self:SetActive(#letters < 4)
  ShowSheet()
end

function Behaviour.deserialize()
  chosen = 1
  Show()
  View.Group_Window.ScrollGrid_List.grid.self:MoveToTop()
end

-- Another letter comes at midnight. Meanwhile an older one may be read, which stays.
function Behaviour.update()
  if day == PlayerData.day then return end
  day = PlayerData.day
  if chosen > 1 then chosen = math.max(1, chosen + #Signin.Letters() - #letters) end
  Show()
end

function Functions.Signin_Group_Window_ScrollGrid_List_SetGrid(cell, index)
  local row = letters[index]
  cell.Img_Icon:SetSprite(row.isOpen and ThingIcon(GetCA(row.letter.itemId)) or "icons/mail")
  cell.Txt_Title:SetText(row.isOpen and row.letter.name or Text("Signin/Unopened"))
  cell.Txt_Line:SetText(row.isOpen and GetCA(row.letter.itemId).name or Text("Signin/ForYou"))
  cell.Img_Chosen:SetActive(index == chosen)
  cell.Img_New:SetActive(not row.isOpen)
  cell.Btn_Read:SetClickParam(tostring(index))
end

function Functions.Signin_Group_Window_ScrollGrid_List_Item_Btn_Read_Click(_, index)
  chosen = tonumber(index)
  Show()
end

function Functions.Signin_Group_Window_Group_Sheet_Btn_Open_Click()
  if not Signin.Open() then return end
  PlaySound("reward")
  Show()
end

function Functions.Signin_Group_Window_Btn_Close_Click() View.self:CloseUI() end

return { Behaviour, nil, Functions }
