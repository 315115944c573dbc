-- Choosing who minds a piece of furniture
local View = require("UIHome/UIHomeView").Group_Minding.Group_Window

local Minding = {}

local piece

local function Show()
  View.Txt_Title:SetText(Text("Coaches/WhoMinds", GetCA(piece.ca.id).name))
  View.Txt_Line:SetText(Text("Coaches/Wicks", Jobs.minutes, Jobs.wicks))
  for index = 1, Jobs.count do
    local card, one = View["Group_Who" .. index], Jobs.Who(index)
    local person, job = GetCA(FindRecord("UnitFactory", one.idCN)), Jobs.Of(one.id)
    Wardrobe.Show(card.Skel_Figure, one.resDir, "dorm_stand")
    card.Txt_Name:SetText(person.name)
    card.Txt_Words:SetText(person.spName)
    local other = job and Home.Manager():GetFurnitureByUfid(job.ufid)
    card.Txt_Likes:SetText(other and Text("Coaches/Minds", GetCA(other.ca.id).name) or "")
    card.Btn_Invite.Txt_Label:SetText(Text(job and job.ufid == piece.ufid and "Coaches/CallOff" or "Coaches/Send"))
  end
end

function Minding.Begin(what)
  piece = what
  Show()
end

function Minding.Functions(close)
  local functions = { Home_Group_Minding_Group_Window_Btn_Close_Click = close }
  for index = 1, Jobs.count do
    functions["Home_Group_Minding_Group_Window_Group_Who" .. index .. "_Btn_Invite_Click"] = function()
      local id = Jobs.Who(index).id
      local job = Jobs.Of(id)
      close()
      if job and job.ufid == piece.ufid then Jobs.CallOff(id) else Jobs.Send(id, piece) end
    end
  end
  return functions
end

return Minding
