local View = require "UISignin/UISigninView"

local Behaviour, Functions = {}, {}

local gifts, opened, isWaiting = {}, 0, false

local function Show()
  gifts, opened = Signin.Calendar()
  isWaiting = Signin.IsWaiting()
  ShowCells(View.Group_Window.StaticGrid_Days.self, #gifts)
  View.Group_Window.Txt_Words:SetText(Text(isWaiting and "Signin/Waiting" or "Signin/Tomorrow"))
  SetUsable(View.Group_Window.Btn_Take.self, isWaiting)
end

function Behaviour.deserialize() Show() end

function Functions.Signin_Group_Window_StaticGrid_Days_SetGrid(cell, index)
  local gift = gifts[index]
  cell.Txt_Day:SetText(tostring(index))
  cell.Img_Icon:SetSprite(ThingIcon(GetCA(gift.id)))
  cell.Txt_Num:SetText(index > opened and gift.num > 1 and "×" .. Digits(gift.num) or "")
  cell.Img_Shade:SetActive(index <= opened)
  cell.Img_Seal:SetActive(index <= opened)
  cell.Img_Seal:SetSprite(gift.seal)
  cell.Img_Today:SetActive(isWaiting and index == opened + 1)
end

function Functions.Signin_Group_Window_Btn_Take_Click()
  local gift = Signin.Take()
  if not gift then return end
  PlaySound("reward")
  CommonTips.Got(gift.id, gift.num)
  Show()
end

function Functions.Signin_Group_Window_Btn_Close_Click() View.self:CloseUI() end

return { Behaviour, nil, Functions }
