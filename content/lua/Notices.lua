-- What hangs on the notice board, in its order, as { title =, left_titile =, img =, time =, content = … }
Notices = { list = {} }

-- Looks at the board again. Screens see by PlayerData.changes that there is something else on it.
function Notices.Read()
  local board = Manager("NoticeManager")
  board:GetNoticeHtml(function(count)
    Notices.list = {}
    for index = 0, count - 1 do
      local notice = Json.decode(board:GetNoticeData(index))
      if notice.title ~= "" then table.insert(Notices.list, notice) end
    end
    PlayerData.changes = PlayerData.changes + 1
  end)
end

-- A notice is another one when its day or its picture is, whatever language it speaks.
local function Mark(notice) return "notice " .. notice.time .. notice.img end

function Notices.IsNew(notice) return PlayerData.IsNew(Mark(notice)) end
function Notices.See(notice) PlayerData.See(Mark(notice)) end
