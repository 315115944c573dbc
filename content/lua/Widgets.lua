-- What several screens do with their widgets

-- Makes a button usable or not, and shows it accordingly
function SetUsable(button, isUsable) button.Btn.Interactable = isUsable end

-- Moves a dark veil a little further each frame; returns how dark it is, from 0 to 1.
function MoveVeil(veil, dark, isFalling)
  dark = math.max(0, math.min(1, dark + (isFalling and 1 or -1) / 16))
  veil:SetActive(dark > 0)
  veil:SetAlpha(dark)
  return dark
end

-- Lets a HasteGuard block presses for a moment once more. It begins when it is activated.
function Guard(haste)
  haste:SetActive(false)
  haste:SetActive(true)
end

-- Shows a number of cells of a short list and fills them. The list's own refresh would fill all of them for zero.
function ShowCells(list, count)
  list:SetDataCount(count)
  if count > 0 then list:RefreshAllElement() end
end

-- The widgets that a template numbers: Btn_Coach1, Btn_Coach2 and so on, as many as there are
function Numbered(widgets, name)
  local found = {}
  while widgets[name .. #found + 1] do found[#found + 1] = widgets[name .. #found + 1] end
  return found
end

-- Adds the functions of a part of a screen to those that its widgets call
function AddFunctions(functions, part)
  for name, action in pairs(part) do functions[name] = action end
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
