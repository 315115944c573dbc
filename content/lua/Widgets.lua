-- What several screens do with their widgets

-- Whether a button may be used; one that may not looks like it
function SetUsable(button, isUsable) button.Btn.Interactable = isUsable end

-- Shows so many cells of a short list and fills them. Its own refresh would fill all of them for none.
function ShowCells(list, count)
  list:SetDataCount(count)
  if count > 0 then list:RefreshAllElement() end
end
