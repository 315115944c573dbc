-- The notice board, in its order, as { title =, left_titile =, img =, time =, content = … }
Notices = { list = {} }

-- Reads the notices again. PlayerData.changes tells the screens that the board has changed.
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

-- A notice counts as new when its day or its picture changes, but not when the language does.
function Notices.Mark(notice) return "notice " .. notice.time .. notice.img end

function Notices.IsNew(notice) return PlayerData.IsNew(Notices.Mark(notice)) end
function Notices.See(notice) PlayerData.See(Notices.Mark(notice)) end

-- The targets of links in notices
local ways = {
  shop = function() Panels():Open("UI/Shop/Shop") end,
  crew = function() Panels():Open("UI/Crew/Crew") end,
  errand = function() CommonTips.Errand() end,
  -- The first lamp comes before: its lessons need Wren in the lead, and at the siding the player chooses who leads.
  siding = function()
    if PlayerData.IsLevelFinished(FindRecord("LevelFactory", "盐灯港外")) then return Squads.Open(FindRecord("LevelFactory", "煤车岔线")) end
    Chapters.Open(Chapters.Main().id)
    CommonTips.Note { text = Text("Chapter/Closed"), icon = "icons/lamp" }
  end,
}

-- A link to a station opens it on the map, or starts the journey if it is the next one.
local function WayTo(name)
  for _, station in ipairs(Records("HomeStationFactory")) do
    if station.place == name then
      return function()
        if station.id == Journey.Next().id then Journey.Ask() else Chapters.Open(Chapters.Main().id) end
      end
    end
  end
end

-- Numbers the links of a text, such as <a href=shop>the shop</a> or <a href=Deepcut>Deepcut</a>, and returns with it the action of
-- each. Notices come from outside, so a link to anything else becomes plain words, and on the title screen every link does.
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
