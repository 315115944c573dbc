-- Prompts and short notes. The program passes the number of a text, or the text itself with a "*" before it.

local function Words(content, isText)
  if not content or content == "" then return "" end
  if content:sub(1, 1) == "*" then return content:sub(2) end
  return isText and content or Text(content)
end

-- What the prompt and the notes show next; their panels read it
WithEachPlayer(function() CommonTips.prompt, CommonTips.notes = nil, {} end)

-- A short note at the upper right: { text =, icon =, isBad =, isGain =, isHeard =, isOver = }. It goes early once the function isOver
-- returns true. It is silent if it "isHeard" anyway, and also that of a gain, since what brings the gain has a sound of its own.
function CommonTips.Note(note)
  table.insert(CommonTips.notes, note)
  Panels():OpenSpecialUI("UI/Common/Notes")
end

-- Shows a note about something that the player has received, with its own text if there is one
function CommonTips.Got(id, num, text)
  local item = GetCA(id)
  CommonTips.Note { text = Text(text or "Shop/Got", item.name, Digits(num)), icon = ThingIcon(item), isGain = true }
end

-- Shows what the errand asks for, and gives the reward if it is done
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

-- Opens a prompt: { title =, text =, yes =, no =, onYes =, onNo =, cost = { id =, num = } }; without "no" there is only one answer,
-- which closing the prompt gives, too.
-- "onClose" is called when the prompt is closed without an answer, "notAgain" offers not to ask again, "hasSettings" shows
-- the way to the settings, "holdsGame" pauses the game behind it until there is an answer. "isSudden" is for one that doesn't come from
-- a button: it ignores the presses of its first moment for longer, as does each prompt with only one answer. "isSpoken" is for what
-- somebody says: then Tam doesn't look over the sheet, as if the words were his. He doesn't smile when it "isTrouble".
function CommonTips.Ask(prompt)
  if not prompt.no then prompt.onNo = prompt.onYes end
  -- Only the first answer counts, even if the prompt is closed again afterwards.
  local isAnswered
  for _, name in ipairs { "onYes", "onNo", "onClose" } do
    local answer = prompt[name]
    prompt[name] = answer and function()
      if isAnswered then return end
      isAnswered = true
      answer()
    end
  end
  -- The answer to the last prompt may open a panel, which would close this one.
  local path = "UI/Common/Prompt"
  if Panels():IsTipOpened(path) then Panels():CloseTip(path) end
  CommonTips.prompt = prompt
  Panels():Open(path)
end

function CommonTips.OpenTips(content, isText)
  CommonTips.Note { text = Words(content, isText) }
end

-- The pause of a battle asks whether to leave; the player may continue.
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

-- For a question that something else may close before there is an answer. Closing it gives the first one.
function CommonTips.OnPromptMax(content, yes, no, onYes, onNo, isText)
  CommonTips.Ask {
    text = Words(content, isText), yes = Words(yes), no = Words(no), holdsGame = true, isSudden = true, onYes = onYes, onNo = onNo, onClose = onYes,
  }
end

function CommonTips.OpenDiscardTip(_, _, _, onYes, onNo)
  Lessons.KnowNewHand()
  CommonTips.Ask {
    title = Text("Battle/NewHand"), text = Text("Battle/NewHandWords", Manager("DataManager").battleConfig.ca.discardBtnDrawCardNum),
    yes = Text("Battle/NewHandYes"), no = Text("80600067"), holdsGame = true, onYes = onYes, onNo = onNo,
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
