-- What lies in the bag, as screens show it

-- Gear has its picture with it, all else in a record of its own.
function ThingIcon(item)
  return item.iconPath and item.iconPath ~= "" and item.iconPath or GetCA(item.viewId).iconUrl
end

-- Fills a UI/Common/Thing with { id =, num = }
function ShowThing(cell, row)
  cell.Img_Icon:SetSprite(ThingIcon(GetCA(row.id)))
  cell.Txt_Num:SetText(row.num > 1 and Digits(row.num) or "")
end

-- What a piece of gear gives, such as "Attack +8   Health +20"
function GearStrength(item)
  local parts = {}
  for _, entry in ipairs { { "Crew/Attack", item.attack_SN }, { "Crew/Health", item.healthPoint_SN }, { "Crew/Defence", item.defence_SN } } do
    if (entry[2] or 0) > 0 then parts[#parts + 1] = Text(entry[1]) .. " +" .. Digits(entry[2]) end
  end
  return table.concat(parts, "   ")
end
