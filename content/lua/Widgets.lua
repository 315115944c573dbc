-- What several screens do with their widgets

-- Whether a button may be used; one that may not looks like it
function SetUsable(button, isUsable) button.Btn.Interactable = isUsable end

-- Lets a veil fall or rise a little further each frame; gives how dark it is, from 0 to 1.
function MoveVeil(veil, dark, isFalling)
  dark = math.max(0, math.min(1, dark + (isFalling and 1 or -1) / 16))
  veil:SetActive(dark > 0)
  veil:SetAlpha(dark)
  return dark
end

-- Shows so many cells of a short list and fills them. Its own refresh would fill all of them for none.
function ShowCells(list, count)
  list:SetDataCount(count)
  if count > 0 then list:RefreshAllElement() end
end

-- Shows which of a row of tabs is the chosen one: "Gear" for Btn_Gear
function ShowTabs(tabs, chosen)
  for name, tab in pairs(tabs) do
    if name ~= "self" then
      local isChosen = name == "Btn_" .. chosen
      tab.Img_Chosen:SetActive(isChosen)
      tab.Txt_Label:SetColor(isChosen and "#3a1a0e" or "#fff4d6")
    end
  end
end

-- Where a screen has nothing to leave, Escape leads to the settings. Gives what the screen asks in each frame; the press that
-- closed a window above it doesn't count.
function SettingsOnEscape(panel)
  local wasFree = false
  return function()
    local panels = Panels()
    local isFree = panels:GetCurrentPanelURL() == panel and not Manager("LoadingManager").isLoading and not panels:IsTipOpened "UI/Common/Prompt"
      and not panels:IsPanelOpened "UI/Settings/Settings" and not panels:IsPanelOpened "UI/Dialog/Dialog"
    if isFree and wasFree and CS.Engine.Input.KeyPressed(CS.Engine.Key.Escape) then panels:Open "UI/Settings/Settings" end
    wasFree = isFree
  end
end
