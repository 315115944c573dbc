-- Prompts and short notes. The program hands over the number of a text, or the text itself with a "*" before it.

local function Words(content, isText)
  if not content or content == "" then return "" end
  if content:sub(1, 1) == "*" then return content:sub(2) end
  return isText and content or Text(content)
end

-- What the prompt and the notes show next; their panels fetch it
WithEachPlayer(function() CommonTips.prompt, CommonTips.notes = nil, {} end)

-- A short note at the upper right: { text =, icon =, isBad =, isGain = }
function CommonTips.Note(note)
  table.insert(CommonTips.notes, note)
  Panels():OpenSpecialUI("UI/Common/Notes")
end

-- Notes what the player has got, in other words if there are some
function CommonTips.Got(id, num, text)
  local item = GetCA(id)
  CommonTips.Note { text = Text(text or "Shop/Got", item.name, num), icon = ThingIcon(item), isGain = true }
end

-- Says what the errand asks for, and pays when it is done
function CommonTips.Errand()
  local errand = PlayerData.Errand()
  local reward = PlayerData.FinishErrand()
  if not reward then
    CommonTips.Note { text = errand.hint, icon = errand.iconPath }
    return
  end
  PlaySound("reward")
  for _, row in ipairs(reward) do CommonTips.Got(row.itemId, row.num) end
end

-- Asks: { title =, text =, yes =, no =, onYes =, onNo =, cost = { id =, num = } }; without "no" there is nothing to choose,
-- and whoever closes the prompt has agreed.
-- "onClose" answers for whoever closes the prompt, "notAgain" remembers that nobody wants to be asked, "hasSettings" shows
-- the way to the settings, "holdsBattle" stops the battle until there is an answer.
function CommonTips.Ask(prompt)
  if not prompt.no then prompt.onNo = prompt.onYes end
  -- There is one answer, whoever else closes the prompt afterwards.
  local isAnswered
  for _, name in ipairs { "onYes", "onNo", "onClose" } do
    local answer = prompt[name]
    prompt[name] = answer and function()
      if isAnswered then return end
      isAnswered = true
      answer()
    end
  end
  CommonTips.prompt = prompt
  Panels():Open("UI/Common/Prompt")
end

function CommonTips.OpenTips(content, isText)
  CommonTips.Note { text = Words(content, isText) }
end

-- The battle's pause asks whether to leave; the player wants to go on.
local function Pause(onLeave, onGoOn)
  local words = Manager("ReplayManager").isReplay and "Battle/Watched" or "Battle/Leave"
  CommonTips.Ask {
    title = Text("Battle/Paused"), text = Text(words), yes = Text("Battle/GoOn"), no = Text("Battle/LeaveYes"), hasSettings = true,
    onYes = onGoOn, onNo = onLeave, onClose = onGoOn,
  }
end

function CommonTips.OnPrompt(content, yes, no, onYes, onNo, isText)
  if content == "80600065" then return Pause(onYes, onNo) end
  CommonTips.Ask { text = Words(content, isText), yes = Words(yes or "80600068"), no = Words(no or "80600067"), onYes = onYes, onNo = onNo }
end

CommonTips.OnPromptMax = CommonTips.OnPrompt

function CommonTips.OpenDiscardTip(_, _, _, onYes, onNo)
  CommonTips.Ask {
    title = Text("Battle/NewHand"), text = Text("Battle/NewHandWords", Manager("DataManager").battleConfig.ca.discardBtnDrawCardNum),
    yes = Text("Battle/NewHandYes"), no = Text("80600067"), holdsBattle = true, onYes = onYes, onNo = onNo,
    notAgain = function() CS.Engine.Preferences.Set(PlayerData.GetPid() .. "DiscardState", 1) end,
  }
end

function CommonTips.OnPromptConfirmOnly(content, yes, onYes, isText)
  CommonTips.Ask { text = Words(content, isText), yes = Words(yes or "80601498"), onYes = onYes }
end

function CommonTips.OpenDialogBoxTipWithDetail(face, id, isSuccess)
  CommonTips.Note { text = Text(id), icon = face, isBad = not isSuccess }
end

function CommonTips.OpenLoadingCB(action)
  Panels():OpenLoading("UI/Loading/Dark", "", action, "")
end
