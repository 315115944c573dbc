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

-- Where a word of a notice may lead
local ways = {
  shop = function() Panels():Open("UI/Shop/Shop") end,
  crew = function() Panels():Open("UI/Crew/Crew") end,
  errand = function() CommonTips.Errand() end,
  siding = function() Squads.Open(FindRecord("LevelFactory", "煤车岔线")) end,
}

-- A station is a place on the map. To the next one the train can go at once.
local function WayTo(name)
  for _, station in ipairs(Records("HomeStationFactory")) do
    if station.place == name then
      return function()
        if station.id == Journey.Next().id then Journey.Ask() else Chapters.Open(Chapters.Main().id) end
      end
    end
  end
end

-- Numbers the links of a text, such as <a href=shop>the shop</a> or <a href=Deepcut>Deepcut</a>, and gives with it what each
-- of them does. Notices come from outside: a link to anything else is left as plain words. At the title all of them are.
function Notices.WithLinks(text, leave)
  local actions = {}
  text = text:gsub("<a href=([^>%s]+)>(.-)</a>", function(name, words)
    local way = PlayerData.IsAboard() and (ways[name] or WayTo(name))
    if not way then return words end
    actions[#actions + 1] = function()
      leave()
      way()
    end
    return ("<a href=%d><color=#2f5fae><b>%s</b></color></a>"):format(#actions - 1, words)
  end)
  return text, actions
end
